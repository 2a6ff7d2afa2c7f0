namespace Formation;

/// <summary>A hero of the line-up, on a tile or parked for later.</summary>
public class LineUpHero : Script
{
    /// <summary>-1 while parked.</summary>
    [NotStored] public int CurPosIndex { get; private set; } = -1;
    [NotStored] public ActorPreview? CurActor { get; private set; }

    public void SetCurPosIndex(int index) => CurPosIndex = index;
    public void SetActorPreview(ActorPreview? actor) => CurActor = actor;

    /// <summary>The tile that the hero came from still names it; emptying that one is the caller's business.</summary>
    public void SetParentGrid(FormationGrid grid)
    {
        SetCurPosIndex(grid.PosIndex);
        Place(grid.Transform);
        grid.SetHero(this);
    }

    /// <summary>Parks the hero.</summary>
    public void Reset(Transform? parent)
    {
        SetCurPosIndex(-1);
        Place(parent);
    }

    void Place(Transform? parent)
    {
        Transform.SetParent(parent, false);
        (Transform.LocalPosition, Transform.LocalScale) = (Vector3.Zero, Vector3.One);
    }
}
