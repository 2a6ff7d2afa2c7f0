namespace Formation;

/// <summary>A tile of the stage, lit while a hero may be dropped there.</summary>
public class FormationGrid : Script
{
    [NotStored] public int PosIndex { get; private set; }
    /// <summary>None on an empty tile.</summary>
    [NotStored] public LineUpHero? CurHero { get; private set; }

    public bool IsEmpty() => CurHero == null;
    public void SetPosIndex(int index) => PosIndex = index;
    public void SetHero(LineUpHero? actor) => CurHero = actor;

    [Unbuilt] public void SetSelectEffect() { }
    [Unbuilt] public void CancleSelect() { }
}
