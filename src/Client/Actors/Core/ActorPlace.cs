/// <summary>Puts the actor's object on the ground below its place on the map.</summary>
sealed class ActorPlace(MovingActor actor) : ActorSide<MovingActor>(actor)
{
    public readonly Vec2 mPosition = new();
    // Off every map, so that the first placement always happens.
    public readonly Vec2 lastPosition = new(-1, -1);
    public Vector3 viewPosition { get; private set; }
    /// <summary>How far the object is shown beside its place, to make room for others.</summary>
    public Vector2 aside;
    /// <summary>Has been given room once; until then nobody has seen him anywhere.</summary>
    public bool isParted;

    /// <summary>On the map, by the rules and as shown.</summary>
    public Vector2 Own => new(viewPosition.X, viewPosition.Z);
    public Vector2 At => Own + aside;

    public void BindPosition(bool isInfoUpdatePos, bool forceUpdate)
    {
        if (isInfoUpdatePos) mPosition.CopyValue(Info.cPos);
        if (mPosition == lastPosition && !forceUpdate) return;
        viewPosition = MapManager.Inst.GetViewPosition(new(mPosition.x, viewPosition.Y, mPosition.y));
        actor.Transform.Position = viewPosition;
        lastPosition.CopyValue(mPosition);
        actor.UpdateTitlePosition();
    }

    public void UpdatePositionY(float y)
    {
        viewPosition = new(mPosition.x, y, mPosition.y);
        actor.Transform.Position = viewPosition;
        BindPosition(true, true);
    }

    public void StandAside()
    {
        actor.Transform.Position = viewPosition + new Vector3(aside.X, 0, aside.Y);
        actor.UpdateTitlePosition();
    }

    // Halves go to the even neighbour.
    public bool IsInSmallGrid() => MapManager.Inst.IsWalkableAt((int)MathF.Round(Info.cPos.x), (int)MathF.Round(Info.cPos.y));
}
