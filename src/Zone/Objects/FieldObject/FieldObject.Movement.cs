namespace ZoneServerLib;

public partial class FieldObject
{
    /// <summary>One vector for all readings: copy what is kept.</summary>
    public Vec2 Position => moveHandler.CurPosition;
    public Vec2 TmpVec => moveHandler.TmpVec;
    public bool IsMoving => moveHandler.IsMoving;
    public int GenAngle { get => moveHandler.GenAngle; set => moveHandler.GenAngle = value; }

    public void SetPosition(Vec2 position) => moveHandler.SetPosition(position.x, position.y);

    public bool CanMove() => throw new NotImplementedException();

    public void SetDestination(Vec2 destination, MoveType type) => throw new NotImplementedException();

    public void OnMoveStart(float speedScale) => throw new NotImplementedException();

    public void Move(float dt) => throw new NotImplementedException();

    /// <returns>Whether the way ends here: at its end, or because the object cannot move.</returns>
    public virtual bool OnMove(float dt) => throw new NotImplementedException();

    public void OnMoveStop() => throw new NotImplementedException();

    public bool CheckDestination() => throw new NotImplementedException();

    public bool CheckPathEnd() => throw new NotImplementedException();

    public float GetMoveDistance() => throw new NotImplementedException();

    public void Transmit(Vec2 destination) => throw new NotImplementedException();

    public void BroadCastMove() => throw new NotImplementedException();

    public void BroadCastStop() => throw new NotImplementedException();

    public bool IsInSmallGrid() => throw new NotImplementedException();

    public bool UseDynamicGrid() => throw new NotImplementedException();

    public Vec2 RandomDes() => throw new NotImplementedException();

    /// <returns>The vector from here to the point; nothing changes.</returns>
    public Vec2 SetObjectAngle(float x, float y) => throw new NotImplementedException();
}
