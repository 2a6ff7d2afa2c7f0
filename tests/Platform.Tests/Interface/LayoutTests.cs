/*
 * Checks where rows, columns and grids put their children, and in which order elements are
 * rebuilt. Each layout test adds a group to a Stage, fills it through Child, steps a frame so that
 * the layout runs, and compares the resulting rectangles. Changes to a group or a child show only
 * after another step. The last test registers recording elements with CanvasUpdates by hand and
 * compares the calls they receive.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Interface;
using Platform.Text;

namespace Platform.Tests.Interface;

public sealed class LayoutTests
{
    readonly Stage stage = new();

    /// <summary>
    /// One preferred size serves as both width and height; an element left at the default of -1
    /// does not stretch.
    /// </summary>
    LayoutElement Child(LayoutGroup group, float preferred, float flexible = -1)
    {
        var element = stage.Add<LayoutElement>(0, 0, 10, 10, group.Object);
        (element.PreferredWidth, element.PreferredHeight, element.FlexibleWidth) = (preferred, preferred, flexible);
        return element;
    }

    // From the group's upper left corner, downwards.
    static (float X, float Y, float Width, float Height) Box(Component c)
    {
        // Heights are turned over, as rectangles count upwards and the tests downwards. Adding 0.5
        // before the cast rounds to the nearest whole number, which holds for values that are not
        // negative.
        var rect = (RectTransform)c.Transform;
        Rect parent = ((RectTransform)rect.Parent!).Rect, own = ((RectTransform)rect.Parent!).BoundsOf(rect);
        return ((int)(own.X - parent.X + 0.5f), (int)(parent.Max.Y - own.Max.Y + 0.5f), (int)(own.Width + 0.5f), (int)(own.Height + 0.5f));
    }

    [Fact]
    public void A_row_gives_what_is_left_to_those_that_stretch()
    {
        var row = stage.Add<RowLayout>(0, 0, 300, 50);
        (row.Padding, row.Spacing, row.ControlsWidth, row.ControlsHeight) = (new Vector4(10, 5, 10, 5), 10, true, true);
        LayoutElement a = Child(row, 40), b = Child(row, 20, 1), c = Child(row, 40);
        stage.Step();
        // Of 300 units, padding takes 20 and the two gaps 20, and the preferred widths 40 + 20 +
        // 40 take 100. The 160 left over go to b, which becomes 180 wide, so c begins at 60 + 180
        // + 10 = 250.
        Assert.Equal((10, 5, 40, 40), Box(a));
        Assert.Equal((60, 5, 180, 20), Box(b));
        Assert.Equal((250, 5, 40, 40), Box(c));
        b.Ignore = true;
        row.ChildAlignment = TextAlign.MiddleRight;
        stage.Step();
        // Without b, the other two and their gap are 90 wide and end at 300 - 10 = 290, so a
        // begins at 200; with c switched off as well it begins at 290 - 40 = 250.
        Assert.Equal((200, 5, 40, 40), Box(a));
        c.Object.SetActive(false);
        stage.Step();
        Assert.Equal((250, 5, 40, 40), Box(a));
    }

    [Fact]
    public void A_fitted_column_grows_with_the_text_in_it()
    {
        var column = stage.Add<ColumnLayout>(0, 0, 100, 10);
        (column.ControlsWidth, column.ControlsHeight, column.ExpandsWidth) = (true, true, true);
        column.Object.Add<ContentFitter>().Vertical = Fit.Preferred;
        var text = stage.Add<Label>(0, 0, 10, 10, column.Object);
        (text.FontSize, text.Text) = (20, "墨墨墨");
        Child(column, 30);
        stage.Step();
        // Measured, not assumed, since the height of a line depends on the font; it can be read
        // only once the text has been laid out.
        var one = text.Lines.LineHeight;
        Assert.Equal(one + 30, ((RectTransform)column.Transform).Size.Y, 2);
        // Six characters no longer fit into the width of 100 and wrap into a second line.
        text.Text = "墨墨墨墨墨墨";
        stage.Step();
        Assert.Equal(one * 2 + 30, ((RectTransform)column.Transform).Size.Y, 2);
        Assert.Equal(100, text.RectTransform.Size.X, 2);
    }

    [Fact]
    public void A_grid_fills_row_by_row()
    {
        var grid = stage.Add<GridLayout>(0, 0, 250, 300);
        (grid.CellSize, grid.Spacing) = (new Vector2(100, 50), new Vector2(10, 20));
        List<LayoutElement> cells = [.. Enumerable.Range(0, 3).Select(_ => Child(grid, 5))];
        stage.Step();
        // Two cells and their gap take 210 of 250, and a third would need 320, so it starts a new
        // row at 50 + 20 = 70. The cell size overrides the preferred 5.
        Assert.Equal([(0, 0, 100, 50), (110, 0, 100, 50), (0, 70, 100, 50)], cells.Select(c => Box(c)));
    }

    sealed class Watcher : Component, ICanvasElement
    {
        /// <summary>
        /// Static, so that both elements write into one list and their order shows; it outlives a
        /// test and has to be cleared first.
        /// </summary>
        public static readonly List<string> Seen = [];
        public void Rebuild(CanvasPhase phase) => Seen.Add($"{Name} {phase}");
        public void LayoutComplete() => Seen.Add($"{Name} complete");
        public void GraphicUpdateComplete() => Seen.Add($"{Name} drawn");
    }

    [Fact]
    public void All_elements_go_through_a_phase_before_the_next_parents_first()
    {
        Watcher.Seen.Clear();
        Watcher parent = stage.Add<Watcher>(0, 0, 1, 1, name: "p"), child = stage.Add<Watcher>(0, 0, 1, 1, parent.Object, "c");
        // The child is registered first and twice, yet the parent must come first and each call
        // must come once. The second frame shows that a registration does not carry over into
        // later ones.
        CanvasUpdates.Register(child);
        CanvasUpdates.Register(parent);
        CanvasUpdates.Register(child);
        stage.Step(2);
        Assert.Equal(["p BeforeLayout", "c BeforeLayout", "p Layout", "c Layout", "p AfterLayout", "c AfterLayout",
            "p complete", "c complete", "p drawn", "c drawn"], Watcher.Seen);
    }
}
