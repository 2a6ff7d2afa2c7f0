using System.Numerics;

namespace CommonUtility.Jps;

/// <summary>Bit scans.</summary>
public static class JPSExt
{
    /// <summary>1 + the index of the lowest bit that is set.</summary>
    public static int ffs(uint x) => BitOperations.TrailingZeroCount(x) + 1;

    /// <summary>The number of zeros above the highest bit that is set.</summary>
    public static int clz(uint x) => BitOperations.LeadingZeroCount(x);
}
