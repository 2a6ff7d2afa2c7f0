/*
 * Sorts a copy of the colour keys by time and blends linearly between the two around the asked
 * time. Outside the keys the nearest end's colour holds, and without keys the result is white.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using Platform.Maths;

namespace Platform.Animation;

public readonly record struct GradientKey(float Time, Color Color);

/// <summary>Colours along 0 to 1. Written as "#FFFFFF 0; #DB3A2200 1".</summary>
public sealed class Gradient
{
    readonly GradientKey[] keys;

    public Gradient(ReadOnlySpan<GradientKey> keys)
    {
        this.keys = keys.ToArray();
        Array.Sort(this.keys, static (a, b) => a.Time.CompareTo(b.Time));
    }

    public ReadOnlySpan<GradientKey> Keys => keys;

    public Color Evaluate(float time)
    {
        if (keys.Length == 0) return Color.White;
        if (time <= keys[0].Time) return keys[0].Color;
        for (var i = 1; i < keys.Length; i++)
        {
            // The key before is never later than the time and this one is, so the divisor is above
            // 0. Keys at 0 and 0.5 give time 0.125 a share of 0.25.
            if (time < keys[i].Time) return Color.Lerp(keys[i - 1].Color, keys[i].Color, (time - keys[i - 1].Time) / (keys[i].Time - keys[i - 1].Time));
        }
        return keys[^1].Color;
    }

    public static Gradient Parse(string text)
    {
        var keys = new List<GradientKey>();
        foreach (var part in text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var words = part.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // A colour without a time sits at 0.
            keys.Add(new(words.Length > 1 ? float.Parse(words[1], CultureInfo.InvariantCulture) : 0, Color.Parse(words[0])));
        }
        return new([.. keys]);
    }
}
