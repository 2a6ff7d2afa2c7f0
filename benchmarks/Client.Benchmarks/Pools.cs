/*
 * Measures one round trip of a pooled object against the same steps done by hand on a stack. Start
 * writes a small template into a temporary content folder, builds the pool over it and gives the
 * stack its one object. Both benchmarks give back what they took, so that the next call finds the
 * same state.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using BenchmarkDotNet.Attributes;
using Platform.Core;
using Platform.Devices;

namespace Client.Benchmarks;

/// <summary>An object taken out and given back, beside a bare list with the same switching and re-hanging: no garbage, at most a fifth more.</summary>
[MemoryDiagnoser, ShortRunJob]
public class Pools
{
    const string Path = "thing";

    readonly Stack<RecycleObjectComponent> idle = new();
    GameObjectPool pool = null!;
    Transform use = null!, rest = null!;

    /// <summary>In the tree that is taken.</summary>
    [Params(1, 10)] public int Objects;

    [GlobalSetup]
    public void Start()
    {
        App.ContentFolder = Directory.CreateTempSubdirectory("pools-").FullName;
        // The root counts as one of Objects: with 10 there are nine parts under it, with 1 there
        // are none.
        var parts = Enumerable.Range(1, Objects - 1).Select(i => $"  object part{i}\n");
        File.WriteAllText(System.IO.Path.Combine(App.ContentFolder, Path + ".template"), $"object {Path}\n{string.Concat(parts)}");
        _ = new SceneObject("Managers", new SceneObject("GameManager").Transform);
        use = new SceneObject("use").Transform;
        rest = new SceneObject("rest").Transform;
        pool = new(rest, PoolType.COMMON_POOL, 1);
        idle.Push(pool.PushObject(Path)!);
        pool.GetObject(Path)!.Recycle();
    }

    [Benchmark]
    public void Pool()
    {
        var taken = pool.GetObject(Path)!;
        taken.Transform.SetParent(use);
        taken.SetActive(true);
        taken.Recycle();
    }

    [Benchmark(Baseline = true)]
    public void List()
    {
        // The stack holds a single object, so Pop relies on the Push that ended the call before;
        // on an empty stack it would throw.
        var taken = idle.Pop();
        taken.Enabled = true;
        taken.Transform.SetParent(use);
        taken.Object.SetActive(true);
        taken.Enabled = false;
        taken.Transform.SetParent(rest);
        taken.Transform.LocalPosition = default;
        taken.Object.SetActive(false);
        idle.Push(taken);
    }
}
