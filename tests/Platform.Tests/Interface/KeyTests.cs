/*
 * Drives the interface by keyboard alone and checks which control Tab chooses, what Enter and the
 * arrows do to it, and which keys are left to the game. Each test builds controls on a fresh
 * Stage, steps a frame so that they are laid out, and then taps keys; buttons write their names
 * into a list when clicked. InterfaceKeys is static: tests read the choice from Chosen and limit
 * Tab by setting Area to a function that returns the object to stay in.
 */
using System.Collections.Generic;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Platform.Tests.Interface;

public sealed class KeyTests
{
    readonly Stage stage = new();
    readonly List<string> seen = [];

    Button Button(string name, float x, SceneObject? parent = null)
    {
        var button = stage.Add<Image>(x, 0, 50, 50, parent, name).Object.Add<Button>();
        button.OnClick.Add(() => seen.Add(name));
        return button;
    }

    /// <summary>
    /// Tab with Shift held. Next only queues, so Shift goes down in the same frame as Tab; its
    /// release is still waiting when this returns and comes with the frame the caller steps next.
    /// </summary>
    void Back()
    {
        stage.Next(static i => i.Set(Key.LeftShift, true));
        stage.Tap(Key.Tab);
        stage.Next(static i => i.Set(Key.LeftShift, false));
    }

    [Fact]
    public void Tab_leads_through_the_usable_controls_and_out_of_a_field_and_enter_clicks_once()
    {
        Button("a", 0);
        Button("off", 60).Interactable = false;
        var field = stage.Add<Image>(120, 0, 100, 50).Object.Add<InputField>();
        Button("b", 240);
        stage.Step();
        stage.Tap(Key.Tab);
        // A tap lasts two frames, down and up, yet each of the two gives just one click.
        stage.Tap(Key.Enter);
        stage.Tap(Key.Enter);
        Assert.Equal(["a", "a"], seen);
        // Passes over "off", which is not interactable, and gives the field the focus as well as
        // the choice.
        stage.Tap(Key.Tab);
        Assert.True(field.IsFocused && InterfaceKeys.Chosen == field.Object);
        stage.Tap(Key.Tab);
        Assert.False(field.IsFocused);
        stage.Tap(Key.Enter);
        // From "b", the last control, Tab wraps round to "a", and Back wraps the other way.
        stage.Tap(Key.Tab);
        Assert.Equal("a", InterfaceKeys.Chosen!.Name);
        Back();
        Assert.Equal("b", InterfaceKeys.Chosen!.Name);
        // A click on empty canvas; the Enter after it must not click "b" again.
        stage.Click(700, 500);
        stage.Tap(Key.Enter);
        Assert.Equal(["a", "a", "b"], seen);
    }

    [Fact]
    public void Enter_with_alt_is_meant_for_the_window()
    {
        Button("a", 0);
        stage.Step();
        stage.Tap(Key.Tab);
        stage.Next(static i => i.Set(Key.LeftAlt, true));
        stage.Tap(Key.Enter);
        // Both may have gone up again by the frame in which Enter counts.
        stage.Next(static i => i.Set(Key.LeftAlt, false));
        // Alt goes up in the very frame in which Enter goes down, and that Enter must still not
        // click. Only the next one, with no Alt near it, does.
        stage.Tap(Key.Enter);
        Assert.Empty(seen);
        stage.Tap(Key.Enter);
        Assert.Equal(["a"], seen);
    }

    [Fact]
    public void Enter_leaves_a_slider_where_it_is_and_arrows_move_it()
    {
        var slider = stage.Add<Image>(0, 0, 200, 50).Object.Add<Slider>();
        (slider.Handle, slider.Value) = (stage.Add<Image>(0, 0, 20, 50, slider.Object).RectTransform, 0.9f);
        stage.Step();
        stage.Tap(Key.Tab);
        stage.Tap(Key.Enter);
        Assert.Equal((slider.Object, 0.9f), (InterfaceKeys.Chosen, slider.Value));
        // One press of an arrow moves the value by a tenth, from 0.9 to 0.8; the comparison allows
        // for float rounding.
        stage.Tap(Key.Left);
        Assert.Equal(0.8f, slider.Value, 0.001f);
    }

    [Fact]
    public void Tab_stays_in_its_area_and_a_key_hits_what_lies_above()
    {
        var panel = stage.Add<Image>(0, 0, 400, 400, name: "panel").Object;
        Button("inside", 100, panel);
        Button("outside", 500);
        InterfaceKeys.Area = () => panel;
        stage.Step();
        stage.Tap(Key.Tab);
        // "inside" is the only control in the area, so the second Tab comes back to it instead of
        // going on to "outside".
        stage.Tap(Key.Tab);
        Assert.Equal("inside", InterfaceKeys.Chosen!.Name);
        // Covers the whole canvas. Enter clicks the chosen button only where a pointer could reach
        // it, so it does nothing until the cover is destroyed, though the choice itself remains.
        var mask = stage.Add<Image>(0, 0, 800, 600);
        stage.Step();
        stage.Tap(Key.Enter);
        Assert.Empty(seen);
        Objects.DestroyNow(mask.Object);
        stage.Step();
        stage.Tap(Key.Enter);
        Assert.Equal(["inside"], seen);
    }

    [Fact]
    public void What_was_chosen_does_not_keep_enter_from_a_panel_above_it()
    {
        SceneObject below = stage.Add<Image>(0, 0, 400, 400).Object, above = stage.Add<Image>(400, 0, 400, 400).Object;
        Button("below", 100, below);
        InterfaceKeys.Area = () => below;
        stage.Step();
        stage.Tap(Key.Tab);
        InterfaceKeys.Area = () => above;
        stage.Do(static i => i.Set(Key.Enter, true));
        // The choice lies outside the new area, so it is dropped, and Enter stays unused for the
        // game or the panel above to take.
        Assert.Equal((false, null), (InterfaceKeys.IsUsed(Key.Enter), InterfaceKeys.Chosen));
        Assert.Empty(seen);
    }

    [Fact]
    public void Tab_begins_where_one_was_before_another_area_came_and_went()
    {
        SceneObject below = stage.Add<Image>(0, 0, 400, 400).Object, above = stage.Add<Image>(400, 0, 400, 400).Object;
        foreach (var (name, x) in ((string, float)[])[("a", 0), ("b", 60), ("c", 120)]) Button(name, x, below);
        foreach (var (name, x) in ((string, float)[])[("close", 0), ("more", 60)]) Button(name, x, above);
        stage.Step();
        List<string> chosen = [];
        // Sets the area, taps Tab and notes the name chosen last.
        void Tab(SceneObject area, int times)
        {
            InterfaceKeys.Area = () => area;
            for (var i = 0; i < times; i++) stage.Tap(Key.Tab);
            chosen.Add(InterfaceKeys.Chosen!.Name);
        }

        Tab(below, 2);
        Tab(above, 2);
        // As a key does that closes it.
        InterfaceKeys.Click((RectTransform)above.Transform.Child(0));
        // Coming back lands on "b" again, where the choice was, and only the Tab after it moves on
        // to "c".
        Tab(below, 1);
        Tab(below, 1);
        // Opened anew, it begins anew.
        Tab(above, 1);
        Assert.Equal(["b", "more", "b", "c", "close"], chosen);
    }

    [Fact]
    public void The_game_learns_which_keys_the_interface_has_used()
    {
        var field = stage.Add<Image>(0, 0, 100, 50).Object.Add<InputField>();
        stage.Step();
        Assert.Equal((false, false), Press());
        field.Focus();
        stage.Do(static i => i.Set(Key.Enter, true));
        // A field of one line gives up the focus on Enter but does not count the key as used.
        Assert.Equal((false, false), (field.IsFocused, InterfaceKeys.IsUsed(Key.Enter)));
        // Enter has to go up first, or Press would find it already down and no new press would
        // happen.
        stage.Do(static i => i.Set(Key.Enter, false));
        field.MultiLine = true;
        field.Focus();
        // With several lines the field keeps Enter for itself and uses Escape to give up the
        // focus, so the second round finds neither key used.
        Assert.Equal((true, true), Press());
        Assert.Equal((false, false), Press());

        (bool Enter, bool Escape) Press()
        {
            stage.Do(static i => i.Set(Key.Enter, true));
            var enter = InterfaceKeys.IsUsed(Key.Enter);
            stage.Do(static i =>
            {
                i.Set(Key.Enter, false);
                i.Set(Key.Escape, true);
            });
            var escape = InterfaceKeys.IsUsed(Key.Escape);
            stage.Do(static i => i.Set(Key.Escape, false));
            return (enter, escape);
        }
    }
}
