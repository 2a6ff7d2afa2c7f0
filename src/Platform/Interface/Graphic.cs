using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.Interface;

/// <summary>
/// Something that a canvas draws. A derived class fills the mesh in OnPopulateMesh; that runs only after one of the Set...Dirty calls,
/// after the rectangle changed its size and after enabling.
/// </summary>
public abstract class Graphic : Script
{
    internal readonly MeshBuilder Mesh = new();
    internal bool NeedsMesh = true;

    public Color Color { get; set => SetLook(ref field, value); } = Color.White;
    /// <summary>None draws with the plain interface material.</summary>
    public Material? Material
    {
        get => field.OrNull();
        set
        {
            if (ReferenceEquals(field, value)) return;
            field = value;
            SetMaterialDirty();
        }
    }

    /// <summary>Pointers stop here, also when nothing of it can be seen.</summary>
    public bool TakesHits { get; set; } = true;
    /// <summary>Off: masks above do not cut it.</summary>
    public bool Maskable
    {
        get;
        set
        {
            field = value;
            SetOrderDirty();
        }
    } = true;

    /// <summary>Laid over the colour by a control: greyed out, pressed.</summary>
    [NotStored] public Color Tint { get; set => SetLook(ref field, value); } = Color.White;

    public virtual Texture? MainTexture => null;
    public RectTransform RectTransform => (RectTransform)Transform;
    public Canvas? Canvas => Canvas.Above(Transform);
    internal virtual bool SnapsToPixels => false;

    /// <summary>What its points bear.</summary>
    protected Color32 VertexColor => Color * Tint;

    public void SetAllDirty()
    {
        SetLayoutDirty();
        SetMaterialDirty();
        SetVerticesDirty();
    }

    public virtual void SetVerticesDirty() => NeedsMesh = true;
    public virtual void SetMaterialDirty() => NeedsMesh = true;
    public virtual void SetLayoutDirty()
    {
        if (Object is not null && IsRunning && !CanvasUpdates.IsRebuilding) CanvasUpdates.MarkLayout(RectTransform);
    }

    /// <summary>The plain one is a quad over the whole rectangle.</summary>
    protected virtual void OnPopulateMesh(MeshBuilder mesh)
    {
        var r = RectTransform.Rect;
        mesh.AddQuad(r.Min, r.Max, new Vector4(0, 0, 1, 1), VertexColor);
    }

    protected internal override void OnCreate() => Object.GetOrAdd<RectTransform>();

    protected internal override void OnEnable()
    {
        SetAllDirty();
        SetOrderDirty();
    }

    protected internal override void OnDisable()
    {
        SetOrderDirty();
        if (Transform is RectTransform rect && !CanvasUpdates.IsRebuilding) CanvasUpdates.MarkLayout(rect);
    }

    protected internal override void OnParentChanged()
    {
        if (IsRunning) SetAllDirty();
    }

    protected internal override void OnRectChanged()
    {
        // Also where nothing is drawn: pointers follow the rectangle.
        NeedsMesh = true;
        SetVerticesDirty();
        SetLayoutDirty();
    }

    /// <summary>Whether a pointer hits it, by its rectangle, by its own filter and by those of everything above it.</summary>
    public bool IsHit(Vector2 screen, Camera? camera)
    {
        if (!RectTransform.Contains(screen, camera)) return false;
        bool groups = true, masks = Maskable;
        for (var t = Transform; t is not null; t = t.Parent)
        {
            var components = t.Object.Components;
            var isApart = false;
            for (var i = 0; i < components.Count; i++)
            {
                var component = components[i];
                if (!component.IsRunning) continue;
                if (component is Canvas { OverrideSorting: true }) isApart = true;
                if (component is CanvasGroup group && groups)
                {
                    if (!group.BlocksRaycasts) return false;
                    groups = !group.IgnoresParentGroups;
                }
                else if (component is IHitFilter filter && (masks || component is not (Interface.Mask or RectMask)) && !filter.IsRaycastLocationValid(screen, camera)) return false;
            }
            // What is drawn apart isn't cut by the masks above it.
            masks &= !isApart;
        }
        return true;
    }

    internal void BuildMesh()
    {
        NeedsMesh = false;
        Mesh.Clear();
        OnPopulateMesh(Mesh);
        var components = Object.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is IMeshModifier modifier && components[i].IsRunning) modifier.ModifyMesh(Mesh);
    }

    private protected void SetLook<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        SetVerticesDirty();
    }

    void SetOrderDirty()
    {
        if (Object is not null) Canvas?.MarkOrder();
    }
}
