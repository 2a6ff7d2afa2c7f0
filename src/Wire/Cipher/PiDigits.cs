using System.Numerics;

namespace CryptoUtility;

/// <summary>The fraction of pi, which the cipher's tables begin with.</summary>
static class PiDigits
{
    const int Words = 18 + 4 * 256, SpareBits = 64;

    /// <summary>In words of 32 bits, the first digits first.</summary>
    public static readonly uint[] Fraction = Compute();

    static uint[] Compute()
    {
        var one = BigInteger.One << (Words * 32 + SpareBits);
        var pi = 16 * ArcTanOfInverse(5, one) - 4 * ArcTanOfInverse(239, one);
        var bytes = (pi - 3 * one >> SpareBits).ToByteArray(isUnsigned: true, isBigEndian: true);
        var words = new uint[Words];
        // The first word begins with a digit that isn't 0, so no leading byte is missing.
        for (var i = 0; i < Words; i++) words[i] = System.Buffers.Binary.BinaryPrimitives.ReadUInt32BigEndian(bytes.AsSpan(i * 4));
        return words;
    }

    static BigInteger ArcTanOfInverse(int x, BigInteger one)
    {
        var power = one / x;
        var sum = power;
        for (var i = 3; !power.IsZero; i += 2)
        {
            power /= -x * x;
            sum += power / i;
        }
        return sum;
    }
}
