using System.Numerics;
using Platform.Core;

namespace Platform.Interface;

/// <summary>Who clicks twice or ten times in a row means one thing: what the first click has brought under the pointer should not take the others.</summary>
static class DoubleClick
{
    /// <summary>Seconds and pixels between two clicks of a row.</summary>
    const float Longest = 0.25f, Reach = 10;
    /// <summary>On slow machines, where clicks that came within one frame are told one after the other.</summary>
    const int MostFrames = 2;

    static SceneObject? taker;
    static Vector2 place;
    static float time = float.NegativeInfinity;
    static int frame;

    static DoubleClick() => Statics.Reset(typeof(DoubleClick));

    /// <summary>Asked once for each click.</summary>
    public static bool Lets(SceneObject clicked, Vector2 at)
    {
        var counts = ReferenceEquals(clicked, taker) || Time.RealNow - time >= Longest && Time.FrameCount - frame > MostFrames || Vector2.Distance(at, place) >= Reach;
        (time, frame) = (Time.RealNow, Time.FrameCount);
        if (counts) (taker, place) = (clicked, at);
        return counts;
    }
}
