/*
 * Offers the tweens of a Transform as extension methods, each handing a getter, a setter or both
 * to one of the general tween classes. The Transform is the target, so the tween ends with it.
 * Making a tween also enters it in TweenList, so no call is needed to start it. The start value is
 * read only when the delay is over, not here.
 */
using System;
using System.Numerics;
using Platform.Core;

namespace Platform.Tweens;

/// <summary>Lengths in seconds; everything local.</summary>
public static class TransformTweens
{
    /// <summary>
    /// Neither mixer clamps the share, which OutBack needs to overshoot: from 2 to 10, a share of
    /// 1.1 gives 10.8.
    /// </summary>
    static readonly Func<Vector3, Vector3, float, Vector3> mixVector = Vector3.Lerp;
    internal static readonly Func<float, float, float, float> MixNumber = static (a, b, t) => a + (b - a) * t;

    public static ValueTween<Vector3> ScaleTo(this Transform t, Vector3 to, float length) => new(t, () => t.LocalScale, v => t.LocalScale = v, to, length, mixVector);
    public static ValueTween<Vector3> ScaleTo(this Transform t, float to, float length) => ScaleTo(t, new Vector3(to), length);
    public static ValueTween<float> ScaleYTo(this Transform t, float to, float length) =>
        new(t, () => t.LocalScale.Y, v => t.LocalScale = t.LocalScale with { Y = v }, to, length, MixNumber);

    public static ValueTween<Vector3> MoveTo(this Transform t, Vector3 to, float length) => new(t, () => t.LocalPosition, v => t.LocalPosition = v, to, length, mixVector);
    /// <summary>
    /// Reads the position anew and changes one axis, so it can run beside MoveYTo, whereas MoveTo
    /// writes all three.
    /// </summary>
    public static ValueTween<float> MoveXTo(this Transform t, float to, float length) =>
        new(t, () => t.LocalPosition.X, v => t.LocalPosition = t.LocalPosition with { X = v }, to, length, MixNumber);
    public static ValueTween<float> MoveYTo(this Transform t, float to, float length) =>
        new(t, () => t.LocalPosition.Y, v => t.LocalPosition = t.LocalPosition with { Y = v }, to, length, MixNumber);

    /// <summary>
    /// Starts at the first point wherever the object stands. The points are copied, so the caller
    /// may reuse its buffer.
    /// </summary>
    public static PathTween MoveAlong(this Transform t, ReadOnlySpan<Vector3> points, float length, int resolution = 10) =>
        new(t, v => t.LocalPosition = v, points, length, resolution);

    /// <summary>
    /// Swings around the position held when the shake begins and writes all axes, overriding other
    /// moves meanwhile.
    /// </summary>
    public static Shake ShakePosition(this Transform t, float length, Vector3 strength, int vibrations = 10, float randomness = 90, bool fades = true) =>
        new(t, () => t.LocalPosition, v => t.LocalPosition = v, length, strength, vibrations, randomness, fades);
    public static Shake ShakeRotation(this Transform t, float length, Vector3 strength, int vibrations = 10, float randomness = 90, bool fades = true) =>
        new(t, () => t.LocalEulerAngles, v => t.LocalEulerAngles = v, length, strength, vibrations, randomness, fades);

    /// <summary>Any number from one value to another.</summary>
    public static ValueTween<float> Number(EngineObject? target, float from, float to, float length, Action<float> set) => new(target, () => from, set, to, length, MixNumber);
}
