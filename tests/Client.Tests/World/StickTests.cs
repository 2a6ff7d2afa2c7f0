using Client.Tests.Ui;

namespace Client.Tests.World;

public sealed class StickTests : IDisposable
{
    static readonly Vector2 free = new(900, 400);

    readonly Desk desk = new();
    readonly Joystick stick = PLAYER.PlayersJoystick;
    readonly List<Vector2> ways = [];
    readonly HashSet<Key> held = [];
    Vector2 mouse = free;
    bool pressed;

    public StickTests()
    {
        SettingConfig.DarkenWaitTime = 1000;
        _ = InputManager.Inst;
        stick.OnTouchMove += ways.Add;
        PLAYER.SetJoyStickEnable(true);
        Steps(1);
    }

    public void Dispose() => desk.Dispose();

    [Theory]
    [InlineData(9, 4, false)]
    [InlineData(11, 0, true)]
    [InlineData(0, -6, true)]
    public void A_touch_is_a_tap_until_it_has_moved(int x, int y, bool isDrag)
    {
        Press(free);
        mouse += new Vector2(x, y);
        Steps(12);
        Assert.Equal(isDrag, stick.IsUsingJoystick());
        if (isDrag) Assert.True(Vector2.Distance(Vector2.Normalize(new(x, y)), ways[^1]) < .01f);
        pressed = false;
        Steps(1);
        Assert.False(stick.IsUsingJoystick());
    }

    [Fact]
    public void A_pause_holds_while_the_finger_stays_and_then_begins_anew_where_it_is()
    {
        Press(free);
        mouse += new Vector2(60, 0);
        Steps(12);
        stick.PauseJoyStick(true);
        ways.Clear();
        mouse += new Vector2(0, 200);
        Steps(5);
        Assert.Empty(ways);
        stick.PauseJoyStick(false);
        Steps(15);
        mouse += new Vector2(0, 50);
        Steps(2);
        Assert.True(ways[^1].Y > .99f);
    }

    [Fact]
    public void A_stick_that_is_reset_while_it_appears_stays_unseen()
    {
        Press(free);
        mouse += new Vector2(60, 0);
        Steps(8);
        var shown = stick.joystickBg.Get<CanvasGroup>()!;
        Assert.InRange(shown.Alpha, .01f, .99f);
        PLAYER.DisableJoystick();
        Steps(20);
        Assert.Equal(0, shown.Alpha);
    }

    [Fact]
    public void A_press_on_the_interface_never_leads_anybody_even_after_a_tap_on_the_world()
    {
        var button = Cover(new(300, 300));
        Press(free);
        pressed = false;
        Steps(1);
        Press(new(300, 300));
        mouse = free;
        Steps(12);
        Assert.False(stick.IsUsingJoystick());
        Objects.DestroyNow(button);
    }

    [Fact]
    public void Keys_hold_the_stick_at_once_and_unseen_until_somebody_else_takes_or_resets_it()
    {
        Hold(Key.W, Key.D);
        Assert.True(stick.IsUsingJoystick());
        Assert.True(Vector2.Distance(Vector2.Normalize(Vector2.One), ways[^1]) < .01f);
        Assert.Equal(0, stick.joystickBg.Get<CanvasGroup>()!.Alpha);
        PLAYER.DisableJoystick();
        Steps(3);
        Assert.False(stick.IsUsingJoystick());
        Hold();
        Hold(Key.Up);
        Assert.True(stick.IsUsingJoystick());
        // The mouse goes before.
        Press(free);
        mouse -= new Vector2(50, 0);
        Steps(12);
        Assert.True(ways[^1].X < -.99f);
    }

    [Fact]
    public void What_covers_the_middle_of_the_picture_stops_keys()
    {
        var panel = Cover(new Vector2(Screen.Width, Screen.Height) / 2);
        Hold(Key.W);
        Assert.False(stick.IsUsingJoystick());
        Objects.DestroyNow(panel);
        Steps(2);
        Assert.True(stick.IsUsingJoystick());
    }

    [Theory]
    [InlineData(300, 23)]
    [InlineData(900, 15)]
    public void Two_fingers_zoom_unless_both_lie_on_the_interface(int second, float distance)
    {
        var camera = CameraController.Inst.zoneCamera;
        camera.Init(new SceneObject("walker").Transform);
        var cover = Cover(new(300, 300));
        Device.IsMobile = true;
        for (var i = 0; i < 4; i++)
        {
            Vector2 at = new(second + i * 20, 300);
            ((NullWindow)Screen.Window).Next = input =>
            {
                input.Touch(0, new(280, 300));
                input.Touch(1, at);
            };
            FrameLoop.Step(.02f);
        }
        Device.IsMobile = false;
        Assert.Equal(distance, camera.distance);
        Objects.DestroyNow(cover);
    }

    void Hold(params ReadOnlySpan<Key> keys)
    {
        held.Clear();
        foreach (var key in keys) held.Add(key);
        Steps(2);
    }

    void Press(Vector2 at)
    {
        mouse = at;
        Steps(2);
        pressed = true;
        Steps(1);
    }

    SceneObject Cover(Vector2 pixel)
    {
        var cover = SceneObject.Create<RectTransform>("Cover", UGUIRoot.Inst.PanelContainer);
        cover.Add<Image>();
        var rect = (RectTransform)cover.Transform;
        rect.Place(Vector2.Zero, pixel, new(200));
        rect.Pivot = new(.5f);
        Steps(2);
        return cover;
    }

    void Steps(int count)
    {
        for (var i = 0; i < count; i++)
        {
            ((NullWindow)Screen.Window).Next = Read;
            FrameLoop.Step(.02f);
        }
    }

    void Read(InputFrame input)
    {
        input.Mouse = mouse;
        input.Set(0, pressed);
        foreach (var key in (ReadOnlySpan<Key>)[Key.W, Key.D, Key.Up]) input.Set(key, held.Contains(key));
    }
}
