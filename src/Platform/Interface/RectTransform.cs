using System;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>
/// A place in the interface: a rectangle held by its parent's. The anchors are shares of the parent; where they lie apart
/// the size follows the parent's. The local position is where the pivot lies, and the local origin.
/// </summary>
public sealed class RectTransform : Transform
{
    Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f), sizeDelta = new(100), anchoredPosition, size = new(100);
    OwnShape? own;

    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }
    /// <summary>As a share of its own size.</summary>
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }
    /// <summary>The size, less what the anchors span.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Set(ref sizeDelta, value); }
    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Set(ref anchoredPosition, value); }

    /// <summary>In its own space, so that the pivot is at zero.</summary>
    public Rect Rect => new(-pivot * size, size);

    /// <summary>Setting it leaves the anchors alone.</summary>
    [NotStored] public Vector2 Size { get => size; set => SizeDelta = value - (anchorMax - anchorMin) * ParentSize; }

    bool IsCentred => anchorMin == anchorMax && anchorMax == pivot && pivot == new Vector2(0.5f);
    Vector2 ParentSize => Parent is RectTransform p ? p.size : Vector2.Zero;
    Vector2 AnchorPoint => Parent is RectTransform p ? p.Rect.Min + p.size * (anchorMin + (anchorMax - anchorMin) * pivot) : Vector2.Zero;

    /// <summary>Fills the parent but for these margins.</summary>
    public void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        (anchorMin, anchorMax) = (Vector2.Zero, Vector2.One);
        sizeDelta = new Vector2(-left - right, -bottom - top);
        anchoredPosition = new Vector2(left, bottom) + sizeDelta * pivot;
        Refresh(false);
    }

    /// <summary>A fixed size, hung by one point of the parent and the same point of its own.</summary>
    public void Place(Vector2 anchor, Vector2 position, Vector2 fixedSize)
    {
        var turned = pivot != anchor;
        anchorMin = anchorMax = pivot = anchor;
        (anchoredPosition, sizeDelta) = (position, fixedSize);
        Refresh(turned);
    }

    /// <param name="corners">Receives bottom left, top left, top right, bottom right.</param>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        var r = Rect;
        corners[0] = ToWorld(new Vector3(r.Min, 0));
        corners[1] = ToWorld(new Vector3(r.X, r.Max.Y, 0));
        corners[2] = ToWorld(new Vector3(r.Max, 0));
        corners[3] = ToWorld(new Vector3(r.Max.X, r.Y, 0));
    }

    /// <summary>The box around another rectangle, in the space of this one.</summary>
    public Rect BoundsOf(RectTransform other)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        other.GetWorldCorners(corners);
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        var toLocal = WorldToLocal;
        foreach (var corner in corners)
        {
            var p = Vector3.Transform(corner, toLocal);
            low = Vector2.Min(low, new Vector2(p.X, p.Y));
            high = Vector2.Max(high, new Vector2(p.X, p.Y));
        }
        return new Rect(low, high - low);
    }

    /// <param name="screen">Pixels from the bottom left.</param>
    /// <param name="camera">Of the canvas; none for one that lies directly on the screen.</param>
    /// <returns>False when the camera looks along the rectangle's plane, or away from it.</returns>
    public bool ScreenToLocal(Vector2 screen, Camera? camera, out Vector2 local)
    {
        local = default;
        var (origin, direction) = ScreenPoints.Ray(screen, camera);
        var normal = Forward;
        var slope = Vector3.Dot(direction, normal);
        if (Math.Abs(slope) < 1e-6f) return false;
        var way = Vector3.Dot(Position - origin, normal) / slope;
        if (way < 0) return false;
        var hit = ToLocal(origin + direction * way);
        local = new Vector2(hit.X, hit.Y);
        return true;
    }

    public bool Contains(Vector2 screen, Camera? camera) => ScreenToLocal(screen, camera, out var local) && Rect.Contains(local);

    protected override void OnLocalPositionSet() => anchoredPosition = new Vector2(LocalPosition.X, LocalPosition.Y) - AnchorPoint;

    /// <summary>Takes the size of the screen for as long as its canvas is the uppermost one.</summary>
    internal void Fill(Vector2 screen, bool isPlaced)
    {
        own ??= new(anchorMin, anchorMax, pivot, sizeDelta, anchoredPosition, LocalScale, LocalRotation);
        own.Filled = screen;
        own.IsPlaced |= isPlaced;
        if (sizeDelta == screen && IsCentred) return;
        anchorMin = anchorMax = pivot = new Vector2(0.5f);
        sizeDelta = screen;
        Refresh(true);
    }

    protected internal override void OnChildrenChanged()
    {
        if (!Object.ActiveInHierarchy) return;
        Canvases.MarkSorting();
        Canvas.Above(this)?.MarkOrder();
        CanvasUpdates.MarkLayout(this);
    }

    private protected override void MarkMoved()
    {
        base.MarkMoved();
        if (Parent is null) return;
        var shape = own;
        if (shape is not null) TakeOwnShape(shape);
        Refresh(shape is not null);
    }

    /// <summary>Another canvas came to lie above, perhaps by way of a parent.</summary>
    internal void EndFilling()
    {
        if (own is not { } shape) return;
        TakeOwnShape(shape);
        Refresh(true);
    }

    private protected override void MarkReordered() => Canvases.MarkSorting();

    // What someone has set since then stays.
    void TakeOwnShape(OwnShape shape)
    {
        own = null;
        if (!IsCentred || sizeDelta != shape.Filled) return;
        (anchorMin, anchorMax, pivot, sizeDelta) = (shape.AnchorMin, shape.AnchorMax, shape.Pivot, shape.SizeDelta);
        if (shape.IsPlaced) (anchoredPosition, LocalScale, LocalRotation) = (shape.Position, shape.Scale, shape.Turn);
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Refresh(System.Runtime.CompilerServices.Unsafe.AreSame(ref field, ref pivot));
    }

    // Sizes and places are always up to date: whoever reads them after a change finds the new ones.
    void Refresh(bool pivotChanged)
    {
        var old = size;
        size = sizeDelta + (anchorMax - anchorMin) * ParentSize;
        PlaceLocal(new Vector3(AnchorPoint + anchoredPosition, LocalPosition.Z));
        if (size == old && !pivotChanged) return;
        for (var i = 0; i < ChildCount; i++)
            if (Child(i) is RectTransform child) child.Refresh(false);
        if (!Object.ActiveInHierarchy) return;
        for (var i = 0; i < Object.Components.Count; i++) Object.Components[i].Guard(static c => c.OnRectChanged());
    }

    /// <summary>What the rectangle was before it filled the screen.</summary>
    sealed record OwnShape(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 SizeDelta, Vector2 Position, Vector3 Scale, Quaternion Turn)
    {
        public Vector2 Filled;
        public bool IsPlaced;
    }
}
