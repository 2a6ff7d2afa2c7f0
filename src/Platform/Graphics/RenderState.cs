using System;

namespace Platform.Graphics;

/// <summary>Maximum keeps the larger of old and new in each channel.</summary>
public enum Blend : byte { None, Alpha, Premultiplied, Additive, Multiply, Maximum }

/// <summary>Which side is left out. The front of a triangle is where Cross(b - a, c - a) points.</summary>
public enum Cull : byte { Back, Front, None }

[Flags]
public enum Channels : byte { None = 0, Red = 1, Green = 2, Blue = 4, Alpha = 8, Rgb = 7, All = 15 }

/// <summary>
/// Nested masks count up: Enter marks the area of a mask inside the present level, Inside draws only there,
/// Leave takes the marks of the level away again. The level is the number of masks around what is drawn.
/// </summary>
public enum Stencil : byte { Off, Enter, Inside, Leave }

/// <summary>All that a draw call needs beside its shader: nothing is left over from the call before.</summary>
public readonly record struct RenderState
{
    public static readonly RenderState Solid = new() { DepthTest = true, DepthWrite = true };

    public RenderState() { }

    public Blend Blend { get; init; }
    public Cull Cull { get; init; }
    public bool DepthTest { get; init; }
    public bool DepthWrite { get; init; }
    public Channels Channels { get; init; } = Channels.All;
    public Stencil Stencil { get; init; }
    public byte StencilLevel { get; init; }
}
