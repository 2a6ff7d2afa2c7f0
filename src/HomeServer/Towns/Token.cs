using System.Security.Cryptography;

namespace HomeServer;

/// <summary>Opens an account or a session. The right one always does, whoever else tries from the same house; so it bears only few wrong ones.</summary>
sealed class Token
{
    /// <summary>Of two thousand million that there are. After that its owner needs a new login.</summary>
    const int MostMisses = 100_000;

    int misses;

    /// <summary>Never 0.</summary>
    public int Value { get; init; } = RandomNumberGenerator.GetInt32(1, int.MaxValue);

    public bool IsWorn => misses >= MostMisses;

    public bool Opens(int guess)
    {
        if (!IsWorn && guess == Value) return true;
        misses++;
        return false;
    }
}
