namespace Platform.Particles;

/// <summary>So many particles at once, this many seconds after the start of each round.</summary>
public readonly record struct Burst(float Time, int Count);
