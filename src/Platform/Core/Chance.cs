using System;
using System.Numerics;

namespace Platform.Core;

/// <summary>Chance for looks and sounds. Nothing that decides a battle may ask here.</summary>
public static class Chance
{
    const int Steps = 1 << 24;

    static Random random = new();

    public static void Seed(int seed) => random = new(seed);

    /// <summary>Both ends included.</summary>
    public static float Between(float from, float to) => from + (to - from) * (random.Next(Steps + 1) / (float)Steps);
    /// <summary>0 to one less.</summary>
    public static int Below(int count) => random.Next(count);
    public static bool Coin() => random.Next(2) == 0;

    /// <summary>Anywhere in a ball of radius 1.</summary>
    public static Vector3 InSphere()
    {
        Vector3 p;
        do p = new(Between(-1, 1), Between(-1, 1), Between(-1, 1));
        while (p.LengthSquared() > 1);
        return p;
    }
}
