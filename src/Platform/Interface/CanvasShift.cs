using System.Numerics;
using Platform.Core;

namespace Platform.Interface;

/// <summary>Draws an object with everything below it elsewhere and in another size than it has. Only the eye is told: places, sizes and pointers stay.</summary>
public sealed class CanvasShift : Component
{
    /// <summary>In the object's own units.</summary>
    public Vector2 Offset { get; set => Set(ref field, value); }
    /// <summary>Around the object's own place.</summary>
    public float Scale { get; set => Set(ref field, value); } = 1;

    protected internal override void OnEnable() => Canvases.MarkAround(Transform);
    protected internal override void OnDisable() => Canvases.MarkAround(Transform);

    /// <summary>What stands below it, as it is drawn.</summary>
    internal Matrix4x4 Shift(in Matrix4x4 toWorld) =>
        toWorld * Transform.WorldToLocal * (Matrix4x4.CreateScale(Scale, Scale, 1) with { M41 = Offset.X, M42 = Offset.Y }) * Transform.LocalToWorld;

    void Set<T>(ref T field, T value) where T : struct
    {
        if (field.Equals(value)) return;
        field = value;
        if (Object is not null && IsRunning) Canvases.MarkAround(Transform);
    }
}
