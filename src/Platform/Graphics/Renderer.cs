using System;
using Platform.Core;
using Platform.Maths;

namespace Platform.Graphics;

/// <summary>Shows something with materials while it runs.</summary>
public abstract class Renderer : Component, IDrawn
{
    Material?[] materials = [];
    PropertyBlock? block;
    bool ownsMaterials;
    int seen = int.MinValue;

    /// <summary>What many renderers draw with; a change shows on all of them.</summary>
    public Material?[] SharedMaterials
    {
        get => materials;
        set
        {
            DropOwn();
            materials = value;
        }
    }

    /// <summary>Copies of this renderer's own, made at the first access.</summary>
    [NotStored]
    public Material?[] Materials
    {
        get
        {
            if (ownsMaterials) return materials;
            materials = Array.ConvertAll(materials, static m => m.Exists() ? new Material(m) : null);
            ownsMaterials = true;
            return materials;
        }
        set => SharedMaterials = value;
    }

    [NotStored] public Material? SharedMaterial { get => materials.Length > 0 ? materials[0] : null; set => SharedMaterials = [value]; }
    [NotStored] public Material? Material { get => Materials.Length > 0 ? materials[0] : null; set => SharedMaterials = [value]; }

    /// <summary>Among clear things, and among everything an interface camera shows: higher is drawn later.</summary>
    public int SortingOrder { get; set; }
    /// <summary>In the world.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Copies the values that stand over those of the materials into the block.</summary>
    public void GetBlock(PropertyBlock to)
    {
        if (block is null) to.Clear();
        else block.CopyTo(to);
    }

    public void SetBlock(PropertyBlock? from)
    {
        if (from is null || from.IsEmpty) block?.Clear();
        else from.CopyTo(block ??= new());
    }

    /// <summary>Something else is drawn in its place. It still counts as seen.</summary>
    [NotStored] public bool IsReplaced { get; set; }

    /// <summary>A camera had it in view in this frame or the last.</summary>
    public bool WasSeen => seen >= Time.FrameCount - 1;

    void IDrawn.Collect(Camera camera, DrawList list)
    {
        if (!IsReplaced) Collect(camera, list);
        else if (camera.Sees(Bounds, Object.Layer)) MarkSeen();
    }

    void IDrawn.Draw(Painter painter, int part, Material? material, ShaderPass? pass) => Draw(painter, part, material!, pass!);

    private protected PropertyBlock? Block => block;
    private protected void MarkSeen() => seen = Time.FrameCount;

    private protected abstract void Collect(Camera camera, DrawList list);
    private protected abstract void Draw(Painter painter, int part, Material material, ShaderPass pass);

    protected internal override void OnEnable()
    {
        MarkSeen();
        Drawn.Add(this);
    }

    protected internal override void OnDisable() => Drawn.Remove(this);
    protected internal override void OnDestroy() => DropOwn();

    void DropOwn()
    {
        if (ownsMaterials)
        {
            foreach (var m in materials) Objects.DestroyNow(m);
        }
        ownsMaterials = false;
    }
}
