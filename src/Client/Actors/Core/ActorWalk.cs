/// <summary>Moves the place shown along a path and keeps it in step with the server.</summary>
sealed class ActorWalk(MovingActor actor) : ActorSide<MovingActor>(actor)
{
    // Map units: what is nearer to its destination doesn't run there again.
    const float NearEnough = 0.33f;

    readonly Vec2 mMoveFrom = new(), mMoveCorner = new();
    readonly Queue<Vec2> mPath = [];
    // Progress along the leg, from 0 to 1 and beyond, and what is added to it in a second.
    float mMoveFactor, mMoveFactorSpeed;

    /// <summary>Seconds for the current leg.</summary>
    public float mDuration { get; set; } = 1;
    public bool needChangePathDestination { get; private set; }

    static bool IsFindingPath => PLAYER.isFindPathInClient;

    public void UpdateMovement(float posX, float posY, float destX, float destY)
    {
        if (!ActorInfo.IsSane(Info.id, posX + posY + destX + destY + Info.speed)) return;
        Info.UpdateMoveValue(posX, posY, destX, destY, Info.speed);
        var shown = actor.Position;
        float real = MathF.Sqrt(Vec2.Dis(posX, posY, destX, destY)), seen = MathF.Sqrt(Vec2.Dis(destX, destY, shown));
        if (real == 0 && seen == 0) return;
        if (Info.speed <= 0)
        {
            StandByRecord();
            return;
        }
        var time = real / Info.speed;
        var share = seen / real;
        if (MathF.Abs(seen - real) > 1.1f && MathF.Abs(share * time - time) > 0.6f && share is > 1.2f or < 0.8f) actor.BindPosition(true, false);
        if (actor.IsMyActor)
        {
            if (Vec2.Dis(destX, destY, shown) < NearEnough * NearEnough) return;
            if (!PLAYER.IsUsingJoystick && !IsFindingPath) PLAYER.isFindPathInServer = true;
        }
        mDuration = time;
        // Players have but one way to run.
        actor.FsmManager.SetNextFsmStateType(Info.isBattleMode && !Info.IsPC ? FsmStateType.RUN_IN_BATTLE : FsmStateType.RUN, true, null);
    }

    public void OnMoveStart()
    {
        InitPath(actor.Position, Info.dPos);
        ReportCorner();
        InitMoveValue();
        actor.runType = Actor.RunType.Normal;
        // A stunned one goes nowhere: he is only put where he belongs, and no blow of his would turn him back.
        if (actor is Actor fighter && fighter.InBuffState(BuffType.Dizzy)) return;
        actor.SetForward(mMoveFrom, mMoveCorner);
        actor.PlayRunAnim();
    }

    public void InitPath(Vec2 from, Vec2 to)
    {
        mPath.Clear();
        // The object itself: a later change of the destination still reaches the queue.
        if (!IsFindingPath || !actor.IsMyActor) mPath.Enqueue(to);
        mMoveFrom.CopyValue(from);
        mMoveCorner.CopyValue(to);
        needChangePathDestination = false;
    }

    public void InitMoveValue()
    {
        mMoveFactor = 0;
        // All others take as long as the server reckons, so that they stay in step with it.
        if (Info.IsNPC || actor.IsMyActor) mDuration = Info.speed > 0 ? Vec2.GetDistance(mMoveFrom, mMoveCorner) / Info.speed : float.PositiveInfinity;
        if (!float.IsFinite(mDuration)) Stand();
        else if (mDuration > 0) mMoveFactorSpeed = 1 / mDuration;
        else mMoveFactor = 1;
    }

    public void Move(float deltaTime)
    {
        mMoveFactor += deltaTime * mMoveFactorSpeed;
        var t = Math.Clamp(mMoveFactor, 0, 1);
        var position = actor.Position;
        (position.x, position.y) = (mMoveFrom.x * (1 - t) + mMoveCorner.x * t, mMoveFrom.y * (1 - t) + mMoveCorner.y * t);
    }

    public void OnMove(float deltaTime)
    {
        if (PLAYER.mapTransforming && actor.IsMyActor) return;
        Move(deltaTime);
        actor.BroadCastMove();
    }

    public bool CheckMoveEnd()
    {
        if (actor.Position != mMoveCorner) return false;
        if (!mPath.TryDequeue(out var next)) return true;
        mMoveFrom.CopyValue(mMoveCorner);
        mMoveCorner.CopyValue(next);
        InitMoveValue();
        if (mMoveFrom == mMoveCorner) return false;
        if (actor.IsMyActor) Report(mMoveCorner);
        actor.SetForward(mMoveFrom, mMoveCorner);
        return false;
    }

    public void BroadCastStop()
    {
        if (IsFindingPath && actor.IsMyActor) Report(actor.Position);
    }

    public void SetDestination(Vec2 dest)
    {
        Info.dPos.CopyValue(dest);
        if (!Vec2.VeryClose(Info.cPos, Info.dPos)) needChangePathDestination = true;
    }

    /// <summary>Ends every way: the actor is where its record says.</summary>
    public void StandByRecord()
    {
        actor.BindPosition(true, false);
        Stand();
    }

    // Who can't move has arrived.
    void Stand()
    {
        mPath.Clear();
        mMoveFrom.CopyValue(actor.Position);
        mMoveCorner.CopyValue(actor.Position);
        mMoveFactor = 1;
    }

    void ReportCorner()
    {
        if (IsFindingPath && actor.IsMyActor) Report(mMoveCorner);
    }

    static void Report(Vec2 point) => NET.GAME_REQ.UpdateBattleMoveLastPoint(point.x, point.y);
}
