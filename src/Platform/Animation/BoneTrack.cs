using System.Numerics;

namespace Platform.Animation;

/// <summary>How one object below the animated one moves, turns or grows.</summary>
/// <param name="path">Its path from the animated object; empty for that one itself.</param>
sealed class BoneTrack(string path, TrackKind kind, float[] times, Vector4[] values, bool steps = false)
{
    public string Path => path;
    public TrackKind Kind => kind;

    /// <param name="hint">Where the last call found its place; most calls go on from there.</param>
    public Vector4 Sample(float time, ref int hint)
    {
        var last = times.Length - 1;
        if (last == 0 || time <= times[0]) return values[0];
        if (time >= times[last]) return values[last];
        var i = hint;
        if (i >= last || times[i] > time) i = 0;
        while (times[i + 1] <= time) i++;
        hint = i;
        if (steps) return values[i];
        var t = (time - times[i]) / (times[i + 1] - times[i]);
        Vector4 a = values[i], b = values[i + 1];
        if (kind != TrackKind.Rotation) return Vector4.Lerp(a, b, t);
        return Blend.Turn(a, b, t);
    }
}
