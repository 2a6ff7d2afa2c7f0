/*
 * Holds layout wishes that LayoutValues reads beside those of the object's other elements. Sizes
 * start at -1 and so leave the answer to the others, while a priority of 1 beats the 0 of Image
 * and LayoutGroup.
 */
using Platform.Core;

namespace Platform.Interface;

/// <summary>Overrides what the object asks for, or takes it out of the layout. Marks a child that a scroller counts.</summary>
public sealed class LayoutElement : Component, ILayoutElement
{
    /// <summary>
    /// Read by LayoutGroup when it collects its children, and only while this component is running.
    /// </summary>
    public bool Ignore { get; set => Set(ref field, value); }
    public float MinWidth { get; set => Set(ref field, value); } = -1;
    public float PreferredWidth { get; set => Set(ref field, value); } = -1;
    public float FlexibleWidth { get; set => Set(ref field, value); } = -1;
    public float MinHeight { get; set => Set(ref field, value); } = -1;
    public float PreferredHeight { get; set => Set(ref field, value); } = -1;
    public float FlexibleHeight { get; set => Set(ref field, value); } = -1;
    public int LayoutPriority { get; set => Set(ref field, value); } = 1;

    protected internal override void OnEnable() => SetDirty();
    protected internal override void OnDisable() => SetDirty();

    void Set<T>(ref T field, T value) where T : struct
    {
        if (field.Equals(value)) return;
        field = value;
        SetDirty();
    }

    void SetDirty()
    {
        // Not held back during layout: a change made then waits for the next pass.
        if (Object?.Transform is RectTransform rect) CanvasUpdates.MarkLayout(rect);
    }
}
