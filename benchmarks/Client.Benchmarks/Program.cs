using BenchmarkDotNet.Running;
using Client.Benchmarks;

BenchmarkSwitcher.FromAssembly(typeof(Events).Assembly).Run(args);
