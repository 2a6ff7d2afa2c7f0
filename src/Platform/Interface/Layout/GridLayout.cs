/*
 * Measures and places children in equal cells, using the list that LayoutGroup collects. Widths
 * must be settled before heights are measured, because the number of fitting columns, and so of
 * rows, depends on the width.
 */
using System;
using System.Numerics;

namespace Platform.Interface;

/// <summary>Children in cells of one size, row by row from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 CellSize { get; set => Set(ref field, value); } = new(100);
    public Vector2 Spacing { get; set => Set(ref field, value); }
    /// <summary>Number of columns; 0 takes as many as fit.</summary>
    public int Columns { get; set => Set(ref field, value); }

    private protected override LayoutValues Measure(bool vertical)
    {
        var count = Children.Count;
        if (vertical)
        {
            // Rounds up: 7 children in 3 columns need 3 rows.
            var height = Length((count + FittingColumns - 1) / FittingColumns, true);
            return new LayoutValues(height, height, 0);
        }
        // Without a fixed number it prefers a roughly square block, 3 columns for 7 children, but
        // can do with one.
        var preferred = Columns > 0 ? Columns : (int)MathF.Ceiling(MathF.Sqrt(count));
        return new LayoutValues(Length(Columns > 0 ? Columns : 1, false), Length(preferred, false), 0);
    }

    private protected override void Arrange(bool vertical)
    {
        int columns = FittingColumns, rows = (Children.Count + columns - 1) / columns;
        var used = vertical ? rows : Math.Min(columns, Children.Count);
        // StartOf adds the padding itself, so only the cells and gaps are passed.
        var start = StartOf(vertical, Length(used, vertical) - PaddingOf(vertical));
        float cell = vertical ? CellSize.Y : CellSize.X, step = cell + (vertical ? Spacing.Y : Spacing.X);
        for (var i = 0; i < Children.Count; i++) Put(Children[i], vertical, start + step * (vertical ? i / columns : i % columns), cell);
    }

    /// <summary>
    /// Each cell but the last brings a gap, so one gap is added to the width: (320 + 10) / (100 +
    /// 10) gives 3. The 0.001 absorbs rounding.
    /// </summary>
    int FittingColumns => Columns > 0 ? Columns
        : Math.Max(1, (int)((InnerSize(false) + Spacing.X + 0.001f) / Math.Max(0.001f, CellSize.X + Spacing.X)));

    /// <summary>
    /// No cells give the padding alone, not a negative gap.
    /// </summary>
    float Length(int cells, bool vertical) =>
        PaddingOf(vertical) + Math.Max(0, cells * (vertical ? CellSize.Y + Spacing.Y : CellSize.X + Spacing.X) - (vertical ? Spacing.Y : Spacing.X));
}
