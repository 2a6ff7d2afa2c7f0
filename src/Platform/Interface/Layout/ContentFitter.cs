/*
 * Sets its own rectangle's size from what the layout elements on the same object ask for, one axis
 * at a time. LayoutPass calls it after calculating that axis and before the object's other
 * controllers, which then arrange within the new size.
 */
using Platform.Core;

namespace Platform.Interface;

public enum Fit { Free, Smallest, Preferred }

/// <summary>Makes its rectangle as large as what is in it.</summary>
public sealed class ContentFitter : Component, ILayoutSelfController
{
    public Fit Horizontal { get; set => Set(ref field, value); }
    public Fit Vertical { get; set => Set(ref field, value); }

    public void SetLayoutHorizontal() => Apply(Horizontal, false);
    public void SetLayoutVertical() => Apply(Vertical, true);

    protected internal override void OnEnable() => SetDirty();
    protected internal override void OnRectChanged() => SetDirty();

    void Apply(Fit fit, bool vertical)
    {
        if (fit == Fit.Free) return;
        var rect = (RectTransform)Transform;
        var v = LayoutValues.Of(rect, vertical);
        // With a minimum of 40 and a preferred size of 25, Preferred still gives 40, because
        // LayoutValues.Of raises it.
        var size = fit == Fit.Smallest ? v.Min : v.Preferred;
        rect.Size = vertical ? rect.Size with { Y = size } : rect.Size with { X = size };
    }

    void Set(ref Fit field, Fit value)
    {
        field = value;
        SetDirty();
    }

    void SetDirty()
    {
        // Resizing during the frame's layout must not queue another pass for itself.
        if (!CanvasUpdates.IsRebuilding && Object?.Transform is RectTransform rect) CanvasUpdates.MarkLayout(rect);
    }
}
