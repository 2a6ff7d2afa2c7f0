using System.Numerics;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>One entry in a canvas's drawing order: a graphic, or the opening or closing of a mask by its shape.</summary>
struct DrawItem
{
    public Graphic Graphic;
    public uint Version;
    /// <summary>Of all canvas groups around it.</summary>
    public float Alpha;
    /// <summary>The innermost rectangle that cuts it, or -1.</summary>
    public int Clip;
    public Stencil Stencil;
    /// <summary>Masks by shape around it.</summary>
    public byte Level;
    /// <summary>The innermost of them.</summary>
    public SoftMask? Soft;
    public bool TakesHits;
    /// <summary>The innermost around it.</summary>
    public CanvasShift? Shift;
    /// <summary>Box around the rectangle, in the canvas's space.</summary>
    public Vector2 Low, High;
}
