using System.Security.Cryptography;
using NetWork;

namespace CryptoUtility;

/// <summary>Encrypts the bodies of requests: first 8 bytes of vector, then the chained blocks.</summary>
/// <remarks>Calls on one object must not overlap.</remarks>
public class BlowFish
{
    readonly BlockCipher blocks;

    /// <summary>Drawn at the first encryption, then the same for each message of this key.</summary>
    readonly byte[] InitVector = new byte[BlockCipher.BlockSize];
    bool IVSet;

    /// <param name="hexKey">At most 56 bytes, two digits each.</param>
    public BlowFish(string hexKey) => blocks = new(HexToBytes(hexKey));

    /// <summary>How many bytes travel for a record of this length.</summary>
    public static int EncryptedLength(int length) => BlockCipher.BlockSize + Padded(length);

    /// <summary>Encrypts the whole stream, from its start.</summary>
    /// <returns>A pooled buffer, which goes back when the stream is disposed.</returns>
    public MemoryStream Encrypt_CBC(MemoryStream stream) => Encrypt(stream.GetBuffer().AsSpan(0, (int)stream.Length));

    /// <inheritdoc cref="Encrypt_CBC"/>
    public MemoryStream Encrypt_CBC_BTM(byte[] pt) => Encrypt(pt);

    /// <summary>Decrypts a received body in place.</summary>
    /// <param name="protobufLen">Length of the record in it, as the frame tells.</param>
    /// <returns>The record within the body; none when the lengths contradict each other.</returns>
    public bool TryDecrypt(Span<byte> body, int protobufLen, out Span<byte> record)
    {
        record = default;
        if (body.Length != EncryptedLength(protobufLen)) return false;
        blocks.DecryptChained(body[BlockCipher.BlockSize..], body[..BlockCipher.BlockSize]);
        record = body.Slice(BlockCipher.BlockSize, protobufLen);
        return true;
    }

    MemoryStream Encrypt(ReadOnlySpan<byte> plain)
    {
        if (!IVSet) RandomNumberGenerator.Fill(InitVector);
        IVSet = true;
        var length = EncryptedLength(plain.Length);
        var output = ByteBufferPool.Get(null, 0);
        if (length > output.buffer.Length)
        {
            ByteBufferPool.Recycle(output);
            throw new ArgumentException($"a body of {plain.Length} bytes is too long once encrypted");
        }
        output.Length = length;
        InitVector.CopyTo(output.buffer, 0);
        // What follows the record in its last block is 0: buffers come back cleared.
        plain.CopyTo(output.buffer.AsSpan(BlockCipher.BlockSize));
        blocks.EncryptChained(output.buffer.AsSpan(BlockCipher.BlockSize, Padded(plain.Length)), InitVector);
        return new PooledStream(output);
    }

    static int Padded(int length) => (length + BlockCipher.BlockSize - 1) / BlockCipher.BlockSize * BlockCipher.BlockSize;

    static byte[] HexToBytes(string text)
    {
        var bytes = new byte[text.Length / 2];
        for (var i = 0; i < bytes.Length; i++) bytes[i] = (byte)(16 * Digit(text[2 * i]) + Digit(text[2 * i + 1]));
        return bytes;
    }

    static int Digit(char c) => char.IsAsciiDigit(c) ? c - '0' : char.IsAsciiLetter(c) ? (c | 0x20) - 'a' + 10 : 0;

    sealed class PooledStream(ByteBuffer output) : MemoryStream(output.buffer, 0, output.Length, true, true)
    {
        protected override void Dispose(bool disposing)
        {
            ByteBufferPool.Recycle(output);
            base.Dispose(disposing);
        }
    }
}
