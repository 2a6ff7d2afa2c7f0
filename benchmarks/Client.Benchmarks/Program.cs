using BenchmarkDotNet.Running;
using Client.Benchmarks;

// "visits" counts what a hundred changes of place leave behind; everything else goes to the measuring library.
if (args is ["visits"]) Visits.Run();
else BenchmarkSwitcher.FromAssembly(typeof(Events).Assembly).Run(args);
