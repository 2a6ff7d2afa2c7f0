/*
 * Polls the touches, or the mouse where the device isn't mobile, and sorts them into taps on
 * actors and statues and drags for the joystick. OnUpdate sees to the dimming first, then sends
 * each touch through CreateTouchMsg, which drops what belongs to the interface, to ProcessTouch.
 * That keeps the Down in startTouchDownMsg: a Move far enough from it hands the finger to
 * PLAYER.PlayersJoystick, and an Up that is no drag becomes a tap. While isJoystickTouch is set,
 * startTouchDownMsg belongs to the joystick's finger, so ResetJoystickInput clears both together.
 */
using CustomEventSystem;

/// <summary>Turns touches of the world into walking and choosing, and dims the screen when there are none.</summary>
public class InputManager : Singleton<InputManager>
{
    /// <summary>Pixels from the touch until it is a drag.</summary>
    const float DragX = 10, DragY = 5;
    const float PickReach = 60;

    // By the place in the frame's list, not by finger: it went down on the world.
    static readonly bool[] mTouchWorks = new bool[10];

    readonly List<Hit> hits = [];
    int raycastMask;
    float notTouchTime;
    Vector2 mouse;
    TouchMsg? startTouchDownMsg;
    bool isJoystickTouch;

    static InputManager() => FrameLoop.Resetting += static () => Array.Clear(mTouchWorks);

    static InputFrame Input => Screen.Input;

    public static int GetTouchCount()
    {
        if (Device.IsMobile) return Touches.Count;
        // The frame of the release counts as a touch too, or the Up would not get as far as
        // ProcessTouch.
        return Input.IsHeld(0) || Input.WentUp(0) ? 1 : 0;
    }

    public static void GetTouchMsg(int index, out TouchMsg? msg)
    {
        msg = null;
        if (!Device.IsMobile)
        {
            // WentDown is asked before IsHeld, so a button that is already held in its first frame
            // gives Down and not Move.
            var type = Input.WentDown(index) ? TouchType.Down : Input.IsHeld(index) ? TouchType.Move : Input.WentUp(index) ? TouchType.Up : TouchType.None;
            msg = new() { Type = type, Position = new(Input.Mouse, 0) };
        }
        else if (index < Touches.Count)
        {
            var touch = Touches.All[index];
            var type = touch.Phase switch
            {
                TouchPhase.Began => TouchType.Down,
                TouchPhase.Moved or TouchPhase.Stationary => TouchType.Move,
                TouchPhase.Ended => TouchType.Up,
                _ => TouchType.None,
            };
            msg = new() { Type = type, Position = new(touch.Position, 0), fingerId = touch.Finger };
        }
    }

    public void GetTouchByFingerId(int fingerId, out TouchMsg? msg)
    {
        for (var i = 0; i < GetTouchCount(); i++)
        {
            GetTouchMsg(i, out msg);
            if (msg?.fingerId == fingerId) return;
        }
        // The loop leaves the last finger it looked at in msg, so msg is emptied when none
        // matched.
        msg = null;
    }

    /// <summary>None for a touch that isn't the world's.</summary>
    public TouchMsg? CreateTouchMsg(int index)
    {
        try
        {
            GetTouchMsg(index, out var msg);
            if (msg == null) return null;
            msg.isTouchUI = IsTouchHoverUGUI(msg.fingerId);
            // There is room for ten touches: index 10 throws here, lands in the catch below, is
            // logged and gives null.
            ref var works = ref mTouchWorks[index];
            if (msg.Type == TouchType.Up)
            {
                // An Up is judged by where its Down fell and not by what lies under it now. A
                // finger that began on the world and is lifted over a panel still gets through, so
                // the joystick is let go.
                var worked = works;
                works = false;
                return worked ? msg : null;
            }
            if (msg.Type == TouchType.Down) works = !msg.isTouchUI;
            if (!msg.isTouchUI) return msg;
            // Else the next drag off a panel would begin where the world was tapped before.
            if (msg.Type == TouchType.Down && !isJoystickTouch && startTouchDownMsg?.fingerId == msg.fingerId) startTouchDownMsg = null;
        }
        catch (Exception e)
        {
            EngineLog.Info($"InputManager  touchId: {index} Array Length:{mTouchWorks.Length}");
            EngineLog.Error(e.Message);
        }
        return null;
    }

    public void ProcessTouch(TouchMsg? msg)
    {
        switch (msg?.Type)
        {
            case TouchType.Down:
                // A second finger that goes down while the joystick is in use must not replace the
                // start, by which IsTouchHoverUGUI knows the joystick's finger.
                if (!isJoystickTouch) startTouchDownMsg = msg;
                break;
            case TouchType.Move:
                if (!msg.isTouchUI && startTouchDownMsg != null) Drag(msg, startTouchDownMsg);
                break;
            case TouchType.Up when !isJoystickTouch:
                // On a slow machine a whole drag lies between two frames.
                if (startTouchDownMsg == null || !IsDrag(msg, startTouchDownMsg)) Tap(new(msg.Position.X, msg.Position.Y));
                break;
            case TouchType.Up:
                // Another finger's Up gives false here, and the joystick stays with its own.
                if (PLAYER.PlayersJoystick.OnBgTouchUp(msg)) ResetJoystickInput();
                break;
        }
    }

    /// <summary>False for the finger that drives the joystick.</summary>
    public bool IsTouchHoverUGUI(int fingerId) =>
        !(isJoystickTouch && startTouchDownMsg?.fingerId == fingerId) && InterfaceEvents.IsPointerOver(fingerId);

    /// <summary>
    /// Joystick calls this after a pause, so that the start is where the finger is by then.
    /// </summary>
    public void UpdateStartTouchMsg(TouchMsg? msg) => startTouchDownMsg = msg;

    public void ResetJoystickInput() => (isJoystickTouch, startTouchDownMsg) = (false, null);

    /// <summary>Begins to count anew.</summary>
    public void ResetTouchTime(bool darken)
    {
        notTouchTime = 0;
        SettingConfig.IsDarken = darken;
        if (darken) GameUtil.SetScreenBrightness(SettingConfig.Darkness);
        else GameUtil.RecoveryBrightness();
        CameraController.Inst.CullingMaskHidenEffect(darken);
    }

    /// <summary>
    /// One bit for each of the two layers, as the shift binds tighter than the bar: layers 8 and 9
    /// would give 256 + 512 = 768.
    /// </summary>
    protected override void OnStart() => raycastMask = 1 << CameraLayer.ACTOR_LAYER | 1 << CameraLayer.TOK_LAYER;

    protected override void OnUpdate()
    {
        // Comes before the look at the input, so that a touch in the very frame in which the wait
        // runs out brightens the screen again at once.
        Dim();
        var count = GetTouchCount();
        if (count > 0 || IsMouseOrKeyUsed())
        {
            if (SettingConfig.IsDarken) ResetTouchTime(false);
            notTouchTime = 0;
        }
        for (var i = 0; i < count; i++) ProcessTouch(CreateTouchMsg(i));
        // The joystick is still held though no touch is left, as after a cancelled touch, which
        // brings no Up. Without this the character would walk on.
        if (count > 0 || !isJoystickTouch) return;
        ResetJoystickInput();
        PLAYER.PlayersJoystick.Reset();
    }

    void Dim()
    {
        if (!SettingConfig.DarkenOn)
        {
            if (SettingConfig.IsDarken) ResetTouchTime(false);
            return;
        }
        // The time stands still once the screen is dark, and ResetTouchTime has set it to 0, so
        // the darkening isn't repeated in each frame.
        if (notTouchTime <= SettingConfig.DarkenWaitTime && !SettingConfig.IsDarken) notTouchTime += Time.Delta;
        if (notTouchTime > SettingConfig.DarkenWaitTime) ResetTouchTime(true);
    }

    bool IsMouseOrKeyUsed()
    {
        var moved = Input.Mouse != mouse;
        mouse = Input.Mouse;
        return moved || Input.IsAnythingHeld || Input.Wheel != default;
    }

    void Drag(TouchMsg msg, TouchMsg start)
    {
        if (isJoystickTouch)
        {
            PLAYER.PlayersJoystick.OnBgTouchDrag(msg);
            return;
        }
        if (!IsDrag(msg, start)) return;
        isJoystickTouch = true;
        // The joystick gets the first touch and not the present one, so its base appears where the
        // finger went down. The way made since then counts from the next Move on.
        PLAYER.PlayersJoystick.OnBgTouchDown(start);
    }

    static bool IsDrag(TouchMsg msg, TouchMsg start)
    {
        var way = Vector3.Abs(msg.Position - start.Position);
        // Either direction is enough, and the limit itself is no drag yet: 10 across and 5 up is
        // still a tap, 0 across and 6 up is a drag.
        return way.X > DragX || way.Y > DragY;
    }

    // A statue comes before everybody, and else whoever is nearest. Behind a full screen nobody is met.
    void Tap(Vector2 pixel)
    {
        var camera = CameraController.Inst.CurCamera.OrNull()?.mainCamera;
        if (camera is not { Enabled: true }) return;
        var (origin, direction) = camera.ScreenToRay(pixel);
        Physics.RayAll(new(origin, direction), PickReach, raycastMask, hits);
        if (hits.Count == 0) return;
        Actor? nearest = null;
        // Farther than PickReach, so the first actor met is nearer than this.
        var distance = 10000f;
        foreach (var hit in hits)
        {
            if (hit.Transform.Parent is not { } parent) continue;
            if (parent.Object.Get<CampLeaderStatue>() is { } statue)
            {
                EventManager.Dispatch(EventConst.UI_SELECT_CAMP_LEADER_STATUE, statue.GetWorshipShowData());
                return;
            }
            if (hit.Distance < distance && parent.Object.Get<Actor>() is { } actor) (nearest, distance) = (actor, hit.Distance);
        }
        // If the ray met something but no actor, nearest is null and is passed on as such; a ray
        // that met nothing has returned above.
        PLAYER.SetInput(nearest, default, true);
    }
}
