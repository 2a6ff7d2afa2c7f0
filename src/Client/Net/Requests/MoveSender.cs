using Message.Client.Protocol.CGate;

namespace NetWork;

/// <summary>Tells the server where the player's character is heading: a few times a second, path corners at once.</summary>
/// <remarks>Points are ground positions: x and z.</remarks>
sealed class MoveSender
{
    /// <summary>Least change for a point to count as new, in map units.</summary>
    public const float mSendMoveDeltaTime = 0.0001f;

    Vector3 mLastMovePoint, mLastSendPoint;
    float mMoveElapsedTime;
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
        NET.Send(new MSG_CG_CHARACTER_MOVE { X = position.x, Y = position.y });
    }

    /// <summary>Nothing goes out until a new point comes.</summary>
    public void ResetPoint()
    {
        mLastMovePoint = mLastSendPoint = new(-999);
        isForceSend = false;
    }
}
