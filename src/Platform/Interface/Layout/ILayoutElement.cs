namespace Platform.Interface;

/// <summary>Says how much room it wants. A value below 0 says nothing.</summary>
public interface ILayoutElement
{
    /// <summary>Before the widths are read; the children have calculated theirs.</summary>
    void CalculateLayoutInputHorizontal() { }
    /// <summary>Before the heights are read; the widths are set by now.</summary>
    void CalculateLayoutInputVertical() { }
    float MinWidth { get; }
    float PreferredWidth { get; }
    float FlexibleWidth { get; }
    float MinHeight { get; }
    float PreferredHeight { get; }
    float FlexibleHeight { get; }
    /// <summary>Of several elements on one object the highest that says something counts.</summary>
    int LayoutPriority { get; }
}
