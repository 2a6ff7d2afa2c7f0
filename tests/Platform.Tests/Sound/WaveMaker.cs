using System;
using Platform.Sound;

namespace Platform.Tests.Sound;

static class WaveMaker
{
    /// <summary>A wave file that holds one value all through.</summary>
    public static byte[] Constant(short value, float seconds, int rate = 44_100, int channels = 1)
    {
        var samples = new short[(int)(seconds * rate) * channels];
        Array.Fill(samples, value);
        return WaveFile.Write(samples, rate, channels);
    }
}
