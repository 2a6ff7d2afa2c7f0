/*
 * Turns a share of time into a share of the way; each curve leads from 0 to 1, and only OutBack
 * goes beyond.
 */
using System;

namespace Platform.Tweens;

/// <summary>
/// The first value is what a tween uses until Eased is called.
/// </summary>
public enum Ease { OutQuad, Linear, InQuad, OutCubic, OutSine, OutBack }

static class Eases
{
    // How far OutBack overshoots: about a tenth of the way.
    const float Back = 1.70158f;

    public static float Apply(Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.InQuad => t * t,
        Ease.OutCubic => 1 + MathF.Pow(t - 1, 3),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.OutBack => 1 + (Back + 1) * MathF.Pow(t - 1, 3) + Back * (t - 1) * (t - 1),
        _ => t * (2 - t),
    };
}
