/*
 * Plays pointer, wheel and keyboard input to the interface's controls and checks their values and
 * events. Stage lays out the elements, feeds the input and runs the frames, while listeners write
 * what they hear into the list of seen events. List and Field build a ready scroll view and a
 * focused input field for the tests that share them. Frames between two inputs matter, because
 * some results, such as a closed dropdown or a tool's answer, are checked after a further step.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Platform.Tests.Interface;

public sealed class ControlTests
{
    readonly Stage stage = new();
    /// <summary>
    /// What listeners reported, in order; comparing the whole list also catches events too many.
    /// </summary>
    readonly List<string> seen = [];

    [Fact]
    public void A_button_reports_clicks_while_it_is_usable()
    {
        var button = stage.Add<Image>(0, 0, 100, 50).Object.Add<Button>();
        button.OnClick.Add(() => seen.Add("click"));
        stage.Step();
        stage.Click(10, 10);
        // The key is not for what the mouse clicked last.
        stage.Tap(Key.Enter);
        stage.Click(10, 10);
        // The group and the button are switched off in turn, so each has to block the click by
        // itself.
        var group = stage.Root.Add<CanvasGroup>();
        group.Interactable = false;
        stage.Click(10, 10);
        group.Interactable = true;
        button.Interactable = false;
        stage.Click(10, 10);
        Assert.Equal(["click", "click"], seen);
        // Also where somebody says so in each picture.
        for (var i = 0; i < 10; i++)
        {
            button.Interactable = false;
            stage.Step();
        }
        // The tint must arrive at its faded value although the flag was assigned anew before each
        // of the ten frames.
        Assert.Equal(0.5f, button.Object.Get<Image>()!.Tint.A);
    }

    [Fact]
    public void A_signal_calls_the_template_s_connections_and_survives_its_listeners()
    {
        var target = stage.Add<Image>(0, 100, 100, 50).Object.Add<Slider>();
        // A disabled target is still called through its connection.
        target.Enabled = false;
        Signal<float> signal = new();
        signal.Connections.Add(new Connection { Target = target, Method = "SetSilently" });
        // Comes before the recording listener, which must run all the same.
        signal.Add(_ => throw new System.InvalidOperationException("a listener's fault"));
        signal.Add(v => seen.Add($"{v}"));
        signal.Raise(0.5f);
        Assert.Equal(["0.5"], seen);
        Assert.Equal(0.5f, target.Value);
        // Drops the listeners added in code; the connection stays, so the next Raise still reaches
        // the slider.
        signal.Clear();
        signal.Raise(0.25f);
        Assert.Equal(["0.5"], seen);
        Assert.Equal(0.25f, target.Value);
    }

    [Fact]
    public void Of_grouped_toggles_one_is_on()
    {
        var group = stage.Root.Add<ToggleGroup>();
        Toggle[] toggles = [.. Enumerable.Range(0, 3).Select(i => stage.Add<Image>(i * 50, 0, 50, 50).Object.Add<Toggle>())];
        foreach (var toggle in toggles) toggle.Group = group;
        toggles[0].IsOn = true;
        stage.Step();
        // x = 60 lies in the second toggle, which spans 50 to 100.
        stage.Click(60, 10);
        Assert.Equal([false, true, false], toggles.Select(t => t.IsOn));
        // A click on the one that is on must not leave the group with none.
        stage.Click(60, 10);
        Assert.True(toggles[1].IsOn);
    }

    [Fact]
    public void A_slider_follows_the_pointer_and_keeps_its_grip()
    {
        var slider = stage.Add<Image>(100, 0, 200, 20).Object.Add<Slider>();
        (slider.Max, slider.Direction) = (10, Direction.LeftToRight);
        slider.Handle = stage.Add<Image>(0, 0, 20, 20, slider.Object).RectTransform;
        slider.Handle.Pivot = new Vector2(0.5f);
        slider.Handle.AnchoredPosition = new Vector2(0, 10);
        slider.OnChanged.Add(v => seen.Add($"{v:0.#}"));
        stage.Step();
        // Halfway along the track from 100 to 300, so the value is 10 * 100 / 200 = 5 and the
        // handle's middle comes to 200.
        stage.Press(200, 10);
        stage.Release();
        // Within the handle but 5 off its middle. That offset is kept: the press changes nothing,
        // and the move to 225 counts as 220, which gives 6.
        stage.Press(205, 10);
        stage.Move(225, 10);
        // Far beyond the end, so the value stops at Max.
        stage.Move(900, 10);
        Assert.Equal(["5", "6", "10"], seen);
        // Lowering the limit pulls the value of 10 down with it.
        slider.Max = 8;
        Assert.Equal(8, slider.Value);
    }

    /// <summary>
    /// Builds a vertical list in a view 100 high with a bar beside it, and runs two frames so that
    /// layout and bar are up to date.
    /// </summary>
    ScrollView List(float contentHeight)
    {
        var view = stage.Add<Image>(0, 0, 100, 100).Object.Add<ScrollView>();
        view.Object.Add<RectMask>();
        view.Horizontal = false;
        view.Content = stage.Add<Image>(0, 0, 100, contentHeight, view.Object).RectTransform;
        // Hung from the top edge, so AnchoredPosition.Y is 0 at the top and grows as the list is
        // scrolled down.
        view.Content.Place(Vector2.UnitY, default, new Vector2(100, contentHeight));
        view.VerticalBar = stage.Add<Image>(100, 0, 10, 100).Object.Add<Scrollbar>();
        // Puts the bar's value 1 at the top and 0 at the bottom.
        view.VerticalBar.Direction = Direction.BottomToTop;
        view.VerticalBar.Handle = stage.Add<Image>(0, 0, 10, 10, view.VerticalBar.Object).RectTransform;
        stage.Step(2);
        return view;
    }

    [Fact]
    public void A_scroll_view_follows_glides_and_springs_back()
    {
        var view = List(400);
        // The view shows 100 of 400 units, a quarter, and starts at the top.
        Assert.Equal(new Vector2(0.25f, 1), new Vector2(view.VerticalBar!.Size, view.VerticalBar.Value));
        stage.Press(50, 20);
        stage.Move(50, 35);
        stage.Move(50, 65);
        // The pointer rose by 45 in all and the content by 35, so the first 10 go into telling a
        // drag from a click.
        Assert.Equal(35, view.Content!.AnchoredPosition.Y, 2);
        stage.Release();
        stage.Step(5);
        Assert.True(view.Content.AnchoredPosition.Y > 31);
        stage.Step(600);
        // The glide has to end at exactly zero, not just become slow.
        Assert.Equal(0, view.Velocity.Y);

        view.Position = Vector2.One;
        stage.Press(50, 90);
        stage.Move(50, 80);
        stage.Move(50, 30);
        // The pointer went down by 60 with the list already at its top; the content follows, but
        // by less than the pull.
        Assert.InRange(view.Content.AnchoredPosition.Y, -40, -5);
        stage.Release();
        stage.Step(200);
        // Once let go, the content returns to its edge.
        Assert.Equal(0, view.Content.AnchoredPosition.Y, 2);
    }

    [Fact]
    public void Wheel_bar_and_view_agree()
    {
        var view = List(400);
        stage.Next(i => i.Wheel = new Vector2(0, -1));
        stage.Move(50, 50);
        Assert.Equal(view.WheelStep, view.Content!.AnchoredPosition.Y, 2);
        // The content can travel 400 - 100 = 300 units, so 0.8 means that a fifth of it, 60, has
        // been scrolled.
        Assert.Equal(0.8f, view.VerticalBar!.Value, 3);
        view.VerticalBar.Value = 0;
        Assert.Equal(300, view.Content.AnchoredPosition.Y, 2);
        stage.Next(i => i.Wheel = new Vector2(0, -1));
        stage.Move(50, 50);
        // Already at the end, so the wheel moves nothing further.
        Assert.Equal(300, view.Content.AnchoredPosition.Y, 2);
    }

    /// <summary>
    /// Builds a field with its label, records its events and clicks into it, so that typing in a
    /// test lands there at once. That click also counts as the first of a possible double click.
    /// </summary>
    InputField Field(bool multiLine = false)
    {
        var field = stage.Add<Image>(0, 0, 200, 100).Object.Add<InputField>();
        // Off until the label is assigned, so that it is enabled with its text component in place.
        field.Enabled = false;
        var label = stage.Add<Label>(0, 0, 200, 100, field.Object);
        (label.FontSize, field.TextComponent, field.MultiLine) = (20, label, multiLine);
        field.Enabled = true;
        field.OnChanged.Add(t => seen.Add(t));
        field.OnEndEdit.Add(t => seen.Add($"end {t}"));
        stage.Step();
        stage.Click(100, 50);
        return field;
    }

    [Fact]
    public void Typing_goes_through_the_hook_unit_by_unit()
    {
        var field = Field();
        // Sees single UTF-16 units: x is dropped by returning '\0', and the emoji's two surrogates
        // become two spaces.
        field.OnValidateInput = (_, _, c) => char.IsSurrogate(c) ? ' ' : c == 'x' ? '\0' : c;
        field.CharacterLimit = 5;
        stage.Type("墨x😀b");
        Assert.Equal("墨  b", field.Text);
        // Four of the five units are taken, so c alone still fits.
        stage.Type("cde");
        Assert.Equal("墨  bc", field.Text);
        stage.Tap(Key.Enter);
        Assert.False(field.IsFocused);
        // One change is reported for each batch of typing, not for each character.
        Assert.Equal(["墨  b", "墨  bc", "end 墨  bc"], seen);
    }

    [Fact]
    public void Editing_keeps_rare_characters_whole()
    {
        var field = Field();
        stage.Type("a𠀀b");
        stage.Tap(Key.Left);
        // Left has passed the b, so this removes the character before it, which takes two UTF-16
        // units. Removing one would leave half a pair.
        stage.Tap(Key.Backspace);
        Assert.Equal("ab", field.Text);
        // The key stays down over the following taps until it is released below: select all, cut,
        // then paste twice.
        stage.Next(i => i.Set(Key.LeftControl, true));
        stage.Tap(Key.A);
        stage.Tap(Key.X);
        Assert.Equal("", field.Text);
        stage.Tap(Key.V);
        stage.Tap(Key.V);
        Assert.Equal("abab", field.Text);
        stage.Next(i => i.Set(Key.LeftControl, false));
        // Gives up the edit and returns to the text at the time of the click in Field, which was
        // empty.
        stage.Tap(Key.Escape);
        Assert.Equal("", field.Text);
    }

    [Fact]
    public void Lines_are_walked_and_clicked()
    {
        var field = Field(true);
        stage.Type("云栖");
        stage.Tap(Key.Enter);
        stage.Type("墨台");
        Assert.Equal("云栖\n墨台", field.Text);
        var text = field.TextComponent!.Transform;
        Assert.Equal(text.Position, text.Find("Caret")!.Position);
        stage.Tap(Key.Up);
        // From the end of the second line, index 5, to the same column of the first, just before
        // the line break.
        Assert.Equal(2, field.CaretPosition);
        stage.Tap(Key.Home);
        Assert.Equal(0, field.CaretPosition);
        // Five units below the top of the second line. Signs are about 20 wide at this font size,
        // so x = 25 is nearest to the gap after the first one, index 3 + 1 = 4.
        stage.Click(25, 95 - ((Label)field.TextComponent!).Lines.LineHeight);
        Assert.Equal(4, field.CaretPosition);
    }

    [Fact]
    public void What_is_typed_takes_the_place_of_a_proposal()
    {
        var field = Field(true);
        var line = 95 - ((Label)field.TextComponent!).Lines.LineHeight / 2;
        (field.SelectsAll, field.Text) = (true, "Heron");
        // Field has already clicked into it; without losing the focus, the next click would not be
        // the one that selects everything.
        InterfaceEvents.Select(null);
        stage.Click(25, line);
        stage.Type("Tom");
        Assert.Equal("Tom", field.Text);
        // Whoever clicks once more means a place in it.
        stage.Click(95, line);
        // The click lay to the right of the short text, so the caret stands at its end.
        stage.Type("my");
        Assert.Equal("Tommy", field.Text);
    }

    [Theory]
    [InlineData(100, "Tom")]
    // Another place is meant.
    [InlineData(199, "HeronTom")]
    public void A_double_click_chooses_the_whole_line(float second, string text)
    {
        var field = Field();
        // Set between the two clicks, the first of which Field made at x = 100. A second click at
        // 199 is too far away to pair with it and just puts the caret behind the text.
        field.Text = "Heron";
        stage.Click(second, 50);
        stage.Type("Tom");
        Assert.Equal(text, field.Text);
    }

    [Fact]
    public void A_dropdown_offers_its_options_above_everything()
    {
        var dropdown = stage.Add<Image>(100, 300, 100, 20).Object.Add<Dropdown>();
        dropdown.Caption = stage.Add<Label>(0, 0, 100, 20, dropdown.Object);
        dropdown.Template = stage.Add<Image>(0, 0, 100, 100, dropdown.Object).RectTransform;
        // The list hangs from its top edge, at the control's lower edge.
        dropdown.Template.Pivot = Vector2.UnitY;
        // The pattern for each option. With a height of 20 below y = 300, the first entry covers
        // 280 to 300 and the second 260 to 280.
        var entry = stage.Add<Image>(0, 0, 100, 20, dropdown.Template.Object).Object.Add<Toggle>();
        ((RectTransform)entry.Transform).Place(Vector2.UnitY, Vector2.Zero, new Vector2(100, 20));
        stage.Add<Label>(0, 0, 100, 20, entry.Object);
        dropdown.Template.Object.SetActive(false);
        dropdown.AddOptions(["甲", "乙", "丙"]);
        dropdown.OnChanged.Add(v => seen.Add($"{v}"));
        stage.Step();
        Assert.Equal("甲", dropdown.Caption.Text);
        stage.Click(110, 310);
        Assert.True(dropdown.IsOpen);
        stage.Step();
        // The second entry, one below the first.
        stage.Click(110, 270);
        Assert.Equal(["1"], seen);
        Assert.Equal("乙", dropdown.Caption.Text);
        // The closed list is looked for after one more frame.
        stage.Step();
        Assert.False(dropdown.IsOpen);
        stage.Click(110, 310);
        stage.Step();
        // A click beside the list closes it without a choice.
        stage.Click(700, 10);
        Assert.False(dropdown.IsOpen);

        // A panel may lie as high as it likes.
        stage.Canvas.SortingOrder = 1_000_000;
        stage.Click(110, 310);
        // The list's order is taken from the canvas around it, 20 higher, so no fixed number can
        // be outdone.
        Assert.Equal(1_000_020, dropdown.Object.GetInChildren<Canvas>()!.SortingOrder);
        stage.Tap(Key.Escape);
        Assert.False(dropdown.IsOpen);

        // No room below: the last entry is the one next to the control.
        ((RectTransform)dropdown.Transform).AnchoredPosition = new Vector2(100, 20);
        stage.Click(110, 30);
        stage.Step();
        // The list now stands on the control's upper edge at 40 and reaches to 100, so the third
        // entry covers 40 to 60.
        stage.Click(110, 50);
        Assert.Equal(["1", "2"], seen);
    }

    /// <summary>
    /// Describes its panel in OnTool and notes which buttons answered.
    /// </summary>
    sealed class Probe : Script
    {
        public readonly List<string> Answers = [];
        public bool HasMore;

        protected override void OnTool(ToolPanel panel)
        {
            panel.Label("fill");
            panel.BeginRow();
            // True in the run of OnTool that follows a click on the button, hence the extra step
            // after the click in the test.
            if (panel.Button("a", 100, 50)) Answers.Add("a");
            if (panel.Button("b", 100, 50)) Answers.Add("b");
            panel.End();
            if (HasMore) panel.Label("more");
        }
    }

    [Fact]
    public void A_tool_s_panel_shows_what_it_names_and_goes_with_it()
    {
        var probe = new SceneObject("Probe").Add<Probe>();
        stage.Step(2);
        Button[] buttons = [.. Objects.FindComponents<Button>()];
        // The middle of the second button in world coordinates, which serve as pointer coordinates
        // here.
        var second = ((RectTransform)buttons[1].Transform).ToWorld(new Vector3(((RectTransform)buttons[1].Transform).Rect.Center, 0));
        stage.Click(second.X, second.Y);
        stage.Step();
        Assert.Equal(["b"], probe.Answers);
        probe.HasMore = true;
        stage.Step();
        // The same objects as before: a further label must not cause the panel to be built anew,
        // or buttons would lose their state.
        Assert.Equal(buttons, Objects.FindComponents<Button>());
        Assert.Equal(["fill", "a", "b", "more"], Objects.FindComponents<Label>().Select(l => l.Text));
        // A disabled script no longer describes a panel, so its elements have to go.
        probe.Enabled = false;
        stage.Step();
        Assert.Empty(Objects.FindComponents<Label>());
    }
}
