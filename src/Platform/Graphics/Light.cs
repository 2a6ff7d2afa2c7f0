using Platform.Core;
using Platform.Maths;

namespace Platform.Graphics;

public enum LightKind : byte { Directional, Point }

/// <summary>The sun, or a lamp at the place of its object.</summary>
public sealed class Light : Component
{
    public LightKind Kind { get; set; }
    public Color Color { get; set; } = Color.White;
    public float Intensity { get; set; } = 1;
    /// <summary>Of a point light: where it ends.</summary>
    public float Range { get; set; } = 10;

    protected internal override void OnEnable() => Lights.Add(this);
    protected internal override void OnDisable() => Lights.Remove(this);
}
