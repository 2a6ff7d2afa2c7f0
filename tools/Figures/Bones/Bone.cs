namespace Figures.Bones;

/// <summary>At rest no bone is turned, so its place says everything.</summary>
/// <param name="Parent">Its number; -1 for the root.</param>
record Bone(string Name, int Parent, Vector3 Place);
