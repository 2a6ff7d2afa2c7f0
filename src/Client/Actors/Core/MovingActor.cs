using BattleClientLib;

/// <summary>An actor that stands somewhere on the map, walks and turns.</summary>
public abstract class MovingActor : RecordActor
{
    public Actor.RunType runType;
    /// <summary>Degrees toward which the actor turns; 0 looks along +y of the map, 90 along +x.</summary>
    public float lookAngle;

    protected internal FsmManager fsmManager = null!;

    internal ActorPlace Place => field ??= new(this);
    internal ActorWalk Walk => field ??= new(this);
    internal ActorFacing Facing => field ??= new(this);

    /// <summary>Goods have none.</summary>
    public FsmManager FsmManager => fsmManager;
    /// <summary>The local player's own. Heroes never are: their owner stands in a field of their own.</summary>
    public bool IsMyActor => mInfo.uid != 0 && mInfo.uid == PLAYER.uid || this == PLAYER.CurrentActor;

    /// <summary>Where the actor shows on the map: the object itself, no copy.</summary>
    public Vec2 Position => Place.mPosition;
    public Vec2 LastPosition => Place.lastPosition;
    public Vector3 ViewPos => Place.viewPosition;

    public void BindPosition(bool isInfoUpdatePos, bool forceUpdate) => Place.BindPosition(isInfoUpdatePos, forceUpdate);
    public void UpdatePositionY(float y) => Place.UpdatePositionY(y);
    public abstract void UpdateTitlePosition();
    public bool IsInSmallGrid() => Place.IsInSmallGrid();

    /// <summary>A movement that the server reports.</summary>
    public virtual void SetupMovement(float posX, float posY, float destX, float destY) => Walk.UpdateMovement(posX, posY, destX, destY);
    /// <summary>A movement that the client begins.</summary>
    public void SetupMovementClient(float destX, float destY) => Walk.UpdateMovement(Position.x, Position.y, destX, destY);
    public void InitPath(Vec2 from, Vec2 to) => Walk.InitPath(from, to);
    public void OnMoveStart() => Walk.OnMoveStart();
    public void Move(float deltaTime) => Walk.Move(deltaTime);
    public void OnMove(float deltaTime) => Walk.OnMove(deltaTime);
    public bool CheckMoveEnd() => Walk.CheckMoveEnd();
    public void OnMoveStop() => BroadCastStop();
    public void BroadCastMove() => mInfo.cPos.CopyValue(Position);
    public void BroadCastStop() => Walk.BroadCastStop();
    public void SetDuration(float duration) => Walk.mDuration = duration;
    public void SetDestination(Vec2 dest) => Walk.SetDestination(dest);
    public bool CheckDestination() => Walk.needChangePathDestination;
    public float CalculateDuration(float distance, float speed) => distance / speed;
    public void SetSpeed(float speed)
    {
        if (ActorInfo.IsSane(mInfo.id, speed)) mInfo.speed = speed;
    }

    public void SetRunType(Actor.RunType type) => runType = type;

    public virtual void PlayRunAnim() =>
        PlayAnim(runType == Actor.RunType.RunStop ? "astd" : mInfo.isBattleMode ? "arun" : "run", false, true);

    public void SetForward(MovingActor target) => SetForward(Position, target.Position);
    public void SetForward(Vec2 start, Vec2 end) => Facing.SetForward(start, end);
    public void SetForward(float forwardX, float forwardY) => Facing.SetForward(forwardX, forwardY);
    protected virtual void InitDungeonForward() => Facing.InitDungeonForward();
}
