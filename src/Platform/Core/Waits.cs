namespace Platform.Core;

/// <summary>Yielded by a routine: resume after so many scaled seconds. Holds no state, so many routines may share one.</summary>
public sealed class Seconds(float length)
{
    public float Length { get; } = length;
}

/// <summary>Yielded by a routine: resume after the cameras have drawn.</summary>
public sealed class EndOfFrame
{
    public static readonly EndOfFrame Wait = new();
}
