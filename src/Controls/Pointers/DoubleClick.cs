/// <summary>Who clicks twice means one thing: what the first click has brought under the pointer doesn't take the second.</summary>
static class DoubleClick
{
    /// <summary>Seconds, and pixels.</summary>
    const float Longest = 0.25f, Reach = 10;

    static SceneObject? taker;
    static Vector2 place;
    static float time = float.NegativeInfinity;

    static DoubleClick() => Statics.Reset(typeof(DoubleClick));

    /// <summary>Asked once for each click.</summary>
    public static bool Lets(SceneObject clicked, Vector2 at)
    {
        if (!ReferenceEquals(clicked, taker) && Time.RealNow - time < Longest && Vector2.Distance(at, place) < Reach) return false;
        (taker, place, time) = (clicked, at, Time.RealNow);
        return true;
    }
}
