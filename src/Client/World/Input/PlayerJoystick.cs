using CustomEventSystem;

/// <summary>Makes the player's character walk where the joystick points.</summary>
public class PlayerJoystick : Script
{
    const float mChangedDelta = .05f;

    Transform? mTrans;
    Vector2 mLastOffset;
    bool mEnable;

    /// <summary>The player takes over from whatever led the character.</summary>
    public void JoystickTouchStart()
    {
        var actor = PLAYER.CurrentActor;
        if (actor == null) return;
        (mTrans, mEnable) = (actor.Transform, true);
        if (!PLAYER.isFindPathInClient && !PLAYER.isFindPathInServer) return;
        PLAYER.isFindPathInClient = PLAYER.isFindPathInServer = false;
        PLAYER.HideAutoFindingEff();
        EventManager.Dispatch(EventConst.TASK_CLEAR_FINDING_DATA);
    }

    public void JoystickMove(Vector2 direction)
    {
        if (FindTarget(ToWorld(direction)) is { } target && MapManager.Inst.IsWalkable(target)) NET.GAME_REQ.Move(target);
    }

    /// <summary>Whether either has changed since the last question.</summary>
    public bool CheckChanged(float curX, float curY)
    {
        var isChanged = MathF.Abs(curX - mLastOffset.X) >= mChangedDelta || MathF.Abs(curY - mLastOffset.Y) >= mChangedDelta;
        mLastOffset = new(curX, curY);
        return isChanged;
    }

    public void CheckMoved(float offsetX, float offsetY) { }
    public void SetJoyStickActive(bool active) => Object.SetActive(active);

    protected override void OnCreate()
    {
        var joystick = Object.Get<Joystick>();
        if (joystick == null) joystick = PLAYER.PlayersJoystick;
        joystick.OnTouchDown += JoystickTouchStart;
        joystick.OnTouchMove += JoystickMove;
    }

    internal static Vector3 ToWorld(Vector2 direction) =>
        Angles.Normalize(Vector3.Transform(new(direction.X, 0, direction.Y), Angles.About(Vector3.UnitY, CameraController.Inst.Yaw)));

    /// <summary>Where the character will be when the next report to the server is due. On a slow machine he'd be there before the next frame, and stand.</summary>
    internal Vector3? FindTarget(Vector3 way)
    {
        var actor = PLAYER.CurrentActor;
        if (actor == null || PLAYER.mapTransforming || !mEnable) return null;
        if (mTrans == null) mTrans = actor.Transform;
        return mTrans.Position + way * (PLAYER.CurrentActorInfo.speed * Math.Max(NET.GAME_REQ.mSendMoveInterval, 2 * Time.Delta));
    }
}
