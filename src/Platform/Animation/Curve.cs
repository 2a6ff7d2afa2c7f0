/*
 * Turns a time into a number by way of keys sorted by time. Evaluate first brings a time outside
 * the keys back between them, then finds the two keys around it by halving and blends them with
 * their slopes. Parse and Linear mark missing slopes as NaN, and Straighten must replace these
 * before the keys reach the constructor. The keys don't change after that.
 */
using System;
using System.Collections.Generic;
using System.Globalization;

namespace Platform.Animation;

/// <summary>What a curve gives before its first and after its last key.</summary>
public enum CurveWrap : byte { Clamp, Loop, PingPong }

/// <summary>A point of a curve and how steep the curve comes in and goes out there.</summary>
public readonly record struct CurveKey(float Time, float Value, float In, float Out);

/// <summary>
/// A smooth line through keys. Written as "time value" pairs with ";" between them, each with its two slopes if it is not
/// to run straight, and then "loop" or "pingpong": "0 0; 0.5 1 0 0; 1 0; loop".
/// </summary>
public sealed class Curve
{
    readonly CurveKey[] keys;

    public Curve(ReadOnlySpan<CurveKey> keys, CurveWrap before = CurveWrap.Clamp, CurveWrap after = CurveWrap.Clamp)
    {
        this.keys = keys.ToArray();
        Array.Sort(this.keys, static (a, b) => a.Time.CompareTo(b.Time));
        Before = before;
        After = after;
    }

    public static Curve Constant(float value) => new([new(0, value, 0, 0)]);
    public static Curve Linear(float fromTime, float from, float toTime, float to) => Straight([(fromTime, from), (toTime, to)]);

    public ReadOnlySpan<CurveKey> Keys => keys;
    public CurveWrap Before { get; }
    public CurveWrap After { get; }
    /// <summary>
    /// The time of the last key, not the distance from the first: keys at 1 and 3 give 3.
    /// </summary>
    public float Length => keys.Length == 0 ? 0 : keys[^1].Time;

    public float Evaluate(float time)
    {
        if (keys.Length == 0) return 0;
        float first = keys[0].Time, last = keys[^1].Time;
        // A time right on the last key isn't wrapped, so with keys at 0 and 1 a looping curve
        // gives the last value at 1 and starts over just after.
        if (time < first) time = Wrapped(time, first, last, Before);
        else if (time > last) time = Wrapped(time, first, last, After);
        // The wanted time stays between low and high while they close in. A single key leaves both
        // at 0, which Between answers with that key's value.
        int low = 0, high = keys.Length - 1;
        while (high - low > 1)
        {
            var middle = (low + high) / 2;
            if (keys[middle].Time <= time) low = middle;
            else high = middle;
        }
        return Between(keys[low], keys[high], time);
    }

    public static Curve Parse(string text)
    {
        var keys = new List<CurveKey>();
        var wrap = CurveWrap.Clamp;
        foreach (var part in text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            // Enum.TryParse also accepts a bare number such as "1", so the digit test sends that
            // on to be refused as an incomplete key.
            if (Enum.TryParse(part, true, out CurveWrap named) && !char.IsDigit(part[0]))
            {
                wrap = named;
                continue;
            }
            var n = Array.ConvertAll(part.Split(' ', StringSplitOptions.RemoveEmptyEntries), static s => float.Parse(s, CultureInfo.InvariantCulture));
            if (n.Length is not (2 or 4)) throw new FormatException($"\"{part}\" is no key: a time and a value, or also two slopes");
            keys.Add(n.Length == 4 ? new(n[0], n[1], n[2], n[3]) : new(n[0], n[1], float.NaN, float.NaN));
        }
        return new([.. Straighten(keys)], wrap, wrap);
    }

    static Curve Straight(ReadOnlySpan<(float Time, float Value)> points)
    {
        var keys = new List<CurveKey>();
        foreach (var (time, value) in points) keys.Add(new(time, value, float.NaN, float.NaN));
        return new([.. Straighten(keys)]);
    }

    // Where no slope is given the line runs straight to the neighbour.
    static List<CurveKey> Straighten(List<CurveKey> keys)
    {
        for (var i = 0; i < keys.Count; i++)
        {
            var k = keys[i];
            if (!float.IsNaN(k.In)) continue;
            // An end without a neighbour gets 0. "0 0; 0.5 1" gives the first key an Out of 2 and
            // the second an In of 2.
            float before = i > 0 ? Slope(keys[i - 1], k) : 0, after = i + 1 < keys.Count ? Slope(k, keys[i + 1]) : 0;
            keys[i] = k with { In = before, Out = after };
        }
        return keys;
    }

    static float Slope(CurveKey a, CurveKey b) => b.Time > a.Time ? (b.Value - a.Value) / (b.Time - a.Time) : 0;

    static float Wrapped(float time, float first, float last, CurveWrap wrap)
    {
        var length = last - first;
        if (wrap == CurveWrap.Clamp || length <= 0) return Math.Clamp(time, first, last);
        // With keys from 0 to 2, time 2.5 is round 1 with rest 0.5: Loop gives 0.5, PingPong 1.5.
        // Floor keeps the rest positive before the first key too: -0.5 is round -1 with rest 1.5,
        // and as -1 % 2 is -1, the test is for "not 0".
        float rounds = MathF.Floor((time - first) / length), rest = time - first - rounds * length;
        return first + (wrap == CurveWrap.PingPong && (int)rounds % 2 != 0 ? length - rest : rest);
    }

    static float Between(in CurveKey a, in CurveKey b, float time)
    {
        var length = b.Time - a.Time;
        if (length <= 0) return b.Value;
        // An endless slope means a step.
        if (float.IsInfinity(a.Out) || float.IsInfinity(b.In)) return time >= b.Time ? b.Value : a.Value;
        float t = (time - a.Time) / length, t2 = t * t, t3 = t2 * t;
        // A cubic Hermite curve. Slopes are per unit of time while t runs from 0 to 1, hence the
        // factor length. From 0 0 to 0.5 1 with both slopes 2, time 0.125 gives 0.25, on the
        // straight line; with slopes 0 it gives about 0.156.
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * length * a.Out + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * length * b.In;
    }
}
