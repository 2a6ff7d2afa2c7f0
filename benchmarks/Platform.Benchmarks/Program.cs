/*
 * Runs those benchmarks of this assembly that the arguments pick out.
 */
using BenchmarkDotNet.Running;
using Platform.Benchmarks;

BenchmarkSwitcher.FromAssembly(typeof(Components).Assembly).Run(args);
