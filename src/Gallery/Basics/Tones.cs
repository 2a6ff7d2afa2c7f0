using System;
using System.IO;

namespace Gallery.Basics;

/// <summary>Plucked tones as wave files.</summary>
static class Tones
{
    const int Rate = 22_050;

    /// <param name="notes">Hertz, one after another.</param>
    public static byte[] Pluck(float length, params ReadOnlySpan<float> notes)
    {
        int each = (int)(Rate * length), bytes = each * notes.Length * 2;
        using MemoryStream stream = new();
        using BinaryWriter writer = new(stream);
        writer.Write("RIFF"u8);
        writer.Write(36 + bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write(0x10001);
        writer.Write(Rate);
        writer.Write(Rate * 2);
        writer.Write(0x100002);
        writer.Write("data"u8);
        writer.Write(bytes);
        foreach (var hertz in notes)
            for (var i = 0; i < each; i++)
            {
                float t = (float)i / Rate, fade = MathF.Exp(-5 * t / length) * Math.Min(1, (each - i) / 200f);
                writer.Write((short)(12_000 * fade * (MathF.Sin(MathF.Tau * hertz * t) + 0.4f * MathF.Sin(MathF.Tau * 2 * hertz * t))));
            }
        return stream.ToArray();
    }
}
