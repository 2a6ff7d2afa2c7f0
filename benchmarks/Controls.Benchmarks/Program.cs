using BenchmarkDotNet.Running;

// dotnet run -c Release --project benchmarks/Controls.Benchmarks -- --filter '*'
BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
