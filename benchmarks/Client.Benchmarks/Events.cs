using BenchmarkDotNet.Attributes;
using CustomEventSystem;

namespace Client.Benchmarks;

/// <summary>An event beside the bare delegate: no garbage, and only the look-up by name more.</summary>
[MemoryDiagnoser, ShortRunJob]
public class Events
{
    CustomEventListener.EventListenerDelegate bare = null!;
    int heard;

    [Params(1, 10)] public int Listeners;

    [GlobalSetup]
    public void Start()
    {
        for (var i = 0; i < Listeners; i++)
        {
            bare += Hear;
            EventManager.AddListener(EventConst.CLICK_NPC, Hear);
        }
    }

    [Benchmark] public void Event() => EventManager.Dispatch(EventConst.CLICK_NPC, this);
    [Benchmark(Baseline = true)] public void Delegate() => bare(this);

    void Hear(object? param) => heard++;
}
