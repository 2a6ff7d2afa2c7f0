using Message.Client.Protocol.CGate;

namespace NetWork;

/// <summary>Tells the server where the player's character is heading: a few times a second, path corners at once.</summary>
/// <remarks>Points are ground positions: x and z.</remarks>
sealed class MoveSender
{
    /// <summary>Least change for a point to count as new, in map units.</summary>
    public const float mSendMoveDeltaTime = 0.0001f;

    /// <summary>Seconds; whoever stands for so long isn't on any way.</summary>
    public const float Rest = 1;
    /// <summary>Map units that nobody sees.</summary>
    const float Near = 0.1f;

    Vector3 mLastMovePoint, mLastSendPoint;
    // Where the server has the character, or leads it; not known yet in a new place.
    (float X, float Y)? told;
    float mMoveElapsedTime, stoodFor;
    bool isForceSend;

    /// <summary>Least seconds between two reports.</summary>
    public float Interval { get; set; } = 0.2f;
    public Vector3 LastSendPoint => mLastSendPoint;
    public Vector3 LastMovePoint => mLastMovePoint;

    // One axis alone doesn't count.
    bool IsNew => MathF.Abs(mLastMovePoint.X - mLastSendPoint.X) > mSendMoveDeltaTime && MathF.Abs(mLastMovePoint.Z - mLastSendPoint.Z) > mSendMoveDeltaTime;

    public void Move(Vector3 hitPoint) => PLAYER.Move(ref hitPoint, ref mLastMovePoint);

    /// <summary>Goes out with the next frame, however near and soon it is.</summary>
    public void UpdateBattleMoveLastPoint(float x, float y)
    {
        (mLastMovePoint.X, mLastMovePoint.Z) = (x, y);
        isForceSend = true;
    }

    /// <param name="deltaTime">Seconds.</param>
    public void Process(float deltaTime)
    {
        if (PLAYER.mapTransforming) return;
        mMoveElapsedTime += deltaTime;
        if (!isForceSend && (!IsNew || mMoveElapsedTime < Interval)) return;
        mMoveElapsedTime = 0;
        mLastSendPoint = mLastMovePoint;
        isForceSend = false;
        var (x, y) = (mLastMovePoint.X, mLastMovePoint.Z);
        var record = NetMsgPoolManager.REQ_MoveMsgPool.Get();
        (record.X, record.Y) = (x, y);
        told = (x, y);
        var isTaken = NET.Send(record);
        var actor = PLAYER.CurrentActor;
        if (actor != null) actor.SaveSyncPath(x, y);
        if (!isTaken) NetMsgPoolManager.REQ_MoveMsgPool.Recycle(record);
    }

    /// <summary>Counts the current point as sent.</summary>
    public void StopSendMoveMsg() => (mLastSendPoint.X, mLastSendPoint.Z) = (mLastMovePoint.X, mLastMovePoint.Z);

    public void ReqStopMove()
    {
        isForceSend = false;
        mMoveElapsedTime = 0;
        var position = PLAYER.CurrentActor!.LastPosition;
        told = (position.x, position.y);
        NET.Send(new MSG_CG_CHARACTER_MOVE { X = position.x, Y = position.y });
    }

    /// <summary>The server leads the character there. Whether it goes all the way is the player's affair.</summary>
    public void OnLed(float x, float y) => told = (x, y);

    /// <summary>For a town. A window that opens on the way, say, keeps the last step from the server, and the others would see the character elsewhere.</summary>
    public void TellPlace(float deltaTime)
    {
        var actor = PLAYER.CurrentActor;
        if (PLAYER.mapTransforming || actor == null || actor.FsmManager.CurFsmState.FsmStateType != FsmStateType.IDLE)
        {
            stoodFor = 0;
            return;
        }
        stoodFor += deltaTime;
        var place = actor.LastPosition;
        var (x, y) = told ??= (place.x, place.y);
        if (stoodFor >= Rest && MathF.Abs(place.x - x) + MathF.Abs(place.y - y) > Near) ReqStopMove();
    }

    /// <summary>Before the server is asked to lead the character: a last step that it heard afterwards would end that way.</summary>
    public void TellPlace()
    {
        Process(Interval);
        TellPlace(Rest);
    }

    /// <summary>Nothing goes out until a new point comes.</summary>
    public void ResetPoint()
    {
        mLastMovePoint = mLastSendPoint = new(-999);
        (told, stoodFor) = (null, 0);
        isForceSend = false;
    }
}
