/*
 * Checks the Blowfish encryption of message bodies and the RSA step that opens a session key. The
 * block cipher is first held against known vectors, then BlowFish is run in both directions with
 * its two ways in, a byte array and a stream, and at its limits for body and key. The RSA test
 * builds its own small key pair, so it can encrypt with the private exponent and let RSAHelper
 * undo that with the public one.
 */
using System;
using System.IO;
using System.Linq;
using System.Numerics;
using CryptoUtility;
using Xunit;

namespace Wire.Tests.Cipher;

public class BlowFishTests
{
    // The published vectors for single blocks.
    [Theory]
    [InlineData("0000000000000000", "0000000000000000", "4EF997456198DD78")]
    [InlineData("FFFFFFFFFFFFFFFF", "FFFFFFFFFFFFFFFF", "51866FD5B85ECB8A")]
    [InlineData("3000000000000000", "1000000000000001", "7D856F9A613063F2")]
    [InlineData("0123456789ABCDEF", "1111111111111111", "61F9C3802281B096")]
    [InlineData("FEDCBA9876543210", "0123456789ABCDEF", "0ACEAB0FC6A0A28D")]
    [InlineData("7CA110454A1A6E57", "01A1D6D039776742", "59C68245EB05282B")]
    public void Blocks_are_enciphered_as_published(string key, string plain, string cipher)
    {
        // The block is overwritten in place, so the same array is compared after each direction.
        // With a single block and a chaining value of zeros, chaining adds nothing, and the result
        // can be held against single-block vectors.
        var block = Convert.FromHexString(plain);
        var blocks = new BlockCipher(Convert.FromHexString(key));
        blocks.EncryptChained(block, new byte[8]);
        Assert.Equal(cipher, Convert.ToHexString(block));
        blocks.DecryptChained(block, new byte[8]);
        Assert.Equal(plain, Convert.ToHexString(block));
    }

    /// <summary>
    /// The travelling size is the length rounded up to a multiple of 8, plus 8 more: 5 gives 8 + 8
    /// = 16, and 16 gives 16 + 8 = 24.
    /// </summary>
    [Theory]
    [InlineData(1, 16)]
    [InlineData(5, 16)]
    [InlineData(16, 24)]
    [InlineData(4088, 4096)]
    public void The_other_side_reads_what_was_encrypted(int length, int travels)
    {
        var plain = Enumerable.Range(0, length).Select(i => (byte)(i * 7 + 1)).ToArray();
        var cipher = new BlowFish("00ff10Ab");
        byte[] first, second;
        using (var body = cipher.Encrypt_CBC_BTM(plain)) first = body.ToArray();
        var source = new MemoryStream();
        // Writing leaves the stream's position at its end. Encrypt_CBC must still take the whole
        // content, or the comparison with the first body fails.
        source.Write(plain);
        using (var body = cipher.Encrypt_CBC(source)) second = body.ToArray();
        Assert.Equal(travels, first.Length);
        Assert.Equal(first, second);
        // The key differs from the one above only in the case of its hex digits, which must not
        // matter.
        Assert.True(new BlowFish("00FF10aB").TryDecrypt(first, length, out var record));
        Assert.Equal(plain, record.ToArray());
        // A length of 8 more would need one block more than there is, which has to give false and
        // no exception.
        Assert.False(cipher.TryDecrypt(second, length + 8, out _));
    }

    /// <summary>
    /// 4089 rounds up to 4096, and 8 more make 4104, past the 4096 that a body of 4088 just
    /// reaches.
    /// </summary>
    [Fact]
    public void A_body_too_long_once_encrypted_is_refused() =>
        Assert.Throws<ArgumentException>(() => new BlowFish("0011").Encrypt_CBC_BTM(new byte[4089]));

    [Fact]
    public void A_key_has_56_bytes_at_most()
    {
        // Two hex digits make a byte. 113 digits hold 56 whole bytes and an odd digit that is
        // tolerated; 114 make 57 bytes and are refused.
        _ = new BlowFish(new string('a', 113));
        Assert.Equal("Key too long. 56 bytes required.", Assert.Throws<ArgumentException>(() => new BlowFish(new string('a', 114))).Message);
    }

    [Fact]
    public void The_public_key_opens_the_session_key_block_by_block()
    {
        // 61 * 53, e = 17, d = 2753: one character a block.
        var key = Convert.ToBase64String([1, 17, 3233 >> 8, 3233 & 255]);
        // Each character is raised to the private exponent modulo 3233 and written in hex, with
        // '@' between the blocks. The key above holds the exponent's length, the exponent, then
        // the modulus with its high byte first.
        var text = string.Join('@', "4f2A".Select(c => BigInteger.ModPow(c, 2753, 3233).ToString("x")));
        Assert.Equal("4f2A", RSAHelper.DecryptString(text, key));
        // An empty block, a block that is not hex and an unusable key must all surface as
        // FormatException, so a caller has one type to catch.
        Assert.Throws<FormatException>(() => RSAHelper.DecryptString(text + "@", key));
        Assert.Throws<FormatException>(() => RSAHelper.DecryptString(text + "@xy", key));
        Assert.Throws<FormatException>(() => RSAHelper.DecryptString(text, "AQ=="));
        Assert.Throws<FormatException>(() => RSAHelper.DecryptString(text, "no key"));
        // Some servers fill the exponent up.
        Assert.Equal("4f2A", RSAHelper.DecryptString(text, Convert.ToBase64String([9, .. new byte[8], 17, 3233 >> 8, 3233 & 255])));
        // The longest that the length has room for: every 780th exponent opens the same text.
        var longest = (17 + 780 * BigInteger.Pow(2, 2030)).ToByteArray(isUnsigned: true, isBigEndian: true);
        // 780 is the least common multiple of 60 and 52, so adding multiples of it to 17 changes
        // no result modulo 61 * 53. The sum takes 2040 bits, the 255 bytes that a single length
        // byte can announce at most.
        Assert.Equal("4f2A", RSAHelper.DecryptString(text, Convert.ToBase64String([255, .. longest, 3233 >> 8, 3233 & 255])));
        // Its like would take hours.
        Assert.Throws<FormatException>(() => RSAHelper.DecryptString(string.Join('@', Enumerable.Repeat("3", 1025)), key));
    }
}
