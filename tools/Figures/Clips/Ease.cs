namespace Figures.Clips;

/// <summary>How a posture is reached.</summary>
enum Ease
{
    /// <summary>Gathers way and slows down.</summary>
    Soft,
    /// <summary>Ever faster until it hits.</summary>
    Strike,
    /// <summary>Fast at once, then slower and slower.</summary>
    Settle,
    /// <summary>Shoots a little past and comes back.</summary>
    Over,
    Even,
}

static class Eases
{
    public static float Of(this Ease ease, float t) => ease switch
    {
        Ease.Soft => t * t * (3 - 2 * t),
        Ease.Strike => t * t * (.3f + .7f * t),
        Ease.Settle => 1 - (1 - t) * (1 - t) * (1 - t),
        Ease.Over => 1 + 2.4f * (t - 1) * (t - 1) * (t - 1) + 1.4f * (t - 1) * (t - 1),
        _ => t,
    };
}
