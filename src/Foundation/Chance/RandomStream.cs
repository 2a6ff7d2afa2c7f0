using System;

namespace CommonUtility;

/// <summary>A small generator: the same seed gives the same numbers on every machine.</summary>
/// <remarks>A mutable struct: keep it in a field that is not readonly, and never draw from a copy.</remarks>
public struct RandomStream(int seed)
{
    ulong state = (uint)seed;

    ulong Bits()
    {
        var z = state += 0x9E3779B97F4A7C15;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }

    /// <summary>An integer from <paramref name="min"/> to <paramref name="max"/>, both included; an empty range gives its lower end.</summary>
    public int Next(int min, int max)
    {
        var bits = Bits();
        return max <= min ? min : (int)(min + (long)Math.BigMul(bits, (ulong)((long)max - min + 1), out _));
    }

    /// <summary>From 0 up to, but without, 1.</summary>
    public double NextDouble() => (Bits() >> 11) * (1.0 / (1UL << 53));
}
