/*
 * Sets the choices for a texture's pixel format, filtering and edge wrapping.
 */
namespace Platform.Graphics;

public enum PixelFormat : byte { Rgba32, Grey8, RgbaHalf }
public enum TextureFilter : byte { Point, Bilinear, Trilinear }
public enum TextureWrap : byte { Clamp, Repeat, Mirror }
