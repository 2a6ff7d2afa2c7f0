namespace Platform.Graphics;

/// <summary>A run of indices drawn with one material.</summary>
public readonly record struct SubMesh(int First, int Count);
