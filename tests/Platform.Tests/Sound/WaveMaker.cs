using System.IO;

namespace Platform.Tests.Sound;

static class WaveMaker
{
    /// <summary>A wave file that holds one value all through.</summary>
    public static byte[] Constant(short value, float seconds, int rate = 44_100, int channels = 1)
    {
        int frames = (int)(seconds * rate), bytes = frames * channels * 2;
        MemoryStream stream = new();
        using BinaryWriter writer = new(stream);
        writer.Write("RIFF"u8);
        writer.Write(36 + bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)channels);
        writer.Write(rate);
        writer.Write(rate * channels * 2);
        writer.Write((short)(channels * 2));
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(bytes);
        for (var i = 0; i < frames * channels; i++) writer.Write(value);
        return stream.ToArray();
    }
}
