using BenchmarkDotNet.Running;

// dotnet run -c Release --project benchmarks/Zone.Benchmarks -- --filter '*Crowd*'
BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
