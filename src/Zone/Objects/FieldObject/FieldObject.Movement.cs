/*
 * Moves the object by delegating positions, destinations and steps to moveHandler, and broadcasts
 * the result. OnMove is the guarded step that also reports whether the way is over, while CanMove
 * decides over both that step and the move broadcast.
 */
namespace ZoneServerLib;

public partial class FieldObject
{
    /// <summary>One vector for all readings: copy what is kept.</summary>
    public Vec2 Position => moveHandler.CurPosition;
    public Vec2 TmpVec => moveHandler.TmpVec;
    public bool IsMoving => moveHandler.IsMoving;
    public int GenAngle { get => moveHandler.GenAngle; set => moveHandler.GenAngle = value; }

    public void SetPosition(Vec2 position) => moveHandler.SetPosition(position.x, position.y);

    /// <summary>
    /// Disarm and Silent count as control in BeControlled, but they do not stop movement.
    /// </summary>
    public bool CanMove() => !InSkillState && !InBuffState(BuffType.Dizzy) && !InBuffState(BuffType.Fixed);

    public void SetDestination(Vec2 destination, MoveType type) => moveHandler.SetDestination(destination, type);

    public void OnMoveStart(float speedScale)
    {
        // A failure to start is reported and not passed on, so the caller carries on. Without a
        // map only the platform log can take it.
        try
        {
            moveHandler.MoveStart(speedScale);
        }
        catch (Exception error)
        {
            if (currentMap == null) PlatformLog.Error(error.ToString());
            else currentMap.Report(error);
        }
    }

    /// <summary>
    /// Steps without asking CanMove and without reporting the end; OnMove does both.
    /// </summary>
    public void Move(float dt) => moveHandler.Move(dt);

    /// <returns>Whether the way ends here: at its end, or because the object cannot move.</returns>
    public virtual bool OnMove(float dt)
    {
        if (!CanMove()) return true;
        moveHandler.Move(dt);
        return moveHandler.CheckPathEnd();
    }

    public void OnMoveStop() => moveHandler.MoveStop();

    public bool CheckDestination() => moveHandler.CheckDestination();

    public bool CheckPathEnd() => moveHandler.CheckPathEnd();

    public float GetMoveDistance() => moveHandler.MoveDistance;

    public void Transmit(Vec2 destination)
    {
        moveHandler.Transmit(destination);
        // Sent after the jump, so that the message is filled from the handler's state as the jump
        // left it.
        BroadCastMove();
    }

    public void BroadCastMove()
    {
        // An object that is casting, dizzy or fixed announces no movement.
        if (!CanMove()) return;
        var position = Position;
        BroadCast(new MSG_GC_FieldObject_MOVE
        {
            InstanceId = instanceId,
            PoxX = position.x,
            PoxY = position.y,
            DestPosX = moveHandler.MoveToPosition.x,
            DestPosY = moveHandler.MoveToPosition.y,
            Speed = moveHandler.MoveSpeed,
        });
    }

    public void BroadCastStop()
    {
        var position = Position;
        BroadCast(new MSG_ZGC_CHARACTER_STOP { InstanceId = instanceId, PoxX = position.x, PoxY = position.y });
    }

    public bool IsInSmallGrid() => this.IsGround(Position);

    /// <summary>
    /// False without a map, whatever the object is.
    /// </summary>
    public bool UseDynamicGrid() => (IsHero || IsMonster || IsPlayer || IsRobot) && currentMap is { UseDynamicGrid: true };

    /// <returns>The vector from here to the point; nothing changes.</returns>
    public Vec2 SetObjectAngle(float x, float y) => Position.GetAngle(x, y);
}
