namespace Sounds;

static class Instruments
{
    /// <summary>A string that is plucked and rings out; softer fingers give duller notes.</summary>
    /// <param name="softness">0 to 1.</param>
    public static Track Pluck(this Track track, float at, float hertz, float loudness, float length = 2.5f, float softness = 0.6f)
    {
        // A ring of samples goes round once for each wave and loses its edges on the way.
        var period = track.Rate / hertz + 0.5f;
        var size = (int)period;
        float fraction = period - size, bend = (1 - fraction) / (1 + fraction), before = 0, after = 0, dull = 0;
        var ring = new float[size];
        for (var pass = 0; pass < 2; pass++)
            for (var i = 0; i < size; i++)
            {
                dull += (Noise(i * 7 + size) - dull) * (1 - softness * 0.85f);
                ring[i] = dull;
            }
        var mean = ring.Average();
        for (var i = 0; i < size; i++) ring[i] -= mean;
        var loss = Pow(0.001f, 1 / (hertz * length));
        var next = 0;
        return track.Add(at, length, t =>
        {
            float now = ring[next], following = ring[(next + 1) % size], mixed = (now + following) * 0.5f * loss;
            // Tunes the string between two whole lengths.
            after = bend * (mixed - after) + before;
            before = mixed;
            ring[next] = after;
            next = (next + 1) % size;
            return now * loudness * Min(1, t * 400) * Min(1, (length - t) * 10);
        });
    }

    /// <summary>A bamboo flute: it swells, trembles a little and takes breath.</summary>
    public static Track Flute(this Track track, float at, float hertz, float loudness, float length)
    {
        float phase = 0, breath = 0;
        var i = 0;
        return track.Add(at, length + 0.25f, t =>
        {
            float swell = Min(1, t / 0.18f) * Math.Clamp((length + 0.25f - t) / 0.35f, 0, 1), tremble = 0.005f * Sin(Tau * 4.6f * t) * Min(1, t / 0.8f);
            phase += hertz * (1 + tremble) / track.Rate;
            breath += (Noise(i++) - breath) * 0.25f;
            return loudness * swell * (Sin(Tau * phase) + 0.22f * Sin(Tau * 2 * phase) + 0.08f * Sin(Tau * 3 * phase) + 0.10f * breath);
        });
    }

    /// <summary>Skin over wood; its tone falls as it dies away.</summary>
    public static Track Drum(this Track track, float at, float hertz, float loudness, float length = 0.5f)
    {
        float phase = 0, slap = 0;
        var i = 0;
        return track.Add(at, length, t =>
        {
            phase += hertz * (1 + 0.9f * Exp(-t * 32)) / track.Rate;
            slap += (Noise(i++ + 99) - slap) * 0.22f;
            return loudness * (Sin(Tau * phase) * Exp(-t * 5.5f / length) + 0.7f * slap * Exp(-t * 70)) * Min(1, t * 800);
        });
    }

    /// <summary>A small bronze bowl.</summary>
    public static Track Bowl(this Track track, float at, float hertz, float loudness, float length = 1.6f)
    {
        return track.Add(at, length, t => loudness * Min(1, t * 250) * (Tone(t, 1, 4.5f) + 0.35f * Tone(t, 2.71f, 9) + 0.12f * Tone(t, 5.2f, 22)));

        // Bronze sounds in tones that no string has; the high ones die first.
        float Tone(float t, float height, float fading) => Sin(Tau * hertz * height * t) * Exp(-t * fading / length);
    }

    /// <summary>Air that something cuts: noise around a tone that glides.</summary>
    /// <param name="peak">When it is loudest, as a share of the length.</param>
    public static Track Air(this Track track, float at, float length, float from, float to, float loudness, float peak = 0.4f, float width = 0.5f)
    {
        float low = 0, band = 0, dull = 0;
        var i = 0;
        return track.Add(at, length, t =>
        {
            float share = t / length, hertz = from * Pow(to / from, share), step = 2 * Sin(PI * Min(hertz, track.Rate / 7f) / track.Rate);
            low += step * band;
            band += step * (Noise(i++ + 17) - low - width * band);
            dull += (band - dull) * Min(1, step * 1.2f);
            var swell = share < peak ? share / peak : (1 - share) / (1 - peak);
            return loudness * dull * swell * swell;
        });
    }

    /// <summary>-1 to 1, the same on every run.</summary>
    static float Noise(int i)
    {
        var h = (uint)i * 2654435761 + 374761393;
        h = (h ^ h >> 15) * 2246822519;
        return (h ^ h >> 13) / (float)uint.MaxValue * 2 - 1;
    }
}
