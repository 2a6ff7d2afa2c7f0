using System.Numerics;
using BenchmarkDotNet.Attributes;
using Platform.Core;

namespace Platform.Benchmarks;

/// <summary>A frame with 5,000 components that do something small, beside the same work in a plain loop. To stay below 1 ms.</summary>
[MemoryDiagnoser, ShortRunJob]
public class Components
{
    const int Count = 5_000;
    readonly Vector3[] places = new Vector3[Count];

    sealed class Mover : Script
    {
        protected override void OnUpdate() => Transform.LocalPosition += new Vector3(0, 0, Time.Delta);
    }

    [GlobalSetup]
    public void Start()
    {
        for (var i = 0; i < Count; i++) new SceneObject("mover").Add<Mover>();
    }

    [Benchmark] public void Frame() => FrameLoop.Step(0.016f);

    [Benchmark(Baseline = true)]
    public void PlainLoop()
    {
        for (var i = 0; i < places.Length; i++) places[i] += new Vector3(0, 0, Time.Delta);
    }
}
