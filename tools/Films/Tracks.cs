/*
 * Makes the sound tracks as WAV bytes. Wind and Music hand Write a function from seconds to level;
 * Write calls it once per sample in order of time, fades both ends and converts the result to 16
 * bits.
 */
using System;
using System.IO;
using Platform.Files;
using Platform.Sound;

namespace Films;

/// <summary>Both sounds of a film: mono, with little room for high notes.</summary>
static class Tracks
{
    const int Rate = 22_050;
    const float Fade = .6f;

    /// <summary>Quieter than the music beside it.</summary>
    public static byte[] Wind(float seconds)
    {
        Random chance = new(7);
        float low = 0, lower = 0;
        return Write(seconds, t =>
        {
            // Smooths noise twice in a row. low and lower carry over between calls, so the sound
            // depends on Write going forward in time.
            low += (chance.NextSingle() * 2 - 1 - low) * (.03f + .02f * MathF.Sin(t * 1.7f));
            lower += (low - lower) * .2f;
            return lower * (.1f + .06f * MathF.Sin(t * 1.1f));
        });
    }

    /// <summary>The game's first melody.</summary>
    public static byte[] Music(string content, float seconds)
    {
        var bank = Bundle.Open(Path.Combine(content, "Sound/BGM_OP2.awb"))!;
        var clip = bank.Load<SoundClip>("BGM_OP2.wav")!;
        // Takes the first channel of a frame and starts over where the clip ends. The bank is
        // closed after this, as Write reads the samples.
        var music = Write(seconds, t => clip.Samples[(int)(t * clip.Rate) % clip.FrameCount * clip.Channels] / (float)short.MaxValue * .6f);
        bank.Close(true);
        return music;
    }

    static byte[] Write(float seconds, Func<float, float> sound)
    {
        var samples = new short[(int)(seconds * Rate)];
        for (var i = 0; i < samples.Length; i++)
        {
            var time = (float)i / Rate;
            // At .3 seconds from either end the level is .5.
            var level = Math.Clamp(Math.Min(time, seconds - time) / Fade, 0, 1);
            samples[i] = (short)(Math.Clamp(sound(time) * level, -1, 1) * short.MaxValue);
        }
        return WaveFile.Write(samples, Rate);
    }
}
