using System.Collections.Generic;
using Platform.Core;

namespace Platform.Particles;

/// <summary>Moves all running particles and trails once a frame, when everything they hang on has found its place.</summary>
static class ParticleLoop
{
    static readonly List<ParticleSystem> systems = [];
    static readonly List<TrailRenderer> trails = [];

    static ParticleLoop()
    {
        FrameLoop.Add(FramePhase.LateUpdate, Step);
        FrameLoop.Resetting += () =>
        {
            systems.Clear();
            trails.Clear();
        };
    }

    public static void Add(ParticleSystem s) => systems.Add(s);
    public static void Remove(ParticleSystem s) => systems.Remove(s);
    public static void Add(TrailRenderer t) => trails.Add(t);
    public static void Remove(TrailRenderer t) => trails.Remove(t);

    static void Step()
    {
        for (var i = 0; i < systems.Count; i++) systems[i].Step();
        for (var i = 0; i < trails.Count; i++) trails[i].Step();
    }
}
