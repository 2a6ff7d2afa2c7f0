namespace CommonUtility;

/// <summary>One draw from a generator of its own, so that it does not advance <see cref="RAND"/>.</summary>
public static class NewRAND
{
    /// <summary>Both ends included.</summary>
    public static int Next(int min, int max) => new RandomStream((ushort)SeedSource.Next()).Next(min, max);
}
