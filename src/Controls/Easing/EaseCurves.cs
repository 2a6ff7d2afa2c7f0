/*
 * Turns a share of the time into a share of the way, with one formula for each curve.
 * EasingFunctions calls At with the time already clamped and scales the result to its two values.
 * At works out the simple curves in place and leaves the back, elastic and bounce shapes to
 * helpers, which the Out and InOut forms reuse by mirroring or halving. Nothing is stored between
 * calls, so their order doesn't matter.
 */
using static System.MathF;

namespace SimpleEasing;

/// <summary>The share of the way that each curve has covered at a time from 0 to 1. Back and elastic curves leave that range.</summary>
static class EaseCurves
{
    // How far the back curves draw back; both ways they need more of it.
    const float Back = 1.70158f, BackBoth = Back * 1.525f;
    /// <summary>
    /// Radians for each unit of the sine's argument: a full swing takes 0.4, so this is 5 pi.
    /// </summary>
    const float Turn = 2 * PI / 0.4f;

    /// <summary>
    /// Needs t from 0 to 1: outside it the circle curves can take the root of a negative number and
    /// give NaN. Exponential and elastic curves pin their ends, since the bare formula for ExpoIn
    /// would start at 2^-10, about 0.001, and not at 0.
    /// </summary>
    public static float At(EasingTypes type, float t) => type switch
    {
        EasingTypes.Linear => t,
        EasingTypes.SineIn => 1 - Cos(t * PI / 2),
        EasingTypes.SineOut => Sin(t * PI / 2),
        EasingTypes.SineInOut => (1 - Cos(PI * t)) / 2,
        EasingTypes.QuadIn => t * t,
        EasingTypes.QuadOut => t * (2 - t),
        EasingTypes.QuadInOut => t < 0.5f ? 2 * t * t : -((2 * t - 1) * (2 * t - 3) - 1) / 2,
        EasingTypes.CubicIn => t * t * t,
        EasingTypes.CubicOut => Pow(t - 1, 3) + 1,
        EasingTypes.CubicInOut => t < 0.5f ? Pow(2 * t, 3) / 2 : (Pow(2 * t - 2, 3) + 2) / 2,
        EasingTypes.QuartIn => Pow(t, 4),
        EasingTypes.QuartOut => 1 - Pow(t - 1, 4),
        EasingTypes.QuartInOut => t < 0.5f ? Pow(2 * t, 4) / 2 : -(Pow(2 * t - 2, 4) - 2) / 2,
        EasingTypes.QuintIn => Pow(t, 5),
        EasingTypes.QuintOut => Pow(t - 1, 5) + 1,
        EasingTypes.QuintInOut => t < 0.5f ? Pow(2 * t, 5) / 2 : (Pow(2 * t - 2, 5) + 2) / 2,
        EasingTypes.ExpoIn => IsAt(t, 0) ? 0 : Pow(2, 10 * (t - 1)),
        EasingTypes.ExpoOut => IsAt(t, 1) ? 1 : 1 - Pow(2, -10 * t),
        EasingTypes.ExpoInOut => IsAt(t, 0) ? 0 : IsAt(t, 1) ? 1 : t < 0.5f ? Pow(2, 10 * (2 * t - 1)) / 2 : (2 - Pow(2, -10 * (2 * t - 1))) / 2,
        EasingTypes.CircIn => 1 - Sqrt(1 - t * t),
        EasingTypes.CircOut => Sqrt(1 - (t - 1) * (t - 1)),
        EasingTypes.CircInOut => t < 0.5f ? -(Sqrt(1 - 4 * t * t) - 1) / 2 : (Sqrt(1 - (2 * t - 2) * (2 * t - 2)) + 1) / 2,
        EasingTypes.BackIn => DrawBack(t, Back),
        EasingTypes.BackOut => 1 - DrawBack(1 - t, Back),
        EasingTypes.BackInOut => t < 0.5f ? DrawBack(2 * t, BackBoth) / 2 : 1 - DrawBack(2 - 2 * t, BackBoth) / 2,
        EasingTypes.ElasticIn => IsEnd(t) ? Round(t) : -Pow(2, 10 * (t - 1)) * Sin((t - 1.1f) * Turn),
        EasingTypes.ElasticOut => IsEnd(t) ? Round(t) : Pow(2, -10 * t) * Sin((t - 0.1f) * Turn) + 1,
        EasingTypes.ElasticInOut => IsEnd(t) ? Round(t) : ElasticBoth(2 * t - 1),
        EasingTypes.BounceIn => 1 - Bounce(1 - t),
        EasingTypes.BounceOut => Bounce(t),
        EasingTypes.BounceInOut => t < 0.5f ? (1 - Bounce(1 - 2 * t)) / 2 : Bounce(2 * t - 1) / 2 + 0.5f,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "there is no such curve"),
    };

    /// <summary>
    /// Below zero until t reaches by / (by + 1), about 0.63 for Back, and exactly 1 at t = 1.
    /// </summary>
    static float DrawBack(float t, float by) => t * t * ((by + 1) * t - by);

    /// <summary>
    /// Takes w from -1 to 1. The halves meet at w = 0, where the sine is -1 and both give 0.5.
    /// </summary>
    static float ElasticBoth(float w) =>
        w < 0 ? -Pow(2, 10 * w) * Sin((w - 0.1f) * Turn) / 2 : Pow(2, -10 * w) * Sin((w - 0.1f) * Turn) / 2 + 1;

    /// <summary>
    /// Four parabolas that meet at 1, the floor of the bounce. Between the hits the value falls
    /// back to 0.75, 0.9375 and 0.984375; t = 0.5 gives 0.765625.
    /// </summary>
    static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t - 1.5f / 2.75f) * (t - 1.5f / 2.75f) + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t - 2.25f / 2.75f) * (t - 2.25f / 2.75f) + 0.9375f,
        _ => 7.5625f * (t - 2.625f / 2.75f) * (t - 2.625f / 2.75f) + 0.984375f,
    };

    static bool IsEnd(float t) => IsAt(t, 0) || IsAt(t, 1);

    /// <summary>
    /// The tolerance grows with the values: about a millionth around 1, but next to nothing around
    /// 0, so t = 0.000001 doesn't count as the start.
    /// </summary>
    static bool IsAt(float t, float end) => Abs(t - end) < Max(1e-6f * Max(Abs(t), end), 8 * float.Epsilon);
}
