/*
 * Converts between .wav bytes and 16-bit samples. Write puts a 44-byte header before the samples.
 * Read walks the chunks, remembers the format from "fmt " and returns at the first "data" chunk,
 * whose bytes Convert brings to 16 bits and at most two channels. The format must therefore come
 * first; what can't be read throws InvalidDataException.
 */
using System;
using System.Buffers.Binary;
using System.IO;

namespace Platform.Sound;

/// <summary>Uncompressed .wav files with 8, 16, 24 or 32 bits; more than two channels keep the first two.</summary>
public static class WaveFile
{
    const int Pcm = 1, Float = 3, Extensible = 0xFFFE;

    /// <param name="samples">16 bits; those of several channels take turns.</param>
    public static byte[] Write(ReadOnlySpan<short> samples, int rate, int channels = 1)
    {
        var bytes = samples.Length * 2;
        using MemoryStream stream = new();
        using BinaryWriter writer = new(stream);
        writer.Write("RIFF"u8);
        // Counts what follows this field: 44 bytes of header less the first 8, plus the samples.
        // 100 samples give 236.
        writer.Write(36 + bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)Pcm);
        writer.Write((short)channels);
        writer.Write(rate);
        // Bytes per second, then bytes per frame: 44100 Hz in stereo gives 176400 and 4.
        writer.Write(rate * channels * 2);
        writer.Write((short)(channels * 2));
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(bytes);
        foreach (var sample in samples) writer.Write(sample);
        return stream.ToArray();
    }

    public static SoundClip Read(ReadOnlySpan<byte> file)
    {
        if (file.Length < 12 || !file[..4].SequenceEqual("RIFF"u8) || !file[8..12].SequenceEqual("WAVE"u8)) throw new InvalidDataException("no wave file");
        int kind = 0, channels = 0, rate = 0, bits = 0;
        for (var at = 12; at + 8 <= file.Length;)
        {
            var name = file.Slice(at, 4);
            // A length beyond the end is cut to what is left, so a truncated file still gives the
            // sound it has.
            var length = (int)Math.Min(BinaryPrimitives.ReadUInt32LittleEndian(file[(at + 4)..]), file.Length - at - 8);
            var body = file.Slice(at + 8, length);
            if (name.SequenceEqual("fmt "u8) && length >= 16)
            {
                kind = BinaryPrimitives.ReadUInt16LittleEndian(body);
                channels = BinaryPrimitives.ReadUInt16LittleEndian(body[2..]);
                rate = BinaryPrimitives.ReadInt32LittleEndian(body[4..]);
                bits = BinaryPrimitives.ReadUInt16LittleEndian(body[14..]);
                // The extensible format keeps its real kind in the first two bytes of the
                // identifier at 24.
                if (kind == Extensible && length >= 26) kind = BinaryPrimitives.ReadUInt16LittleEndian(body[24..]);
            }
            else if (name.SequenceEqual("data"u8))
            {
                var known = kind == Pcm && bits is 8 or 16 or 24 or 32 || kind == Float && bits == 32;
                // If no "fmt " chunk came before, bits is still 0 and this throws.
                if (!known || channels == 0 || rate <= 0) throw new InvalidDataException($"sound of kind {kind} with {bits} bits");
                return new(Convert(body, channels, bits / 8, kind == Float), Math.Min(channels, 2), rate);
            }
            // Parts begin at even bytes.
            at += 8 + length + (length & 1);
        }
        throw new InvalidDataException("a wave file without sound");
    }

    static short[] Convert(ReadOnlySpan<byte> data, int channels, int size, bool isFloat)
    {
        // The division drops an incomplete last frame: 20 bytes of four 16-bit channels make 2
        // frames, so 4 samples are kept.
        int kept = Math.Min(channels, 2), frames = data.Length / (channels * size);
        var samples = new short[frames * kept];
        for (var i = 0; i < samples.Length; i++)
        {
            // Frame i / kept, channel i % kept. With six 16-bit channels, sample 5 is channel 1 of
            // frame 2, at byte (12 + 1) * 2 = 26.
            var s = data.Slice((i / kept * channels + i % kept) * size, size);
            // 8-bit samples are unsigned around 128, so 0 becomes -32768, 128 becomes 0 and 255
            // becomes 32512. Of 24 or 32 bits the upper two bytes are kept, which stand last in
            // little-endian order.
            samples[i] = isFloat ? (short)(Math.Clamp(BinaryPrimitives.ReadSingleLittleEndian(s), -1, 1) * short.MaxValue)
                : size == 1 ? (short)((s[0] - 128) << 8) : BinaryPrimitives.ReadInt16LittleEndian(s[(size - 2)..]);
        }
        return samples;
    }
}
