/*
 * Drives a vertical pager through drags, jumps and glides and checks where its content comes to
 * rest. The constructor builds the view inactive, and each test calls Open to wake it, attach the
 * callbacks and let the layout settle. Settings such as wrapAround can therefore be made before
 * Open. Cell i rests at Y = 100 * i, and as 1000 units of content stand in a view of 600, the
 * furthest resting place is 400, that of cell 4.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Interface;
using Platform.Tests.Interface;

namespace Controls.Tests;

/// <summary>Ten cells of 100 units in a view of 600.</summary>
public sealed class SnapTests
{
    readonly Stage stage = new();
    readonly ScrollSnapY pages;
    readonly RectTransform content;
    /// <summary>
    /// Cells reported by onRelease, the newest last.
    /// </summary>
    readonly List<int> released = [];
    int completed;

    public SnapTests()
    {
        var view = stage.Add<Image>(0, 0, 200, 600).Object;
        view.SetActive(false);
        content = (RectTransform)stage.Add<GridLayout>(0, 0, 200, 1000, view).Transform;
        content.Pivot = content.AnchorMin = content.AnchorMax = new Vector2(0, 1);
        content.Object.Get<GridLayout>()!.Columns = 1;
        for (var i = 0; i < 10; i++) stage.Add<LayoutElement>(0, 0, 200, 100, content.Object, $"{i}");
        var scroll = view.Add<ScrollRectDrag>();
        (scroll.content, scroll.inertia, scroll.movementType) = (content, false, ScrollRectDrag.MovementType.Unrestricted);
        view.Add<CanvasGroup>();
        pages = view.Add<ScrollSnapY>();
    }

    /// <summary>
    /// The content is let go 30 units past cell 2, which is 0.3 of a cell. That exceeds a trigger
    /// of 0.25 and leads on to cell 3, but stays below 5 and falls back to cell 2.
    /// </summary>
    [Theory, InlineData(5, 2), InlineData(0.25f, 3)]
    public void A_slow_drag_comes_to_rest_at_the_same_cell_or_the_next_one(float trigger, int cell)
    {
        Open();
        pages.triggerPercent = trigger;
        pages.MoveToIndex(2);
        content.AnchoredPosition = new Vector2(0, 230);
        pages.OnEndDrag(Drag(0, 30));
        Assert.Equal(cell, released[^1]);
        // Touches are shut off while the pages glide and must come back once they rest.
        Assert.False(stage.Root.GetInChildren<CanvasGroup>()!.BlocksRaycasts);
        stage.Step(3);
        Assert.NotEqual(cell * 100, Y);
        // However long the last frame takes.
        FrameLoop.Step(0.5f);
        // The long frame has to land exactly on the cell. A count of 1 also shows that the earlier
        // MoveToIndex did not report a completed glide.
        Assert.Equal((cell * 100, 1), (Y, completed));
        Assert.True(stage.Root.GetInChildren<CanvasGroup>()!.BlocksRaycasts);
    }

    [Fact]
    public void A_fast_drag_turns_the_page_the_way_the_finger_went()
    {
        Open();
        pages.MoveToIndex(2);
        FrameLoop.Step(0.016f);
        // The second drag starts at cell 3, where the first one ended, so going the other way
        // leads back to 2.
        foreach (var (way, cell) in ((float, int)[])[(30, 3), (-30, 2)])
        {
            var drag = Drag(0, way);
            pages.OnDrag(drag);
            pages.OnEndDrag(drag);
            stage.Step(20);
            Assert.Equal(cell * 100, Y);
        }
    }

    [Fact]
    public void The_last_cell_is_reached_by_a_jump_only()
    {
        Open();
        pages.MoveToIndex(3);
        pages.SnapToIndex(4);
        stage.Step(20);
        Assert.Equal((300, 3), (Y, pages.CurrentIndex));
        // SetIndex changes the index only; the content stays at 300.
        pages.SetIndex(4);
        Assert.Equal((300, 4), (Y, pages.CurrentIndex));
        pages.MoveToIndex(4);
        Assert.Equal(400, Y);
        // Cell 5 would need Y = 500, beyond the limit of 400, so nothing moves.
        pages.MoveToIndex(5);
        Assert.Equal((400, 4), (Y, released[^1]));
    }

    [Theory, InlineData(1), InlineData(3)]
    public void Endless_pages_go_on_past_the_first_one_also_when_asked_for_several_at_once(int times)
    {
        pages.wrapAround = true;
        Open();
        for (var i = 0; i < times; i++) pages.SnapToPrev();
        stage.Step(20);
        Assert.Equal((0, 10 - times), (Y, pages.CurrentIndex));
        // The cells themselves are moved round: after three steps back from 0, cell 7 is the first
        // child and the content rests at 0 again.
        Assert.Equal($"{10 - times}", content.Child(0).Name);
        pages.SnapToNext();
        stage.Step(20);
        Assert.Equal((11 - times) % 10, pages.CurrentIndex);
    }

    [Fact]
    public void Elements_that_come_or_go_above_leave_the_others_in_view()
    {
        Open();
        pages.MoveToIndex(2);
        pages.UnshiftLayoutElement(stage.Add<LayoutElement>(0, 0, 200, 100));
        // The new cell on top pushes the rest down by 100, so Y grows from 200 to 300 to keep the
        // same cells in view.
        Assert.Equal((300, 1100), (Y, content.Size.Y));
        pages.ShiftLayoutElement();
        // Taking a cell off the bottom leaves Y alone; only the one taken from the top brings it
        // back to 200.
        pages.PopLayoutElement();
        stage.Step();
        Assert.Equal((200, 9), (Y, pages.LayoutElementCount()));
        Assert.Equal("0", content.Child(0).Name);
    }

    float Y => content.AnchoredPosition.Y;

    void Open()
    {
        pages.Object.SetActive(true);
        pages.onRelease.Add(released.Add);
        pages.onLerpComplete.Add(() => completed++);
        stage.Step(2);
    }

    static PointerEvent Drag(float from, float to) => new() { PressPosition = new Vector2(0, from), Position = new Vector2(0, to), Delta = new Vector2(0, to - from) };
}
