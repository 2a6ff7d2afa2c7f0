using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Text;

namespace Platform.Interface;

/// <summary>Arranges its active children, except those whose layout element says to ignore them.</summary>
public abstract class LayoutGroup : Component, ILayoutElement, ILayoutController
{
    // Along x and y.
    LayoutValues horizontal, vertical;

    /// <summary>Room at the edges: left, bottom, right, top.</summary>
    public Vector4 Padding { get; set => Set(ref field, value); }
    /// <summary>Where the children lie when there is room to spare.</summary>
    public TextAlign ChildAlignment { get; set => Set(ref field, value); }

    public float MinWidth => horizontal.Min;
    public float PreferredWidth => horizontal.Preferred;
    public float FlexibleWidth => horizontal.Flexible;
    public float MinHeight => vertical.Min;
    public float PreferredHeight => vertical.Preferred;
    public float FlexibleHeight => vertical.Flexible;
    public int LayoutPriority => 0;

    protected RectTransform Rect => (RectTransform)Transform;
    private protected List<RectTransform> Children { get; } = [];

    public void CalculateLayoutInputHorizontal()
    {
        Children.Clear();
        for (var i = 0; i < Transform.ChildCount; i++)
            if (Transform.Child(i) is RectTransform child && child.Object.ActiveSelf && child.Object.Get<LayoutElement>() is not { Ignore: true, IsRunning: true })
                Children.Add(child);
        horizontal = Measure(false);
    }

    public void CalculateLayoutInputVertical() => vertical = Measure(true);
    public void SetLayoutHorizontal() => Arrange(false);
    public void SetLayoutVertical() => Arrange(true);

    private protected abstract LayoutValues Measure(bool vertical);
    private protected abstract void Arrange(bool vertical);

    protected internal override void OnEnable() => SetDirty();
    protected internal override void OnDisable() => SetDirty();
    protected internal override void OnRectChanged() => SetDirty();

    private protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        SetDirty();
    }

    // Along the axis, in the group's own direction: rightwards or downwards.
    private protected float InnerSize(bool vertical) => vertical ? Rect.Size.Y - Padding.Y - Padding.W : Rect.Size.X - Padding.X - Padding.Z;
    private protected float PaddingOf(bool vertical) => vertical ? Padding.Y + Padding.W : Padding.X + Padding.Z;
    private protected float StartOf(bool vertical, float used)
    {
        var share = (vertical ? (int)ChildAlignment / 3 : (int)ChildAlignment % 3) / 2f;
        return (vertical ? Padding.W : Padding.X) + (InnerSize(vertical) - used) * share;
    }

    /// <param name="position">Of the child's left or upper edge, from the group's.</param>
    private protected static void Put(RectTransform child, bool vertical, float position, float? size)
    {
        // Hung by the upper left corner, so that both axes count from where reading begins.
        if (child.AnchorMin != Vector2.UnitY || child.AnchorMax != Vector2.UnitY)
        {
            var keep = child.Size;
            child.AnchorMin = child.AnchorMax = Vector2.UnitY;
            child.SizeDelta = keep;
        }
        Vector2 d = child.SizeDelta, p = child.AnchoredPosition;
        if (size is { } length) child.SizeDelta = d = vertical ? d with { Y = length } : d with { X = length };
        child.AnchoredPosition = vertical
            ? p with { Y = -position - d.Y * (1 - child.Pivot.Y) }
            : p with { X = position + d.X * child.Pivot.X };
    }

    void SetDirty()
    {
        if (!CanvasUpdates.IsRebuilding && Object.Transform is RectTransform rect) CanvasUpdates.MarkLayout(rect);
    }
}
