/*
 * Checks how Enter, Escape and Tab reach the buttons of the open panels. Open builds a panel whose
 * buttons write their panel and name into clicked, and Press holds a key down for one frame, asks
 * EscapeKey about it and lets go in the next. The buttons only note the click, so a panel stays
 * open after its close button was pressed.
 */
namespace Client.Tests.Ui;

public sealed class KeyTests : IDisposable
{
    readonly Desk desk = new();
    readonly List<string> clicked = [];

    public void Dispose() => desk.Dispose();

    [Fact]
    public void Enter_confirms_and_Escape_cancels_in_the_topmost_panel_only()
    {
        Open("Panel_Low", "Button_Confirm_1", "Button_Close_1");
        Taken(Key.Enter);
        Assert.True(Taken(Key.Escape));
        Assert.Equal(["Panel_Low Button_Confirm_1", "Panel_Low Button_Close_1"], clicked);
        clicked.Clear();
        Open("Panel_High", "Button_Cancel_1");
        Assert.True(Taken(Key.Escape));
        Taken(Key.Enter);
        // Panel_High has no confirm button, and Enter must not fall through to the one in
        // Panel_Low.
        Assert.Equal(["Panel_High Button_Cancel_1"], clicked);
        Desk.Close("Panel_High");
        // Panel_Low is still open below with a close button, yet Escape isn't taken, because the
        // topmost panel has nothing to cancel with.
        Open("Panel_Bare");
        // The mode asks whether to quit.
        Assert.False(Taken(Key.Escape));
    }

    [Fact]
    public void A_field_takes_Escape_for_what_was_typed_and_lets_Enter_confirm()
    {
        Open("Panel_Form", "Button_Confirm_1", "Button_Close_1");
        var field = Add(Desk.Panel("Panel_Form").Object, "Field", 300).Add<InputField>();
        field.Text = "before";
        Step();
        field.Focus();
        // The text differs from what it was at Focus, so the first Escape restores it and goes no
        // further.
        field.Text = "after";
        Assert.True(Taken(Key.Escape));
        Assert.Equal("before", field.Text);
        Assert.Empty(clicked);
        field.Focus();
        Taken(Key.Enter);
        field.Focus();
        // Nothing was typed since the last Focus, so this Escape passes on to the close button.
        Assert.True(Taken(Key.Escape));
        Assert.Equal(["Panel_Form Button_Confirm_1", "Panel_Form Button_Close_1"], clicked);
    }

    [Fact]
    public void What_covers_a_button_holds_against_keys_as_well()
    {
        Open("Panel_Shop", "Button_Confirm_1");
        // It has the same place as the button and is added later, so it lies above it and would
        // catch a click there.
        Add(Desk.Panel("Panel_Shop").Object, "Mask", 0).Add<NoDrawingRayCast>();
        Step();
        Taken(Key.Enter);
        Assert.Empty(clicked);
    }

    [Fact]
    public void Tab_comes_to_the_content_first_and_never_to_what_nobody_sees()
    {
        Open("Panel_Shop", "Button_Close_1", "Button_Confirm_1", "Button_Tea_1");
        var unseen = Add(Desk.Panel("Panel_Shop").Object, "Touch", 500);
        unseen.Add<NoDrawingRayCast>();
        unseen.Add<Button>();
        List<string> chosen = [];
        // Four presses for three buttons show that the choice wraps around. Touch has a button but
        // no picture, and is passed over.
        for (var i = 0; i < 4; i++)
        {
            Taken(Key.Tab);
            chosen.Add(InterfaceKeys.Chosen!.Name);
        }
        Assert.Equal(["Button_Tea_1", "Button_Confirm_1", "Button_Close_1", "Button_Tea_1"], chosen);
    }

    [Fact]
    public void After_Escape_the_next_Enter_agrees_and_a_hasty_second_Escape_leaves_no_game()
    {
        Open("Panel_Dig", "Button_Confirm_1", "Button_Close_1", "Toggle_Hard_1");
        Taken(Key.Tab);
        // Escape goes to the close button, which only notes it. That also drops the choice made
        // with Tab, so the Enter below confirms instead of pressing the toggle.
        Assert.False(Leaves());
        Taken(Key.Enter);
        Assert.Equal(["Panel_Dig Button_Close_1", "Panel_Dig Button_Confirm_1"], clicked);
        Desk.Close("Panel_Dig");
        Assert.False(Leaves());
        // 30 frames of 0.02 s are 0.6 s, enough for the next Escape to count as meant and not as a
        // hasty repeat.
        for (var i = 0; i < 30; i++) Step();
        Assert.True(Leaves());
    }

    /// <summary>
    /// Buttons are added after the panel opened, at 0, 120, 240 and so on, so that none covers
    /// another.
    /// </summary>
    void Open(string name, params string[] buttons)
    {
        desk.Add(name);
        Desk.Show(name);
        var panel = Desk.Panel(name).Object;
        for (var i = 0; i < buttons.Length; i++)
        {
            var button = Add(panel, buttons[i], i * 120);
            button.Add<Image>();
            // Declared inside the loop, so each handler keeps its own text.
            var label = $"{name} {buttons[i]}";
            button.Add<Button>().OnClick.Add(() => clicked.Add(label));
        }
        Step();
    }

    static SceneObject Add(SceneObject parent, string name, float x)
    {
        var o = SceneObject.Create<RectTransform>(name, parent.Transform);
        ((RectTransform)o.Transform).AnchoredPosition = new Vector2(x, 0);
        return o;
    }

    static bool Leaves() => Press(Key.Escape, EscapeKey.LeavesGame);
    static bool Taken(Key key) => Press(key, EscapeKey.IsTaken);

    static bool Press(Key key, Func<bool> ask)
    {
        var window = (NullWindow)Screen.Window;
        window.Next = input => input.Set(key, true);
        Step();
        // Asked while the key is down, since the answer belongs to that frame. The release
        // afterwards makes the next press of the same key a new one.
        var taken = ask();
        window.Next = input => input.Set(key, false);
        Step();
        return taken;
    }

    static void Step() => FrameLoop.Step(0.02f);
}
