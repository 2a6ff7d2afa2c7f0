/*
 * Drives the joystick with mouse, keys and fingers and watches the ways it reports, its visibility
 * and the points the player asks to move to. The fields mouse, pressed and held are the state of
 * the devices; Steps hands Read to the window before each frame of a fiftieth of a second, and
 * Read copies that state into the input. A test therefore changes the fields first and then steps.
 * Press, Hold and Cover are built on this and step by themselves.
 */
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
        // Read only for its effect: the input manager has to exist before the first frame.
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
        // Cleared so that anything reported during the pause would show.
        ways.Clear();
        mouse += new Vector2(0, 200);
        Steps(5);
        Assert.Empty(ways);
        stick.PauseJoyStick(false);
        Steps(15);
        mouse += new Vector2(0, 50);
        Steps(2);
        // From the old centre the finger would be at (60, 250), whose direction has a y of only
        // .97. More than .99 means that the centre moved to where the finger lay.
        Assert.True(ways[^1].Y > .99f);
    }

    [Fact]
    public void A_stick_that_is_reset_while_it_appears_stays_unseen()
    {
        Press(free);
        mouse += new Vector2(60, 0);
        Steps(8);
        var shown = stick.joystickBg.Get<CanvasGroup>()!;
        // Makes sure that the stick is caught halfway through its appearing, or the reset would
        // prove nothing.
        Assert.InRange(shown.Alpha, .01f, .99f);
        PLAYER.DisableJoystick();
        Steps(20);
        Assert.Equal(0, shown.Alpha);
    }

    [Fact]
    public void A_press_on_the_interface_never_leads_anybody_even_after_a_tap_on_the_world()
    {
        var button = Cover(new(300, 300));
        // The tap leaves behind a press that began on the world; the next one must be judged by
        // its own beginning.
        Press(free);
        pressed = false;
        Steps(1);
        Press(new(300, 300));
        // The finger leaves the button, which covers 200 to 400 on both axes, and ends over the
        // free world.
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
        // W and D are still down, yet they do not take the stick back after a reset. They must be
        // let go first, as the empty Hold does.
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
        // The key was held all along; it takes effect as soon as the middle is free, without a new
        // press.
        Steps(2);
        Assert.True(stick.IsUsingJoystick());
    }

    [Fact]
    public void The_stick_asks_for_the_point_ahead_and_only_its_aid_leads_along_a_wall()
    {
        using Field field = new(Field.Town);
        Field.Registry.BindPlayer(PLAYER.CurrentActorInfo);
        PLAYER.SetJoyStickEnable(true);
        field.Step();
        var (map, me, stick) = (MapManager.Inst, PLAYER.CurrentActor!, PLAYER.PlayersJoystick);
        map.LoadMapGrid();
        PLAYER.CurrentActorInfo.speed = 5;
        var walker = stick.Object.Get<PlayerJoystick>()!;
        walker.JoystickTouchStart();
        // One unit to the east, then north-east, where only the north is free.
        var east = Pushed(Vector3.UnitX);
        var open = Cell(static (map, x, z) => map.IsWalkableAt(x + 1, z));
        me.Transform.Position = open;
        walker.JoystickMove(east);
        // The height is left out of the comparison, since the cell is given with a y of 0.
        Assert.Equal(new(open.X + 1, 0, open.Z), NET.GAME_REQ.mLastMovePoint with { Y = 0 });

        NET.GAME_REQ.ResetPoint();
        // A cell with a wall to the east and north-east and open ground to the north.
        var wall = Cell(static (map, x, z) => map.IsWalkableAt(x, z + 1) && !map.IsWalkableAt(x + 1, z) && !map.IsWalkableAt(x + 1, z + 1));
        me.Transform.Position = wall;
        var slanting = Pushed(Vector3.Normalize(new(1, 0, 1)));
        walker.JoystickMove(slanting);
        // The reset's value is still there, so the walker alone asked for nothing. Through the
        // stick's event the same push slides along the wall to the cell in the north.
        Assert.Equal(-999, NET.GAME_REQ.mLastMovePoint.X);
        stick.OnTouchMove!(slanting);
        Assert.True(Vector3.Distance(wall + Vector3.UnitZ, NET.GAME_REQ.mLastMovePoint with { Y = 0 }) < .01f);

        // The stick's ways are relative to the camera, so the wanted way in the world is turned
        // back by the yaw first. The pattern matches any value and merely names it.
        static Vector2 Pushed(Vector3 way) => Vector3.Transform(way, Angles.About(Vector3.UnitY, -CameraController.Inst.Yaw)) is var v ? new(v.X, v.Z) : default;

        Vector3 Cell(Func<MapManager, int, int, bool> fits)
        {
            for (var x = 0; x < 60; x++)
                for (var z = 0; z < 60; z++)
                    if (map.IsWalkableAt(x, z) && fits(map, x, z)) return new(x, 0, z);
            throw new InvalidOperationException("the town has no such place");
        }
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

    /// <summary>
    /// Replaces the keys held before, so a call without keys lets go of everything. Only the keys
    /// that Read passes on have any effect.
    /// </summary>
    void Hold(params ReadOnlySpan<Key> keys)
    {
        held.Clear();
        foreach (var key in keys) held.Add(key);
        Steps(2);
    }

    /// <summary>
    /// The pointer arrives with the button up and gets two frames there before the press, so the
    /// press begins at that place and not on the way to it.
    /// </summary>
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
        // The cover is 200 wide and high with its middle on the given pixel.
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
