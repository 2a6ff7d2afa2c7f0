/// <summary>Puts the actor's object on the ground below its place on the map.</summary>
[Unbuilt]
sealed class ActorPlace(Actor actor) : ActorSide(actor)
{
    public readonly Vec2 mPosition = new();
    // Off every map, so that the first placement always happens.
    public readonly Vec2 lastPosition = new(-1, -1);
    public Vector3 viewPosition { get; private set; }

    public void BindPosition(bool isInfoUpdatePos, bool forceUpdate) { }
    public void UpdatePositionY(float y) { }
    public bool IsInSmallGrid() => false;
}
