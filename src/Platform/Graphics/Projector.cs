using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;

namespace Platform.Graphics;

/// <summary>
/// Throws a picture on the solid things before it, by drawing them once more with its material. The shader gets
/// "_Projector", which leads from the world to the clip space of the projector.
/// </summary>
public sealed class Projector : Component
{
    static readonly List<Projector> all = [];
    static readonly int matrix = ShaderProperty.Id("_Projector");

    static Projector() => FrameLoop.Resetting += all.Clear;

    public float Near { get; set; } = .1f;
    public float Far { get; set; } = 100;
    public float FieldOfView { get; set; } = 60;
    public bool Orthographic { get; set; }
    public float OrthographicSize { get; set; } = 10;
    public float Aspect { get; set; } = 1;
    public Material? Material { get; set; }
    /// <summary>Things of these layers take no picture; one bit for each.</summary>
    public int IgnoreLayers { get; set; }

    public Matrix4x4 WorldToClip => Matrix4x4.CreateTranslation(-Transform.Position) *
        Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Transform.Rotation)) * Projections.Make(Orthographic, OrthographicSize, FieldOfView, Aspect, Near, Far);

    protected internal override void OnEnable() => all.Add(this);
    protected internal override void OnDisable() => all.Remove(this);

    internal static void DrawAll(Painter painter, Camera camera, ReadOnlySpan<DrawEntry> solid)
    {
        if (camera.OnlyPass is not null || camera.Replacement.Exists()) return;
        foreach (var p in all)
        {
            if (!p.Material.Exists() || (camera.CullingMask >> p.Object.Layer & 1) == 0) continue;
            var toClip = p.WorldToClip;
            var reach = new Frustum(toClip);
            painter.Globals.Set(matrix, toClip);
            foreach (ref readonly var entry in solid)
            {
                if (entry.What is not Renderer r || (p.IgnoreLayers >> r.Object.Layer & 1) != 0 || !reach.Touches(r.Bounds)) continue;
                foreach (var pass in p.Material.Shader.Passes) entry.What.Draw(painter, entry.Part, p.Material, pass);
            }
        }
    }
}
