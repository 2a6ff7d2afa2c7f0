using System;

namespace Platform.Sound;

/// <summary>One clip as the mixer hears it. The game writes the wishes, the mixer follows them without a click.</summary>
sealed class Voice(SoundClip clip, bool loops, float from)
{
    public SoundClip Clip => clip;

    double position = from * clip.Rate;
    float gain;
    // Such a sound begins in silence anyway, and its first stroke is the loudest.
    bool beginsAtOnce = !loops && from == 0;

    public volatile float Gain;
    public volatile float Speed = 1;
    public volatile bool IsPaused, Ends;
    /// <summary>Set by the mixer: nothing more will come.</summary>
    public volatile bool IsOver;

    /// <param name="stereo">Left and right in turn; the voice is added to it.</param>
    public void Mix(Span<float> stereo)
    {
        // What is paused or stopped falls silent within one call.
        float target = IsPaused || Ends ? 0 : Gain, level = beginsAtOnce ? target : gain, change = (target - level) / (stereo.Length / 2);
        beginsAtOnce = false;
        if (IsOver || IsPaused && level == 0) return;
        var step = (double)clip.Rate / Mixer.Rate * Speed;
        var samples = clip.Samples;
        int frames = clip.FrameCount, channels = clip.Channels;
        for (var i = 0; i < stereo.Length; i += 2, position += step)
        {
            if (position >= frames && loops && frames > 0) position %= frames;
            if (position >= frames)
            {
                IsOver = true;
                return;
            }
            int at = (int)position, next = at + 1 < frames ? at + 1 : loops ? 0 : at;
            float part = (float)(position - at), factor = (level += change) / short.MaxValue;
            stereo[i] += Mix(samples[at * channels], samples[next * channels], part) * factor;
            stereo[i + 1] += Mix(samples[at * channels + channels - 1], samples[next * channels + channels - 1], part) * factor;
        }
        gain = target;
        IsOver = Ends;
    }

    static float Mix(short a, short b, float part) => a + (b - a) * part;
}
