namespace Engine;

/// <summary>Of all hits of a moment the strongest is loud, so that the eye knows where to look.</summary>
static class Loudness
{
    // Seconds until a hit half as strong is heard again.
    const float HalfLife = 0.7f;

    static readonly List<BaseEffect> splashes = [];
    static ActorShaderManager? glowing;
    static float strongest, since;

    static Loudness() => Statics.Reset(typeof(Loudness));

    /// <summary>Whoever leads hushes the one before.</summary>
    public static bool Leads(long damage)
    {
        if (damage <= strongest * MathF.Pow(2, (since - Time.Now) / HalfLife)) return false;
        (strongest, since) = (damage, Time.Now);
        foreach (var splash in splashes) SetLoud(splash, false);
        splashes.Clear();
        if (glowing != null) glowing.SoftenHitGlow();
        glowing = null;
        return true;
    }

    /// <summary>What a hit shows, before it starts.</summary>
    public static void Take(BaseEffect splash, bool isLoud)
    {
        SetLoud(splash, isLoud);
        if (isLoud) splashes.Add(splash);
    }

    /// <summary>What the leading hit shows.</summary>
    public static void Keep(ActorShaderManager glow) => glowing = glow;

    static void SetLoud(BaseEffect splash, bool isLoud) => splash.Prefab.OrNull()?.Object.Get<Splash>().OrNull()?.SetLoud(isLoud);
}
