/// <summary>Moves the place shown along a path and keeps it in step with the server.</summary>
[Unbuilt]
sealed class ActorWalk(Actor actor) : ActorSide(actor)
{
    /// <summary>Seconds for the current leg.</summary>
    public float mDuration { get; set; } = 1;
    public bool needChangePathDestination { get; private set; }

    public void UpdateMovement(float posX, float posY, float destX, float destY) { }
    public void InitPath(Vec2 from, Vec2 to) { }
    public void InitMoveValue() { }
    public void OnMoveStart() { }
    public void Move(float deltaTime) { }
    public void OnMove(float deltaTime) { }
    public bool CheckMoveEnd() => true;
    public void BroadCastStop() { }
    public void SetDestination(Vec2 dest) { }
}
