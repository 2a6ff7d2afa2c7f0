/*
 * Blends two numbers or two angles along a chosen curve. Every public blend ends in Go, which asks
 * Difference for the signed way, EaseCurves.At for the share covered, and adds that part of the
 * way to the start. The caller picks the curve by an EasingTypes value or by the method named
 * after it. There is no state, so a caller passes both ends and the time anew for each step.
 */
namespace SimpleEasing;

/// <summary>Curves from one value to another over a time from 0 to 1; as angles, in degrees and by the shorter way.</summary>
public static class EasingFunctions
{
    /// <summary>
    /// Plain numbers, with no wrapping at 360. KeyFrameTween eases positions and angles alike
    /// through this one.
    /// </summary>
    public static float EasingLerp(EasingTypes type, float from, float to, float t) => Go(type, from, to, t, false);

    // The straight one counts numbers even here.
    public static float EasingAngleLerp(EasingTypes type, float from, float to, float t) => Go(type, from, to, t, type != EasingTypes.Linear);

    /// <summary>The signed way from a to b.</summary>
    public static float Difference(float a, float b, bool isAngle)
    {
        // Unwrapped, 350 to 10 is -340.
        var way = b - a;
        if (!isAngle) return way;
        // Takes off whole turns. Floor rounds down, so negative ways land from 0 up to 360 as
        // well: -340 becomes 20. Cutting off the fraction instead would leave -340 as it is.
        way -= MathF.Floor(way / 360) * 360;
        // More than half a turn is shorter the other way: 270 becomes -90. Exactly 180 stays
        // positive, so 0 to 180 and 180 to 0 both turn upwards.
        return way > 180 ? way - 360 : way;
    }

    /// <summary>
    /// Ignores isAngle, in keeping with EasingAngleLerp: 350 to 10 runs down through 180 at half
    /// time.
    /// </summary>
    public static float Linear(float from, float to, float t, bool isAngle) => Go(EasingTypes.Linear, from, to, t, false);
    /// <summary>
    /// From here on isAngle is passed through and decides between the plain and the shorter way.
    /// </summary>
    public static float SineIn(float from, float to, float t, bool isAngle) => Go(EasingTypes.SineIn, from, to, t, isAngle);
    public static float SineOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.SineOut, from, to, t, isAngle);
    public static float SineInOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.SineInOut, from, to, t, isAngle);
    /// <summary>
    /// With angles from 350 to 10, half time gives 350 + 20 * 0.25 = 355.
    /// </summary>
    public static float QuadIn(float from, float to, float t, bool isAngle) => Go(EasingTypes.QuadIn, from, to, t, isAngle);
    public static float QuadOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.QuadOut, from, to, t, isAngle);
    public static float QuadInOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.QuadInOut, from, to, t, isAngle);
    public static float CubicIn(float from, float to, float t, bool isAngle) => Go(EasingTypes.CubicIn, from, to, t, isAngle);
    public static float CubicOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.CubicOut, from, to, t, isAngle);
    public static float CubicInOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.CubicInOut, from, to, t, isAngle);
    public static float QuartIn(float from, float to, float t, bool isAngle) => Go(EasingTypes.QuartIn, from, to, t, isAngle);
    public static float QuartOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.QuartOut, from, to, t, isAngle);
    public static float QuartInOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.QuartInOut, from, to, t, isAngle);
    public static float QuintIn(float from, float to, float t, bool isAngle) => Go(EasingTypes.QuintIn, from, to, t, isAngle);
    public static float QuintOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.QuintOut, from, to, t, isAngle);
    public static float QuintInOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.QuintInOut, from, to, t, isAngle);
    /// <summary>
    /// Hardly moves at first: from 0 to 100 it has reached only 3.125 at half time.
    /// </summary>
    public static float ExpoIn(float from, float to, float t, bool isAngle) => Go(EasingTypes.ExpoIn, from, to, t, isAngle);
    public static float ExpoOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.ExpoOut, from, to, t, isAngle);
    public static float ExpoInOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.ExpoInOut, from, to, t, isAngle);
    public static float CircIn(float from, float to, float t, bool isAngle) => Go(EasingTypes.CircIn, from, to, t, isAngle);
    public static float CircOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.CircOut, from, to, t, isAngle);
    public static float CircInOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.CircInOut, from, to, t, isAngle);
    /// <summary>
    /// The back curves leave the range between the two values: from 0 to 100 this one dips to about
    /// -10, and BackOut rises to about 110 before it settles.
    /// </summary>
    public static float BackIn(float from, float to, float t, bool isAngle) => Go(EasingTypes.BackIn, from, to, t, isAngle);
    public static float BackOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.BackOut, from, to, t, isAngle);
    public static float BackInOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.BackInOut, from, to, t, isAngle);
    /// <summary>
    /// Swings around the start with growing strength: from 0 to 100 it stands at -25 when t is 0.8.
    /// ElasticOut mirrors this and stands at 125 when t is 0.2.
    /// </summary>
    public static float ElasticIn(float from, float to, float t, bool isAngle) => Go(EasingTypes.ElasticIn, from, to, t, isAngle);
    public static float ElasticOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.ElasticOut, from, to, t, isAngle);
    public static float ElasticInOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.ElasticInOut, from, to, t, isAngle);
    /// <summary>
    /// Stays between the two values, unlike the back and elastic curves.
    /// </summary>
    public static float BounceIn(float from, float to, float t, bool isAngle) => Go(EasingTypes.BounceIn, from, to, t, isAngle);
    public static float BounceOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.BounceOut, from, to, t, isAngle);
    public static float BounceInOut(float from, float to, float t, bool isAngle) => Go(EasingTypes.BounceInOut, from, to, t, isAngle);

    /// <summary>
    /// The clamp holds the ends for times outside 0 to 1, which tweens may pass. An angle isn't
    /// wrapped afterwards: 350 to 10 ends at 370.
    /// </summary>
    static float Go(EasingTypes type, float from, float to, float t, bool isAngle) =>
        from + Difference(from, to, isAngle) * EaseCurves.At(type, Math.Clamp(t, 0, 1));
}
