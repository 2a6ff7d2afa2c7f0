using System.Globalization;
using System.Numerics;
using System.Text;

namespace CryptoUtility;

public static class RSAHelper
{
    /// <summary>Bytes. No record has room for more, and what is longer takes minutes to open.</summary>
    const int LongestText = 2048;

    /// <param name="encryptString">Blocks in hexadecimal, joined by @.</param>
    /// <param name="key">Length of the exponent (one byte), exponent and modulus, in Base64.</param>
    public static string DecryptString(string encryptString, string key)
    {
        var bytes = Convert.FromBase64String(key);
        if (bytes.Length < 1 || bytes.Length <= 1 + bytes[0]) throw new FormatException("the public key is too short");
        var pieces = encryptString.Split('@');
        // Each block is as long as the modulus.
        if ((long)pieces.Length * (bytes.Length - 1 - bytes[0]) > LongestText) throw new FormatException("the encrypted text is too long");
        var exponent = Number(bytes.AsSpan(1, bytes[0]));
        var modulus = Number(bytes.AsSpan(1 + bytes[0]));
        var text = new StringBuilder();
        foreach (var piece in pieces)
        {
            // Without the leading 0 a high first digit would make the number negative.
            if (!BigInteger.TryParse("0" + piece, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var block) || piece == "")
                throw new FormatException("a block of the encrypted text isn't hexadecimal");
            text.Append(Encoding.UTF8.GetString(BigInteger.ModPow(block, exponent, modulus).ToByteArray(isUnsigned: true, isBigEndian: true)));
        }
        return text.ToString();
    }

    static BigInteger Number(ReadOnlySpan<byte> bytes) => new(bytes, isUnsigned: true, isBigEndian: true);
}
