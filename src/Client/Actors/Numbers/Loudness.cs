namespace Engine;

/// <summary>Of all hits of a moment the strongest is loud, so that the eye knows where to look.</summary>
static class Loudness
{
    // Seconds until a hit half as strong is heard again.
    const float HalfLife = 0.7f;

    static float strongest, since;

    static Loudness() => Statics.Reset(typeof(Loudness));

    public static bool Leads(long damage)
    {
        if (damage <= strongest * MathF.Pow(2, (since - Time.Now) / HalfLife)) return false;
        (strongest, since) = (damage, Time.Now);
        return true;
    }
}
