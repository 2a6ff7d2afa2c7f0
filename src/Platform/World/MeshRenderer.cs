using System;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.World;

/// <summary>A mesh at the place of its object: one material for each part, the last one for all that are left.</summary>
public class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set; }
    public override Bounds Bounds => Mesh.Exists() ? Bounds.FromTo(Mesh.Minimum, Mesh.Maximum).Transform(Transform.LocalToWorld) : new(Transform.Position, default);

    private protected override void Collect(Camera camera, DrawList list)
    {
        if (Mesh == null || SharedMaterials.Length == 0) return;
        var bounds = Bounds;
        if (!camera.Sees(bounds, Object.Layer)) return;
        MarkSeen();
        // More materials than parts: the further ones go over the whole mesh again.
        var parts = Math.Max(Mesh!.Parts.Length, SharedMaterials.Length);
        for (var i = 0; i < parts; i++)
        {
            if (SharedMaterials[Math.Min(i, SharedMaterials.Length - 1)] is { IsDestroyed: false } m) list.Add(this, i, m, SortingOrder, bounds.Center);
        }
    }

    private protected override void Draw(Painter painter, int part, Material material, ShaderPass pass) =>
        painter.Draw(Mesh!, Part(part), pass, pass.State, material, Block, Transform.LocalToWorld, []);

    private protected SubMesh Part(int part) => part < Mesh!.Parts.Length ? Mesh.Parts[part] : new(0, Mesh.Count);
}
