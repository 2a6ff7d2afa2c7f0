using Figures.Bones;

namespace Figures.Clips;

/// <summary>A clip with all that followed: one stance for each picture, the last one included.</summary>
record Take(string Name, float Length, bool Loop, IReadOnlyList<Stance> Frames);
