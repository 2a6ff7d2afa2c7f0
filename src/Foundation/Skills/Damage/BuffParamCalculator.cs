/*
 * Turns a skill level into buff parameters with the line key * level + value, computed by Grown.
 * M, X and N cut the result to an int, S and C keep the fraction, and R and D return their value
 * whatever the level. The buff name matters only in SpecCalc, which maps a running count to a
 * number for two named buffs.
 */
using System.Collections.Generic;

namespace ServerShared;

/// <summary>The parameters of a buff at a skill's level. Pairs hold the growth and the base.</summary>
public static class BuffParamCalculator
{
    /// <summary>
    /// The cast drops the fraction: the pair (0.5, 2) at level 3 gives 3.5, so 3.
    /// </summary>
    public static int CalcM(string? buffName, float skillLevel, KeyValuePair<float, float> m) => (int)Grown(skillLevel, m);

    public static int CalcX(string? buffName, float skillLevel, KeyValuePair<float, float> x) => (int)Grown(skillLevel, x);

    public static int CalcN(string? buffName, float skillLevel, KeyValuePair<float, float> n) => (int)Grown(skillLevel, n);

    public static float CalcS(string? buffName, float skillLevel, KeyValuePair<float, float> s) => Grown(skillLevel, s);

    public static float CalcC(string? buffName, float skillLevel, KeyValuePair<float, float> c) => Grown(skillLevel, c);

    public static float CalcR(string? buffName, float skillLevel, float value) => value;

    public static float CalcD(string? buffName, float skillLevel, float value) => value;

    static float Grown(float level, KeyValuePair<float, float> pair) => pair.Key * level + pair.Value;

    /// <summary>What two special buffs make of what they have counted so far.</summary>
    public static long SpecCalc(string? buffName, float skillLevel, long param) => (buffName, param) switch
    {
        (_, 0) => 0,
        ("201_04_1", >= 1 and <= 4000) => param * 10,
        ("201_04_1", > 4000 and <= 50000) => param * 15,
        ("201_04_1", _) => param * 25,
        ("18", 1) => 2000,
        ("18", 2) => 5000,
        ("18", _) => 10000,
        _ => 0,
    };
}
