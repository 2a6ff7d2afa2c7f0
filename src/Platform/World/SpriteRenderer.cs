/*
 * Draws one sprite as a flat quad whose mesh is kept from frame to frame. Collect passes over what
 * the camera can't see, rebuilds the mesh when sprite, colour or flip differ from the ones it was
 * built with, and adds one entry to the draw list. Draw then paints that mesh and relies on an
 * earlier Collect, which leaves both mesh and shown set.
 */
using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.World;

/// <summary>A sprite in the world, without a canvas.</summary>
public sealed class SpriteRenderer : Renderer
{
    static readonly int texture = ShaderProperty.Id("_MainTex");

    readonly PropertyBlock values = new();
    Mesh? mesh;
    Sprite? shown;
    Color tint;
    bool turned;

    public Sprite? Sprite { get; set; }
    public Color Color { get; set; } = Color.White;
    public bool FlipX { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (!Sprite.Exists()) return new(Transform.Position, default);
            // The pivot lies at the local origin. 100 by 50 pixels at 100 per unit with pivot (0,
            // 0) give size (1, .5) and centre (.5, .25).
            Vector2 size = Sprite.Size / Sprite.PixelsPerUnit, center = (new Vector2(.5f) - Sprite.Pivot) * size;
            return new Bounds(new(center, 0), new(size / 2, 0)).Transform(Transform.LocalToWorld);
        }
    }

    protected internal override void OnCreate()
    {
        if (SharedMaterials.Length == 0) SharedMaterial = new Material(Shader.Find("Effect")!);
    }

    protected internal override void OnDestroy()
    {
        base.OnDestroy();
        Objects.DestroyNow(mesh);
    }

    private protected override void Collect(Camera camera, DrawList list)
    {
        if (!Sprite.Exists() || SharedMaterial is not { IsDestroyed: false } material || !camera.Sees(Bounds, Object.Layer)) return;
        MarkSeen();
        if (!ReferenceEquals(shown, Sprite) || tint != Color || turned != FlipX) Build(Sprite);
        list.Add(this, 0, material, SortingOrder, Transform.Position);
    }

    private protected override void Draw(Painter painter, int part, Material material, ShaderPass pass)
    {
        GetBlock(values);
        values.Set(texture, shown!.Texture);
        painter.Draw(mesh!, pass, material, values, Transform.LocalToWorld);
    }

    void Build(Sprite sprite)
    {
        (shown, tint, turned) = (sprite, Color, FlipX);
        Vector2 size = sprite.Size / Sprite.PixelsPerUnit, low = -sprite.Pivot * size, high = low + size;
        var uv = sprite.Uv;
        // Only the texture's sides swap. The corners stay, so Bounds can ignore the flip.
        if (FlipX) (uv.X, uv.Z) = (uv.Z, uv.X);
        if (mesh is null)
        {
            mesh = new("Sprite", dynamic: true);
            // The corners come as lower left, upper left, upper right, lower right. Both triangles
            // share the diagonal from 0 to 2, and a rebuild moves corners only.
            mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        }
        mesh.SetQuads([
            new(new(low, 0), new(uv.X, uv.Y), tint), new(new(low.X, high.Y, 0), new(uv.X, uv.W), tint),
            new(new(high, 0), new(uv.Z, uv.W), tint), new(new(high.X, low.Y, 0), new(uv.Z, uv.Y), tint)]);
    }
}
