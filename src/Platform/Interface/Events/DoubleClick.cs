using System.Numerics;
using Platform.Core;
using Platform.Devices;

namespace Platform.Interface;

/// <summary>Who clicks twice or ten times in a row means one thing: what the first click has brought under the pointer should not take the others.</summary>
static class DoubleClick
{
    /// <summary>Seconds and pixels between two clicks of a row.</summary>
    const float Longest = 0.25f, Reach = 10;

    static SceneObject? taker;
    static Vector2 place;
    static float time = float.NegativeInfinity;

    static DoubleClick() => Statics.Reset(typeof(DoubleClick));

    /// <summary>Asked once for each click.</summary>
    public static bool Lets(SceneObject clicked, Vector2 at)
    {
        var now = Time.RealNow - Screen.Input.Delay;
        var counts = ReferenceEquals(clicked, taker) || now - time >= Longest || Vector2.Distance(at, place) >= Reach;
        time = now;
        if (counts) (taker, place) = (clicked, at);
        return counts;
    }
}
