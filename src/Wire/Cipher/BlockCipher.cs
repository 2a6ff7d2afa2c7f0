/*
 * Implements Blowfish on blocks of 8 bytes, read as two big-endian halves, with cipher block
 * chaining on top. The constructor mixes the key into its own copies of the tables; from then on
 * they are only read, and each chained call starts afresh from the vector it is given. Both
 * chained methods need whole blocks: a shorter rest makes Read throw after the blocks before it
 * were changed.
 */
using System.Buffers.Binary;

namespace CryptoUtility;

/// <summary>The block cipher under <see cref="BlowFish"/>, both ways, for either side of a connection.</summary>
public sealed class BlockCipher
{
    public const int BlockSize = 8, MaxKeyLength = 56;

    /// <summary>
    /// A range of an array is a copy, so mixing in the key leaves the shared digits as they are.
    /// </summary>
    readonly uint[] bf_P = PiDigits.Fraction[..18];
    readonly uint[] bf_s0 = Box(0), bf_s1 = Box(1), bf_s2 = Box(2), bf_s3 = Box(3);

    public BlockCipher(ReadOnlySpan<byte> key)
    {
        if (key.Length > MaxKeyLength) throw new ArgumentException("Key too long. 56 bytes required.");
        if (key.IsEmpty) throw new ArgumentException("Key is empty.");
        // The key repeats until all 18 words are mixed: bytes A B C give ABCA, BCAB, CABC and so
        // on.
        for (int i = 0, at = 0; i < bf_P.Length; i++)
        {
            var word = 0u;
            for (var n = 0; n < 4; n++, at = (at + 1) % key.Length) word = word << 8 | key[at];
            bf_P[i] ^= word;
        }
        uint left = 0, right = 0;
        // Each result replaces two entries and is also the next input, so later steps already use
        // changed tables; the order is part of the cipher.
        foreach (var table in new[] { bf_P, bf_s0, bf_s1, bf_s2, bf_s3 })
            for (var i = 0; i < table.Length; i += 2)
            {
                Encrypt(ref left, ref right);
                (table[i], table[i + 1]) = (left, right);
            }
    }

    /// <summary>Encrypts whole blocks in place, each mixed with the one before it.</summary>
    /// <param name="vector">What the first block is mixed with.</param>
    public void EncryptChained(Span<byte> blocks, ReadOnlySpan<byte> vector)
    {
        var (left, right) = Read(vector);
        for (; !blocks.IsEmpty; blocks = blocks[BlockSize..])
        {
            var (l, r) = Read(blocks);
            left ^= l;
            right ^= r;
            Encrypt(ref left, ref right);
            Write(blocks, left, right);
        }
    }

    /// <summary>Takes back what <see cref="EncryptChained"/> did.</summary>
    public void DecryptChained(Span<byte> blocks, ReadOnlySpan<byte> vector)
    {
        var (chainLeft, chainRight) = Read(vector);
        for (; !blocks.IsEmpty; blocks = blocks[BlockSize..])
        {
            var (l, r) = Read(blocks);
            // The encrypted halves are kept, because the block is overwritten in place and the
            // next one needs them.
            var (left, right) = (l, r);
            Decrypt(ref left, ref right);
            Write(blocks, left ^ chainLeft, right ^ chainRight);
            (chainLeft, chainRight) = (l, r);
        }
    }

    void Encrypt(ref uint left, ref uint right)
    {
        var (l, r) = (left, right);
        // Two rounds a turn: the halves trade roles instead of places, and the crossed assignment
        // at the end makes up for it.
        for (var i = 0; i < 16; i += 2)
        {
            l ^= bf_P[i];
            r ^= F(l) ^ bf_P[i + 1];
            l ^= F(r);
        }
        (left, right) = (r ^ bf_P[17], l ^ bf_P[16]);
    }

    void Decrypt(ref uint left, ref uint right)
    {
        var (l, r) = (left, right);
        for (var i = 17; i > 1; i -= 2)
        {
            l ^= bf_P[i];
            r ^= F(l) ^ bf_P[i - 1];
            l ^= F(r);
        }
        (left, right) = (r ^ bf_P[0], l ^ bf_P[1]);
    }

    /// <summary>
    /// Addition binds tighter than ^, so this is ((s0 + s1) ^ s2) + s3, with sums wrapping at 32
    /// bits.
    /// </summary>
    uint F(uint x) => (bf_s0[x >> 24] + bf_s1[(byte)(x >> 16)] ^ bf_s2[(byte)(x >> 8)]) + bf_s3[(byte)x];

    static uint[] Box(int n) => PiDigits.Fraction.AsSpan(18 + n * 256, 256).ToArray();

    static (uint Left, uint Right) Read(ReadOnlySpan<byte> block) =>
        (BinaryPrimitives.ReadUInt32BigEndian(block), BinaryPrimitives.ReadUInt32BigEndian(block[4..]));

    static void Write(Span<byte> block, uint left, uint right)
    {
        BinaryPrimitives.WriteUInt32BigEndian(block, left);
        BinaryPrimitives.WriteUInt32BigEndian(block[4..], right);
    }
}
