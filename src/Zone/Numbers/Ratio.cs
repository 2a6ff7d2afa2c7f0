namespace ZoneServerLib;

/// <summary>Shares in ten-thousandths, as the battle rules reckon them.</summary>
/// <remarks>
/// Single precision, product by product, then truncated: 1500 of 2000 is 299. The order counts: a share of damage may be
/// written as ratio * <see cref="Unit"/> * damage or as damage * ratio * <see cref="Unit"/>, which differ.
/// </remarks>
public static class Ratio
{
    public const float Unit = 0.0001f;

    /// <summary>The share itself.</summary>
    public static long Of(long amount, float ratio) => (long)(ratio * Unit * amount);

    /// <summary>The share reckoned from the amount on.</summary>
    public static long Share(long amount, float ratio) => (long)(amount * ratio * Unit);

    /// <summary>Hit points against which a rate is tested.</summary>
    public static int Threshold(long maxHp, int rate) => (int)(rate * Unit * maxHp);

    /// <summary>The same for conditions that keep the rate as a fraction: 3000 of 1000 is 300 here and 299 there.</summary>
    public static int Fraction(long maxHp, int rate) => (int)(rate / 10000f * maxHp);

    /// <summary>The same for conditions that measure damage, which divide last: 5020 of 1000 is 502 here and 501 there.</summary>
    public static int Part(long maxHp, int rate) => (int)((float)maxHp * rate / 10000);

    public static long Raise(long amount, long ratio) => (long)(amount * (ratio * Unit + 1));

    public static long Lower(long amount, long ratio) => (long)(amount * (1 - ratio * Unit));
}
