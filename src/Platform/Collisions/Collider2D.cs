using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;

namespace Platform.Collisions;

/// <summary>A flat shape seen along the world's z axis.</summary>
public abstract class Collider2D : Component
{
    Vector2[] outline = [];

    /// <summary>Tells the scripts of both objects when another collider enters it.</summary>
    public bool IsTrigger { get; set; }
    public Vector2 Offset { get; set; }

    internal HashSet<Collider2D> Inside { get; } = [];

    /// <summary>Corners in the object's own space, without the offset.</summary>
    private protected abstract ReadOnlySpan<Vector2> Corners { get; }

    public bool Contains(Vector2 worldPoint) => Outlines.Contains(Outline(), worldPoint);
    public bool Overlaps(Collider2D other) => Outlines.Overlap(Outline(), other.Outline());

    protected internal override void OnEnable() => Triggers.Add(this);
    protected internal override void OnDisable() => Triggers.Remove(this);

    ReadOnlySpan<Vector2> Outline()
    {
        var corners = Corners;
        if (outline.Length != corners.Length) outline = new Vector2[corners.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            var p = Transform.ToWorld(new(corners[i] + Offset, 0));
            outline[i] = new(p.X, p.Y);
        }
        return outline;
    }
}
