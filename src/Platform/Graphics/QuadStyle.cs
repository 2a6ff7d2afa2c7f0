namespace Platform.Graphics;

/// <summary>What neighbouring pieces must share to be drawn in one call. No material means "UI/Default".</summary>
public readonly record struct QuadStyle(Texture? Texture, Material? Material = null, PixelRect? Clip = null,
    Stencil Stencil = Stencil.Off, byte StencilLevel = 0, Channels Channels = Channels.All);
