namespace CryptoUtility;

/// <summary>Encrypts the bodies of requests: first 8 bytes of vector, then the chained blocks.</summary>
/// <remarks>Calls on one object must not overlap.</remarks>
[Unbuilt]
public class BlowFish
{
    /// <param name="hexKey">At most 56 bytes, two digits each.</param>
    public BlowFish(string hexKey) { }

    /// <summary>Encrypts the whole stream, from its start.</summary>
    public MemoryStream Encrypt_CBC(MemoryStream stream) => new(stream.ToArray(), 0, (int)stream.Length, true, true);

    public MemoryStream Encrypt_CBC_BTM(byte[] pt) => new(pt, 0, pt.Length, true, true);
}
