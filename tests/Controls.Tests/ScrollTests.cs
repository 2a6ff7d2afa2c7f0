/*
 * Checks ScrollRectDrag: dragging, flinging, the wheel, normalized positions and scrollbars. The
 * constructor hangs a content of 400 units in a view of 100, so Y runs from 0 at the top to 300 at
 * the lower end. Input goes through the stage, and the effect is read from Y, the velocity or the
 * bar after some frames. Drag leaves the finger down, so a test that wants the end of a drag must
 * release it.
 */
using System;
using System.Numerics;
using Platform.Core;
using Platform.Interface;
using Platform.Tests.Interface;
using static ScrollRectDrag;

namespace Controls.Tests;

/// <summary>A view of 200 x 100 units with a content four times as high.</summary>
public sealed class ScrollTests
{
    const float Frame = 1 / 60f;

    readonly Stage stage = new();
    readonly ScrollRectDrag view;
    readonly RectTransform content;
    int told;

    public ScrollTests()
    {
        view = stage.Add<Image>(100, 100, 200, 100).Object.Add<ScrollRectDrag>();
        content = (RectTransform)stage.Add<Image>(0, 0, 200, 400, view.Object).Transform;
        (content.AnchorMin, content.AnchorMax, content.Pivot) = (new(0, 1), new(0, 1), new(0, 1));
        content.AnchoredPosition = default;
        (view.content, view.horizontal) = (content, false);
        stage.Step(2);
        // Added after two frames, so notices from the first layout are not counted.
        view.onValueChanged.Add(_ => told++);
    }

    float Y => content.AnchoredPosition.Y;

    [Theory]
    [InlineData(MovementType.Unrestricted, -100)]
    [InlineData(MovementType.Clamped, 0)]
    // Dragged out by a whole view it comes out by a third.
    [InlineData(MovementType.Elastic, -35.48f)]
    public void A_drag_past_the_edge_ends_where_the_kind_of_movement_says(MovementType kind, float expected)
    {
        view.movementType = kind;
        Drag(-100);
        Assert.Equal(expected, Y, 0.1f);
        stage.Release();
        stage.Step(60);
        // Without limits the content may stay outside. In the other two modes it must be back at
        // the edge within 60 frames, with no speed left.
        if (kind == MovementType.Unrestricted) return;
        Assert.Equal(0, Y, 0.01f);
        Assert.Equal(default, view.velocity);
    }

    [Theory, InlineData(60), InlineData(20)]
    public void A_fling_loses_its_speed_by_the_second_at_any_frame_rate_and_a_press_stops_it(int rate)
    {
        view.movementType = MovementType.Unrestricted;
        view.velocity = new Vector2(0, 1000);
        // Both rates cover exactly one second, after which 13.5 % of the speed remains: 135 of
        // 1000.
        for (var i = 0; i < rate; i++) FrameLoop.Step(1f / rate);
        Assert.Equal(135, view.velocity.Y, 0.5f);
        // Where it is at home.
        content.AnchoredPosition = default;
        stage.Press(150, 150);
        Assert.Equal(default, view.velocity);
    }

    [Fact]
    public void A_release_without_inertia_or_in_a_frame_without_time_leaves_the_content_where_it_is()
    {
        view.inertia = false;
        Drag(50);
        stage.Release();
        stage.Step(10);
        Assert.Equal(50, Y, 0.01f);
        view.inertia = true;
        stage.Press(150, 120);
        stage.Move(150, 130);
        stage.Next(static i => i.Mouse = new Vector2(150, 160));
        // The pointer moves 30 units in a frame that takes no time, giving 50 + 30 = 80. Speed
        // worked out as distance over that time would be infinite, and the release would hand it
        // to Y.
        FrameLoop.Step(0);
        Assert.Equal(80, Y, 0.01f);
        stage.Release();
        stage.Step();
        Assert.True(float.IsFinite(Y));
    }

    [Fact]
    public void The_wheel_scrolls_by_its_steps_also_sideways_ones_and_other_buttons_do_not_drag()
    {
        (view.movementType, view.scrollSensitivity) = (MovementType.Clamped, 60);
        stage.Move(150, 150);
        // A step is worth 60 units, and a sideways step scrolls this vertical view as well. Twenty
        // steps back would be 1200 units and are clamped at the top.
        stage.Do(static i => i.Wheel = new Vector2(0, -1));
        Assert.Equal(60, Y);
        stage.Do(static i => i.Wheel = new Vector2(1, 0));
        Assert.Equal(120, Y);
        stage.Do(static i => i.Wheel = new Vector2(0, 20));
        Assert.Equal(0, Y);
        // Button 1 is held while the pointer crosses the view, and the content must not follow.
        stage.Do(static i => i.Set(1, true));
        stage.Move(150, 190);
        stage.Do(static i => i.Set(1, false));
        Assert.Equal(0, Y);
    }

    [Fact]
    public void A_view_that_opens_under_a_finger_takes_over_its_drag()
    {
        view.Object.SetActive(false);
        stage.Press(150, 120);
        view.Object.SetActive(true);
        PointerEvent e = new() { Position = new Vector2(150, 150) };
        // The view has seen neither the press nor the start of the drag. It still measures from
        // the pressed point: 150 - 120 = 30.
        view.OnDrag(e);
        Assert.Equal(30, Y, 0.01f);
    }

    [Fact]
    public void A_drag_whose_end_was_lost_does_not_hold_the_content_for_ever()
    {
        Drag(-100);
        // Switched off, the view misses the release. If it still believed in the drag when it
        // returns, the content would never spring back to the edge.
        view.Object.SetActive(false);
        stage.Release();
        view.Object.SetActive(true);
        stage.Step(60);
        Assert.Equal(0, Y, 0.01f);
    }

    [Fact]
    public void Positions_count_from_the_lower_end_and_changes_are_told_once_a_frame()
    {
        Assert.Equal(1, view.verticalNormalizedPosition);
        view.verticalNormalizedPosition = 0;
        Assert.Equal(300, Y);
        view.verticalNormalizedPosition = 0.5f;
        Assert.Equal(150, Y);
        view.velocity = new Vector2(0, 500);
        // This asks for a move of 0.005 units, too small to count, so the fling keeps its speed.
        view.verticalNormalizedPosition = 0.5f + 0.005f / 300;
        Assert.Equal(500, view.velocity.Y);
        view.StopMovement();
        stage.Step(3);
        // The positions set above all fall within one frame and are told together, once.
        Assert.Equal(1, told);
        // A content smaller than its view has no way to scroll. At rest it reports 0.
        content.SizeDelta = new Vector2(200, 50);
        content.AnchoredPosition = default;
        Assert.Equal(0, view.verticalNormalizedPosition);
    }

    [Fact]
    public void A_bar_shows_how_much_is_seen_moves_the_content_and_does_not_stop_a_fling_through_a_long_list()
    {
        var bar = Bar();
        stage.Step(2);
        // The size is the visible share, 100 / 400, and the value is 1 at the top.
        Assert.Equal((0.25f, 1), (bar.Size, bar.Value));
        bar.Value = 0;
        Assert.Equal(300, Y);
        content.AnchoredPosition = new Vector2(0, -20);
        // A step without time updates the bar but gives the content no chance to spring back. With
        // 20 units pulled out, 80 of 400 are seen: 0.2.
        FrameLoop.Step(0);
        Assert.Equal(0.2f, bar.Size, 0.001f);

        content.SizeDelta = new Vector2(200, 1_050_000);
        content.AnchoredPosition = new Vector2(0, 333_333);
        // At this length the smallest change of the bar's float value is worth about 0.06 units of
        // content. The value written to the bar must not come back as a new position and end the
        // fling.
        view.velocity = new Vector2(0, 3000);
        stage.Step(10);
        Assert.InRange(view.velocity.Y, 1500, 3000);
    }

    [Fact]
    public void A_hidden_bar_leaves_its_room_to_the_view()
    {
        var window = (RectTransform)stage.Add<Image>(0, 0, 10, 10, view.Object).Transform;
        content.SetParent(window, false);
        content.SizeDelta = new Vector2(0, 50);
        content.AnchorMax = new Vector2(1, 1);
        var bar = Bar();
        // Copying the view while it is inactive gives an inactive copy, so viewport, visibility
        // and spacing are in place before it is first enabled.
        view.Object.SetActive(false);
        var other = Objects.Copy(view.Object, stage.Root.Transform).Get<ScrollRectDrag>()!;
        other.viewport = (RectTransform)other.Transform.Find(window.Name)!;
        Objects.DestroyNow(view);
        (other.verticalScrollbarVisibility, other.verticalScrollbarSpacing) = (ScrollbarVisibility.AutoHideAndExpandViewport, 3);
        other.Object.SetActive(true);
        stage.Step(3);
        var seen = other.viewport!;
        // The content of 50 units fits, so the bar is hidden and the viewport takes the full
        // width. At 300 units the bar returns and costs its own 10 units plus the spacing of 3.
        Assert.Equal(new Vector2(200, 100), seen.Size);
        Assert.False(other.verticalScrollbar!.Object.ActiveSelf);
        other.content!.SizeDelta = new Vector2(0, 300);
        stage.Step(3);
        Assert.Equal(new Vector2(200 - 10 - 3, 100), seen.Size);
        Assert.True(other.verticalScrollbar.Object.ActiveSelf);
        // The copy must work with its own bar and not with the one of the view it was copied from.
        Assert.NotSame(bar, other.verticalScrollbar);
    }

    Scrollbar Bar()
    {
        var bar = stage.Add<Image>(190, 0, 10, 100, view.Object, "Bar").Object.Add<Scrollbar>();
        view.verticalScrollbar = bar;
        return bar;
    }

    // The first units only begin it, and the finger rests before it lifts.
    void Drag(float by)
    {
        stage.Press(150, 150);
        stage.Move(150, 150 + 10 * MathF.Sign(by));
        // The first 10 units are not part of the way the content moves: Drag(-100) goes from 150
        // to 140 and then to 40, and the content follows the last 100.
        stage.Move(150, 150 + 10 * MathF.Sign(by) + by);
        stage.Step(60);
    }
}
