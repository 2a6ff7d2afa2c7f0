/*
 * Turns a track into the bytes of a WAV file: a header of 44 bytes, then the samples.
 */
using System.IO;

namespace Sounds;

static class Wave
{
    /// <summary>One channel with 16 bits.</summary>
    public static byte[] Write(Track track)
    {
        var bytes = track.Samples.Length * 2;
        using MemoryStream stream = new();
        using BinaryWriter writer = new(stream);
        writer.Write("RIFF"u8);
        // Counts all that follows this number: 4 for "WAVE", 24 for the format, 8 for the head of
        // the data, then the samples.
        writer.Write(36 + bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(track.Rate);
        writer.Write(track.Rate * 2);
        writer.Write((short)2);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(bytes);
        foreach (var sample in track.Samples) writer.Write((short)(Math.Clamp(sample, -1, 1) * short.MaxValue));
        return stream.ToArray();
    }
}
