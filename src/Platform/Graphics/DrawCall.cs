namespace Platform.Graphics;

/// <summary>What the device without a window remembers of a call.</summary>
public readonly record struct DrawCall(int Target, int Program, int Texture, int Mesh, int First, int Count, RenderState State, PixelRect? Clip);
