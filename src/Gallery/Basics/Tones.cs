/*
 * Computes decaying notes, each with its octave, and packs them as a wave file.
 */
using System;
using Platform.Sound;

namespace Gallery.Basics;

/// <summary>Plucked tones as wave files.</summary>
static class Tones
{
    const int Rate = 22_050;

    /// <param name="notes">Hertz, one after another.</param>
    public static byte[] Pluck(float length, params ReadOnlySpan<float> notes)
    {
        var each = (int)(Rate * length);
        var samples = new short[each * notes.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            var hertz = notes[i / each];
            // The last 200 samples of each note also fall to zero in a straight line, which avoids
            // a click at the joint.
            float t = (float)(i % each) / Rate, fade = MathF.Exp(-5 * t / length) * Math.Min(1, (each - i % each) / 200f);
            // The peak stays below 16,800, within a short.
            samples[i] = (short)(12_000 * fade * (MathF.Sin(MathF.Tau * hertz * t) + 0.4f * MathF.Sin(MathF.Tau * 2 * hertz * t)));
        }
        return WaveFile.Write(samples, Rate);
    }
}
