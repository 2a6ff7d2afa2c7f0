using CustomEventSystem;

/// <summary>Makes the player's character walk where the joystick points.</summary>
public class PlayerJoystick : Script
{
    /// <summary>So little is a new point for the server, and none for the eye.</summary>
    const float Nudge = .001f;
    const float mChangedDelta = .05f;

    Transform? mTrans;
    Vector2 mLastOffset;
    bool mEnable;

    static float Yaw => CameraController.Inst.Yaw;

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
        if (FindTarget(ToWorld(direction)) is { } target && MapManager.Inst.IsWalkable(target)) NET.GAME_REQ.Move(MakeNew(target));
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
        joystick.OnTouchMove += SlideAlongWalls;
    }

    // What blocks the way asks for nothing. The axes of the map lead along walls: the nearer one first, the other if it isn't far off.
    void SlideAlongWalls(Vector2 direction)
    {
        const float leastCosine = .5f;
        var way = ToWorld(direction);
        if (FindTarget(way) is not { } ahead || MapManager.Inst.IsWalkable(ahead)) return;
        Vector3 alongX = new(MathF.Sign(way.X), 0, 0), alongZ = new(0, 0, MathF.Sign(way.Z));
        var isNearX = MathF.Abs(way.X) >= MathF.Abs(way.Z);
        foreach (var axis in (ReadOnlySpan<Vector3>)[isNearX ? alongX : alongZ, isNearX ? alongZ : alongX])
        {
            if (Vector3.Dot(axis, way) < leastCosine || FindTarget(axis) is not { } aside || !MapManager.Inst.IsWalkable(aside)) continue;
            var back = Vector3.Transform(axis, Angles.About(Vector3.UnitY, -Yaw));
            JoystickMove(new(back.X, back.Z));
            return;
        }
    }

    static Vector3 ToWorld(Vector2 direction) =>
        Angles.Normalize(Vector3.Transform(new(direction.X, 0, direction.Y), Angles.About(Vector3.UnitY, Yaw)));

    // Where the character will be when the next report to the server is due.
    Vector3? FindTarget(Vector3 way)
    {
        var actor = PLAYER.CurrentActor;
        if (actor == null || PLAYER.mapTransforming || !mEnable) return null;
        if (mTrans == null) mTrans = actor.Transform;
        return mTrans.Position + way * (PLAYER.CurrentActorInfo.speed * NET.GAME_REQ.mSendMoveInterval);
    }

    // A point counts as new only if both its coordinates are: along an axis of the map the server would hear of nothing.
    static Vector3 MakeNew(Vector3 target)
    {
        var sent = NET.GAME_REQ.mLastSendPoint;
        if (MathF.Abs(target.X - sent.X) <= NET.GAME_REQ.mSendMoveDeltaTime) target.X = Beside(target with { X = sent.X + Nudge }) ? sent.X + Nudge : sent.X - Nudge;
        if (MathF.Abs(target.Z - sent.Z) <= NET.GAME_REQ.mSendMoveDeltaTime) target.Z = Beside(target with { Z = sent.Z + Nudge }) ? sent.Z + Nudge : sent.Z - Nudge;
        return target;

        static bool Beside(Vector3 point) => MapManager.Inst.IsWalkable(point);
    }
}
