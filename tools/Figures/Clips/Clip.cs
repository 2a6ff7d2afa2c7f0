namespace Figures.Clips;

/// <summary>A movement as postures over time, before any cloth or hair follows it.</summary>
/// <param name="Rate">Pictures a second that it needs; slow ones need fewer.</param>
record Clip<T>(string Name, float Length, Func<float, T> At, bool Loop = false, int Rate = 30);
