using System;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace CommonUtility;

/// <summary>Where every fresh generator gets its seed: secure bytes, or a repeatable sequence after <see cref="Reset"/>.</summary>
public static class SeedSource
{
    // Read in blocks: a call into the system costs more than a whole damage calculation.
    static readonly int[] block = new int[256];
    static int left;
    static RandomStream repeatable;
    static bool isRepeatable;

    public static int Next()
    {
        if (isRepeatable) return repeatable.Next(int.MinValue, int.MaxValue);
        if (left == 0)
        {
            RandomNumberGenerator.Fill(MemoryMarshal.AsBytes(block.AsSpan()));
            left = block.Length;
        }
        return block[--left];
    }

    public static void Reset(int seed)
    {
        repeatable = new RandomStream(seed);
        isRepeatable = true;
    }

    /// <summary>Back to secure seeds, as the game has them.</summary>
    public static void UseSecure() => isRepeatable = false;
}
