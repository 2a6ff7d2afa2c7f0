namespace SimpleEasing;

/// <summary>Curves from one value to another over a time from 0 to 1; as angles, in degrees and by the shorter way.</summary>
[Unbuilt]
public static class EasingFunctions
{
    public static float EasingLerp(EasingTypes type, float from, float to, float t) => default;
    public static float EasingAngleLerp(EasingTypes type, float from, float to, float t) => default;

    /// <summary>The signed way from a to b.</summary>
    public static float Difference(float a, float b, bool isAngle) => default;

    public static float Linear(float from, float to, float t, bool isAngle) => default;
    public static float SineIn(float from, float to, float t, bool isAngle) => default;
    public static float SineOut(float from, float to, float t, bool isAngle) => default;
    public static float SineInOut(float from, float to, float t, bool isAngle) => default;
    public static float QuadIn(float from, float to, float t, bool isAngle) => default;
    public static float QuadOut(float from, float to, float t, bool isAngle) => default;
    public static float QuadInOut(float from, float to, float t, bool isAngle) => default;
    public static float CubicIn(float from, float to, float t, bool isAngle) => default;
    public static float CubicOut(float from, float to, float t, bool isAngle) => default;
    public static float CubicInOut(float from, float to, float t, bool isAngle) => default;
    public static float QuartIn(float from, float to, float t, bool isAngle) => default;
    public static float QuartOut(float from, float to, float t, bool isAngle) => default;
    public static float QuartInOut(float from, float to, float t, bool isAngle) => default;
    public static float QuintIn(float from, float to, float t, bool isAngle) => default;
    public static float QuintOut(float from, float to, float t, bool isAngle) => default;
    public static float QuintInOut(float from, float to, float t, bool isAngle) => default;
    public static float ExpoIn(float from, float to, float t, bool isAngle) => default;
    public static float ExpoOut(float from, float to, float t, bool isAngle) => default;
    public static float ExpoInOut(float from, float to, float t, bool isAngle) => default;
    public static float CircIn(float from, float to, float t, bool isAngle) => default;
    public static float CircOut(float from, float to, float t, bool isAngle) => default;
    public static float CircInOut(float from, float to, float t, bool isAngle) => default;
    public static float BackIn(float from, float to, float t, bool isAngle) => default;
    public static float BackOut(float from, float to, float t, bool isAngle) => default;
    public static float BackInOut(float from, float to, float t, bool isAngle) => default;
    public static float ElasticIn(float from, float to, float t, bool isAngle) => default;
    public static float ElasticOut(float from, float to, float t, bool isAngle) => default;
    public static float ElasticInOut(float from, float to, float t, bool isAngle) => default;
    public static float BounceIn(float from, float to, float t, bool isAngle) => default;
    public static float BounceOut(float from, float to, float t, bool isAngle) => default;
    public static float BounceInOut(float from, float to, float t, bool isAngle) => default;
}
