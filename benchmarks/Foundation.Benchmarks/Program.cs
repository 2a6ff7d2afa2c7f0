using BenchmarkDotNet.Running;

// dotnet run -c Release --project benchmarks/Foundation.Benchmarks -- --filter '*Damage*'
BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
