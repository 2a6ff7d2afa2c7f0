/*
 * Checks the two recycling lists, UIScroller for single rows and UIMultiScroller for grids, which
 * keep items for the visible window and use them again while scrolling. The helpers List and Grid
 * set up a scroller over a shared content and an inactive template row, and Scroll moves the
 * content and calls OnValueChange by hand, as no scroll view is attached. Results are read from
 * the index components under the content. Removed items may last until the frame ends, so tests
 * call stage.Step before counting them.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;
using Platform.Tests.Interface;

namespace Controls.Tests;

public sealed class ListTests
{
    readonly Stage stage = new();
    readonly RectTransform content;
    readonly SceneObject row = SceneObject.Create<RectTransform>("Row");
    readonly List<int> filled = [];

    public ListTests()
    {
        content = (RectTransform)stage.Add<Image>(0, 0, 500, 600).Transform;
        // With the pivot at the top left, the anchored Y is the distance scrolled down from the
        // first row.
        content.Pivot = new Vector2(0, 1);
        content.AnchoredPosition = default;
        row.SetActive(false);
    }

    [Fact]
    public void A_list_makes_only_the_items_of_its_window_and_uses_them_again()
    {
        var list = List(100);
        // A row takes 100 units and a gap of 5, and no gap follows the last: 10495 for 100 rows.
        Assert.Equal(105 * 100 - 5, content.SizeDelta.Y);
        Assert.Equal(Enumerable.Range(0, 20), Shown);
        var made = content.ChildCount;
        // The first row of the window is the offset divided by 105, rounded down: 1049 still gives
        // 9, and 1050 gives 10. The child count stays the same, so rows are reused rather than
        // made.
        Scroll(list, 1049);
        Assert.Equal(Enumerable.Range(9, 20), Shown);
        Scroll(list, 1050);
        Assert.Equal(Enumerable.Range(10, 20), Shown);
        Assert.Equal(made, content.ChildCount);
        Assert.Equal(new Vector3(0, -105 * 12, 0), Item("Scroll12").Transform.LocalPosition);
        // At rest nothing is filled anew.
        filled.Clear();
        list.OnValueChange(default);
        Assert.Empty(filled);
    }

    [Fact]
    public void Entries_come_and_go_and_the_others_move_up_or_down_with_their_new_names()
    {
        var list = List(4);
        var third = Item("Scroll02");
        // The new entry pushes the third row from place 2 to 3, and the content grows to 5 * 105 -
        // 5 = 520. Deleting entry 0 brings the row back to place 2.
        list.AddItem(1);
        Assert.Equal("Scroll03", third.Name);
        Assert.Equal((5, 520), (list.DataCount, content.SizeDelta.Y));
        list.DelItem(0);
        stage.Step();
        Assert.Equal(("Scroll02", 4), (third.Name, list.DataCount));
        Assert.Equal(Enumerable.Range(0, 4), Shown);
        // An index equal to the count is allowed here and appends.
        list.AddItem(4);
        Assert.Equal(5, list.DataCount);
    }

    [Fact]
    public void Whoever_goes_through_the_rows_finds_them_in_order_and_none_that_has_scrolled_out()
    {
        var list = List(100);
        // Covers short and long jumps in both directions. At row 85 just 15 entries are left, so 5
        // of the 20 items must be inactive.
        foreach (var y in (int[])[105 * 40, 105 * 43, 105 * 30, 105 * 85, 105 * 70])
        {
            Scroll(list, y);
            Assert.Equal(Enumerable.Range(y / 105, Math.Min(20, 100 - y / 105)), Rows);
        }
        // One entry goes in within the window and one far above it. The window must stay complete,
        // and the rows must still be sorted among their siblings, since Rows does not sort them
        // itself.
        list.AddItem(75);
        list.AddItem(3);
        Assert.Equal(Enumerable.Range(70, 20), Rows.Where(static i => i is >= 70 and < 90));
        Assert.Equal(Rows.Order(), Rows);
    }

    [Fact]
    public void Whoever_goes_through_the_cells_of_a_grid_finds_them_in_order_and_none_that_has_scrolled_out()
    {
        var grid = Grid(200);
        foreach (var line in (int[])[20, 22, 15, 37, 30])
        {
            Scroll(grid, 105 * line);
            Assert.Equal(Enumerable.Range(5 * line, Math.Min(30, 200 - 5 * line)), Places);
        }
        grid.AddItem(3);
        Assert.Equal([3, .. Enumerable.Range(150, 31)], Places);
        // Refreshing numbers the 32 cells from 0 again, wherever the content is scrolled.
        grid.RefreshItemList();
        Assert.Equal(Enumerable.Range(0, 32), Places);
    }

    [Fact]
    public void Whoever_fills_a_row_may_have_the_rows_fitted_again()
    {
        var list = List(100);
        Scroll(list, 105 * 10);
        // Filling a row now calls back into OnValueChange while the scroller is still fitting. The
        // nested call must neither drop a row nor fill one twice.
        foreach (var item in content.Object.AllInChildren<UIScrollIndex>(true)) item.onFocusOn = _ => list.OnValueChange(default);
        Scroll(list, 0);
        Assert.Equal(Enumerable.Range(0, 20), Rows);
    }

    [Fact]
    public void An_entry_taken_out_of_a_long_list_leaves_the_window_full_wherever_it_lay()
    {
        var list = List(100);
        Scroll(list, 105 * 40);
        // The three entries lie inside, above and below the window. Scrolling one row on and back
        // afterwards shows whether the window still fills up. The filters leave out rows kept
        // beyond its edges.
        foreach (var index in (int[])[45, 3, 90])
        {
            list.DelItem(index);
            stage.Step();
            Scroll(list, 105 * 41);
            Assert.Equal(Enumerable.Range(41, 20), Shown.Where(static i => i > 40));
            Scroll(list, 105 * 40);
            Assert.Equal(Enumerable.Range(40, 20), Shown.Where(static i => i is >= 40 and < 60));
        }
        Assert.Equal(97, list.DataCount);
    }

    /// <summary>
    /// With four entries, adding accepts 0 to 4 and deleting 0 to 3. Anything else is logged once
    /// and changes nothing.
    /// </summary>
    [Theory]
    [InlineData(true, -1, "添加错误:-1"), InlineData(true, 5, "添加错误:5")]
    [InlineData(false, -1, "删除错误:-1"), InlineData(false, 4, "删除错误:4")]
    public void Places_outside_the_list_are_refused(bool adds, int index, string told)
    {
        var list = List(4);
        List<string> lines = [];
        var before = EngineLog.Sink;
        EngineLog.Sink = (_, text) => lines.Add(text);
        if (adds) list.AddItem(index);
        else list.DelItem(index);
        // The sink is shared by the whole process, so it is put back before the asserts, where a
        // failure would leave the test early.
        EngineLog.Sink = before;
        Assert.Equal([told], lines);
        Assert.Equal(4, list.DataCount);
        Assert.Equal(Enumerable.Range(0, 4), Shown);
    }

    [Fact]
    public void A_list_that_shrank_keeps_no_row_of_a_lost_entry()
    {
        var list = List(100);
        Scroll(list, 105 * 80);
        // From row 80 on, 85 entries fill five rows and 100 fill twenty again, so rows set aside
        // by the shrinking must come back.
        list.DataCount = 85;
        list.OnValueChange(default);
        Assert.Equal(Enumerable.Range(80, 5), Active);
        list.DataCount = 100;
        list.OnValueChange(default);
        Assert.Equal(Enumerable.Range(80, 20), Active);
        // Behind the end there is nothing that a new entry could move.
        list.DataCount = 3;
        list.OnValueChange(default);
        list.AddItem(0);
        Assert.Equal([0], Active);
    }

    [Fact]
    public void A_row_without_a_place_is_reported_once_and_not_made()
    {
        List<string> lines = [];
        var before = EngineLog.Sink;
        EngineLog.Sink = (_, text) => lines.Add(text);
        // Built without the helper List, so the template has no UIScrollIndex. The window would
        // call for many rows, yet one line is logged and none is made.
        var list = stage.Root.Add<UIScroller>();
        (list._content, list.itemPrefab, list._movement, list.DataCount) = (content, row, UIScroller.Arrangement.Vertical, 50);
        list.OnValueChange(default);
        EngineLog.Sink = before;
        Assert.Single(lines);
        Assert.Equal(0, content.ChildCount);
    }

    [Fact]
    public void A_grid_keeps_whole_lines_and_lays_cells_by_their_middle()
    {
        var grid = Grid(100);
        var refits = 0;
        grid.onInitFinish = () => refits++;
        Assert.Equal(Enumerable.Range(0, 30), Cells);
        Assert.Equal(new Vector3(1265, -160, 0), grid.GetPosition(7));
        var made = content.ChildCount;
        Scroll(grid, 210);
        Assert.Equal(Enumerable.Range(10, 30), Cells);
        Scroll(grid, 211);
        Assert.Equal((1, made), (refits, content.ChildCount));
        // Eleven cells need three lines: 3 * 105 + 10 = 325.
        grid.DataCount = 11;
        Assert.Equal(325, content.SizeDelta.Y);
        // The one at the end itself is spared.
        Scroll(grid, 212);
        stage.Step();
        Assert.Equal([10, 11], Cells);
    }

    [Fact]
    public void A_grid_without_columns_has_one()
    {
        var grid = Grid(100);
        // A line length of 0 counts as 1, so nine cells make nine lines.
        grid.maxPerLine = 0;
        grid.DataCount = 9;
        Scroll(grid, 210);
        Assert.Equal((9 * 105 + 10, -2 * 105 - 55), (content.SizeDelta.Y, grid.GetPosition(2).Y));
    }

    [Fact]
    public void A_grid_that_shrank_uses_no_item_again_that_ends_with_the_frame()
    {
        var grid = Grid(100);
        Scroll(grid, 105 * 10);
        // Fewer cells than items: some wait.
        Scroll(grid, 105 * 16);
        grid.DataCount = 40;
        Scroll(grid, 105 * 2);
        stage.Step();
        Assert.Equal(Enumerable.Range(10, 30), Cells);
    }

    [Fact]
    public void A_grid_leaves_a_gap_where_an_entry_went_until_it_is_told_to_close_it()
    {
        var grid = Grid(8);
        grid.DelItem(3);
        stage.Step();
        Assert.Equal(7, grid.DataCount);
        // The numbers left are not closed up: 2 is missing until RefreshItemList runs.
        Assert.Equal([0, 1, 3, 4, 5, 6, 7], Cells);
        grid.RefreshItemList();
        Assert.Equal(Enumerable.Range(0, 7), Cells);
        grid.DataC = 0;
        // Indexes outside the grid still lower the count by one, and it stops at 0: six of the
        // nine calls below use up the rest.
        grid.DelItem(-1);
        Assert.Equal(6, grid.DataCount);
        for (var i = 0; i < 9; i++) grid.DelItem(100);
        Assert.Equal(0, grid.DataCount);
    }

    /// <summary>
    /// Shown includes inactive rows and sorts by index. Rows and Places take active items in
    /// sibling order, which lets a test check that order. The template is not a child of the
    /// content and is never counted.
    /// </summary>
    IEnumerable<int> Shown => content.Object.AllInChildren<UIScrollIndex>(true).Select(static item => item.Index).Order();
    IEnumerable<int> Rows => content.Object.AllInChildren<UIScrollIndex>().Select(static item => item.Index);
    IEnumerable<int> Places => content.Object.AllInChildren<UIMultiScrollIndex>().Select(static item => item.Index);
    IEnumerable<int> Active => content.Object.AllInChildren<UIScrollIndex>().Select(static item => item.Index).Order();
    int[] Cells => [.. content.Object.AllInChildren<UIMultiScrollIndex>(true).Select(static item => item.Index).Order()];
    SceneObject Item(string name) => content.Find(name)!.Object;

    UIScroller List(int count)
    {
        row.Add<UIScrollIndex>().onFocusOn = filled.Add;
        var list = stage.Root.Add<UIScroller>();
        (list._content, list.itemPrefab, list._movement, list.DataCount) = (content, row, UIScroller.Arrangement.Vertical, count);
        list.OnValueChange(default);
        // The rows made by the first fitting get the callback directly. Rows made later are not
        // covered by this loop.
        foreach (var item in content.Object.AllInChildren<UIScrollIndex>(true)) item.onFocusOn = filled.Add;
        return list;
    }

    UIMultiScroller Grid(int count)
    {
        // Unlike in List, the template gets no index component here. The tuple assigns from left
        // to right, so DataCount is set once the content is known, which it resizes.
        var grid = stage.Root.Add<UIMultiScroller>();
        (grid._content, grid.itemPrefab, grid._movement, grid.DataCount) = (content, row, UIMultiScroller.Arrangement.Vertical, count);
        grid.OnValueChange(default);
        return grid;
    }

    void Scroll(UIScroller list, float y)
    {
        content.AnchoredPosition = new Vector2(0, y);
        list.OnValueChange(default);
    }

    void Scroll(UIMultiScroller grid, float y)
    {
        content.AnchoredPosition = new Vector2(0, y);
        grid.OnValueChange(default);
    }
}
