/*
 * Checks how UIEventListener filters clicks and passes drags and the wheel on to a scroll view.
 * The constructor puts a listening row into a view without limits or inertia, so the content stays
 * where a drag leaves it. Clicks at (150, 200) hit the middle of the row.
 */
using System.Numerics;
using Platform.Core;
using Platform.Interface;
using Platform.Tests.Interface;

namespace Controls.Tests;

public sealed class ListenerTests
{
    readonly Stage stage = new();
    readonly ScrollView view;
    readonly UIEventListener row;
    int clicks, clicksWithData;

    public ListenerTests()
    {
        view = stage.Add<Image>(100, 100, 200, 200).Object.Add<ScrollView>();
        (view.Horizontal, view.Limit, view.Inertia) = (false, ScrollLimit.None, false);
        view.Content = (RectTransform)stage.Add<Image>(0, -200, 200, 400, view.Object).Transform;
        row = UIEventListener.Get(stage.Add<Image>(0, 250, 200, 100, view.Content.Object).Object);
        row.onClick = _ => clicks++;
        row.SetScrollRect(view);
        stage.Step();
    }

    [Fact]
    public void Clicks_that_follow_too_soon_are_dropped_even_while_the_game_stands_still()
    {
        // With the time scale at 0 the pause between clicks must be measured in real time, or the
        // click after twelve steps would be dropped as well.
        Time.Scale = 0;
        stage.Click(150, 200);
        stage.Click(150, 200);
        Assert.Equal(1, clicks);
        stage.Step(12);
        stage.Click(150, 200);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void What_a_click_brings_up_takes_none_of_the_clicks_that_follow_in_a_row()
    {
        stage.Click(150, 200);
        var covering = 0;
        UIEventListener.Get(stage.Add<Image>(100, 100, 200, 200).Object).onClick = _ => covering++;
        // Clicks close to the last one and soon after it reach neither the row nor the new cover.
        // After 15 steps the cover takes them.
        for (var i = 0; i < 9; i++) stage.Click(152, 200);
        Assert.Equal((1, 0), (clicks, covering));
        stage.Step(15);
        stage.Click(152, 200);
        Assert.Equal((1, 1), (clicks, covering));
        UIEventListener.Get(stage.Add<Image>(100, 100, 200, 200).Object).onClick = _ => covering++;
        // This click follows at once but 98 units away, so it doesn't belong to the row of clicks
        // and counts.
        stage.Click(250, 200);
        Assert.Equal(2, covering);
    }

    [Fact]
    public void The_callback_with_data_is_silent_where_the_plain_one_took_the_click()
    {
        row.onClickWithData = (_, _) => clicksWithData++;
        stage.Click(150, 200);
        Assert.Equal((1, 0), (clicks, clicksWithData));
        // The callback with data gets its turn once no plain one is set.
        row.onClick = null;
        stage.Step(12);
        stage.Click(150, 200);
        Assert.Equal((1, 1), (clicks, clicksWithData));
    }

    [Fact]
    public void A_row_hands_drags_and_the_wheel_on_and_takes_no_click_from_a_drag()
    {
        var before = view.Content!.AnchoredPosition;
        stage.Press(150, 200);
        stage.Move(150, 215);
        stage.Move(150, 240);
        stage.Release();
        Assert.Equal(0, clicks);
        Assert.NotEqual(before, view.Content.AnchoredPosition);
        before = view.Content.AnchoredPosition;
        stage.Do(i => i.Wheel = new Vector2(0, -1));
        Assert.NotEqual(before, view.Content.AnchoredPosition);
        // A view that is gone gets nothing.
        Objects.DestroyNow(view);
        // Called directly, since the row still holds the destroyed view. It must return without an
        // exception.
        row.OnDrag(new PointerEvent());
    }
}
