namespace Platform.Sound;

/// <summary>A sound by name and how it is played.</summary>
public sealed record Cue(string Name, string File, string Category = "", float Volume = 1, bool Loops = false);
