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
    readonly byte[] proof;
    readonly RSAParameters key;
    RSA? signer;

    public KeyRing(string file) : this(Read(file) ?? Make(file)) { }

    KeyRing(RSAParameters key)
    {
        this.key = key;
        (exponent, modulus) = (Number(key.D!), Number(key.Modulus!));
        proof = key.D!;
        PublicKey = Convert.ToBase64String([(byte)key.Exponent!.Length, .. key.Exponent, .. key.Modulus!]);
    }

    /// <summary>Length of the exponent, exponent and modulus, in Base64.</summary>
    public string PublicKey { get; }

    /// <summary>The pair that another server may be using; none where no pair is, or only for others.</summary>
    public static KeyRing? Find(string file)
    {
        try
        {
            return Read(file) is { } key ? new(key) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>Whoever has the same pair can tell by it that this one has it, too.</summary>
    public string Prove(string question, int port) => Convert.ToHexStringLower(HMACSHA256.HashData(proof, Encoding.UTF8.GetBytes($"{question} {port}")));

    /// <summary>Whoever knows the public key can tell by it that this one has the pair.</summary>
    public string Sign(string question)
    {
        // One at a time: whoever asks without end has one of the cores at most.
        lock (proof)
        {
            signer ??= RSA.Create(key);
            return Convert.ToHexStringLower(signer.SignData(Encoding.UTF8.GetBytes(question), HashAlgorithmName.SHA256, RSASignaturePadding.Pss));
        }
    }

    /// <param name="publicKey">As <see cref="PublicKey"/> was when it was noted; the answer may be anybody's.</param>
    public static bool IsSigned(string question, string answer, string publicKey)
    {
        try
        {
            var bytes = Convert.FromBase64String(publicKey);
            using var rsa = RSA.Create(new RSAParameters { Exponent = bytes[1..(1 + bytes[0])], Modulus = bytes[(1 + bytes[0])..] });
            return rsa.VerifyData(Encoding.UTF8.GetBytes(question), Convert.FromHexString(answer), HashAlgorithmName.SHA256, RSASignaturePadding.Pss);
        }
        catch (Exception error) when (error is FormatException or CryptographicException or ArgumentException or IndexOutOfRangeException)
        {
            return false;
        }
    }

    public static string NewSessionKey() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(SessionKey));

    /// <summary>Who has the public key can open it: it proves who sealed it.</summary>
    public string Seal(string text) =>
        BigInteger.ModPow(Number(Encoding.UTF8.GetBytes(text)), exponent, modulus).ToString("x", CultureInfo.InvariantCulture);

    /// <returns>None where no key is. Another serves as well, but each friend must say once that it is still the same server.</returns>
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

    static RSAParameters Make(string file)
    {
        using var rsa = RSA.Create(Bits);
        Secrets.Write(file, rsa.ExportPkcs8PrivateKeyPem());
        return rsa.ExportParameters(true);
    }

    static BigInteger Number(byte[] bytes) => new(bytes, isUnsigned: true, isBigEndian: true);
}
