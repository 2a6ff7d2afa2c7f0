using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace HomeServer;

/// <summary>The server's key pair, made at its first start, and the session keys that it seals.</summary>
sealed class KeyRing
{
    /// <summary>Beside the accounts.</summary>
    public const string FileName = "gate-key.pem";

    const int Bits = 1024;
    /// <summary>Bytes of a session key; the cipher takes 56 at most.</summary>
    const int SessionKey = 16;

    readonly BigInteger exponent, modulus;

    public KeyRing(string file)
    {
        var key = Read(file) ?? Make(file);
        (exponent, modulus) = (Number(key.D!), Number(key.Modulus!));
        PublicKey = Public(key);
    }

    /// <summary>Length of the exponent, exponent and modulus, in Base64.</summary>
    public string PublicKey { get; }

    /// <summary>The public one of a pair that another server may be using; none where no pair is.</summary>
    public static string? FindPublicKey(string file) => Read(file) is { } key ? Public(key) : null;

    public static string NewSessionKey() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(SessionKey));

    /// <summary>Who has the public key can open it: it proves who sealed it.</summary>
    public string Seal(string text) =>
        BigInteger.ModPow(Number(Encoding.UTF8.GetBytes(text)), exponent, modulus).ToString("x", CultureInfo.InvariantCulture);

    /// <returns>None where no key is; players ask for the public one at each start, so another serves as well.</returns>
    static RSAParameters? Read(string file)
    {
        if (!File.Exists(file)) return null;
        using var rsa = RSA.Create();
        try
        {
            rsa.ImportFromPem(File.ReadAllText(file));
            return rsa.ExportParameters(true);
        }
        catch (Exception error) when (error is ArgumentException or CryptographicException)
        {
            return null;
        }
    }

    static string Public(RSAParameters key) => Convert.ToBase64String([(byte)key.Exponent!.Length, .. key.Exponent, .. key.Modulus!]);

    static RSAParameters Make(string file)
    {
        using var rsa = RSA.Create(Bits);
        Secrets.Write(file, rsa.ExportPkcs8PrivateKeyPem());
        return rsa.ExportParameters(true);
    }

    static BigInteger Number(byte[] bytes) => new(bytes, isUnsigned: true, isBigEndian: true);
}
