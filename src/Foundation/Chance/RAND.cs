using System.Collections.Generic;

namespace CommonUtility;

/// <summary>The shared generator of the battle rules. The order and the number of draws are part of the rules.</summary>
public static class RAND
{
    const int DrawsPerSeed = 10000;

    static int count;
    static int startSeed = GetRandomSeedbyGuid();
    static RandomStream rand = new(startSeed);

    /// <summary>Both ends included. After 10,000 of these draws the sequence starts again.</summary>
    public static int Range(int min, int max)
    {
        if (count >= DrawsPerSeed)
        {
            rand = new RandomStream(startSeed);
            count = 0;
        }
        count++;
        return rand.Next(min, max);
    }

    public static float RangeFloat(float min, float max) => (float)((max - min) * rand.NextDouble()) + min;

    public static double NextDouble() => rand.NextDouble();

    /// <summary>True with a chance of <paramref name="value"/> percent.</summary>
    /// <remarks>Every later draw continues from the fresh seed taken here.</remarks>
    public static bool Happened(float value)
    {
        rand = new RandomStream(GetRandomSeed());
        return rand.Next(0, 9999) < value * 100;
    }

    /// <summary>An index, chosen with these weights; the last one when all are 0.</summary>
    public static int RollBall(List<int> rateList)
    {
        var sum = 0;
        foreach (var rate in rateList)
            sum += rate;
        var ball = Range(1, sum);
        var reached = 0;
        for (var i = 0; i < rateList.Count - 1; i++)
        {
            reached += rateList[i];
            if (ball <= reached) return i;
        }
        return rateList.Count == 0 ? 0 : rateList.Count - 1;
    }

    public static int GetRandomSeed() => SeedSource.Next();

    public static int GetRandomSeedbyGuid() => 0;

    /// <summary>Starts, and from now on restarts, with this seed; the game itself keeps 0.</summary>
    public static void Reset(int seed = 0)
    {
        startSeed = seed;
        rand = new RandomStream(seed);
        count = 0;
    }
}
