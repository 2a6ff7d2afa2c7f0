namespace Sounds;

/// <summary>Samples of one voice, -1 to 1, to which instruments add their notes.</summary>
sealed class Track(float seconds, int rate = Track.Full, bool loops = false)
{
    public const int Full = 22_050, Low = 16_000;

    readonly float[] samples = new float[(int)(seconds * rate)];

    public int Rate => rate;
    public bool Loops => loops;
    public ReadOnlySpan<float> Samples => samples;

    /// <param name="at">Seconds from the beginning.</param>
    /// <param name="sound">From the seconds since then to its height. Asked for one sample after the other.</param>
    public Track Add(float at, float length, Func<float, float> sound)
    {
        int start = (int)(at * rate), count = (int)(length * rate);
        for (var i = 0; i < count; i++)
        {
            var place = start + i;
            // What sounds on after the end of a loop is heard at its beginning.
            if (loops) place %= samples.Length;
            if (place < samples.Length) samples[place] += sound((float)i / rate);
        }
        return this;
    }

    /// <summary>A soft room: a few quiet, dull repetitions.</summary>
    public Track Room(float share)
    {
        float[] dry = [.. samples];
        (float Delay, float Loudness)[] walls = [(0.037f, 0.5f), (0.061f, 0.42f), (0.097f, 0.34f), (0.151f, 0.25f), (0.223f, 0.17f)];
        foreach (var (delay, loudness) in walls)
        {
            var late = (int)(delay * rate);
            float dull = 0;
            for (var i = 0; i < samples.Length; i++)
            {
                var from = i - late;
                if (from < 0 && loops) from += samples.Length;
                dull += ((from < 0 ? 0 : dry[from]) - dull) * 0.35f;
                samples[i] += dull * loudness * share;
            }
        }
        return this;
    }

    /// <summary>Makes all tracks equally loud where they are loudest, and brings the end of a cue to silence.</summary>
    public Track Level()
    {
        const float Peak = 0.85f, Loudness = 0.25f;
        int part = rate / 20, fade = loops ? 0 : rate / 100;
        float highest = 1e-6f, loudest = 1e-6f;
        for (var start = 0; start < samples.Length; start += part)
        {
            float sum = 0;
            foreach (var sample in samples.AsSpan(start, Math.Min(part, samples.Length - start)))
            {
                highest = Math.Max(highest, Math.Abs(sample));
                sum += sample * sample;
            }
            loudest = Math.Max(loudest, Sqrt(sum / part));
        }
        var factor = Math.Min(Peak / highest, Loudness / loudest);
        for (var i = 0; i < samples.Length; i++) samples[i] *= factor * (fade == 0 ? 1 : Math.Min(1, (samples.Length - i) / (float)fade));
        return this;
    }
}
