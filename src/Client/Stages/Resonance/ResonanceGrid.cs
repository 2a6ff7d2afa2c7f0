namespace Resonance;

/// <summary>A stand for one hero.</summary>
public class ResonanceGrid : Script
{
    [NotStored] public int PosIndex { get; private set; }
    /// <summary>None on an empty stand.</summary>
    [NotStored] public ActorPreview? CurHero { get; private set; }

    public bool IsEmpty() => CurHero == null;
    public void SetPosIndex(int index) => PosIndex = index;
    /// <summary>Puts the hero on the stand.</summary>
    [Unbuilt] public void SetHero(ActorPreview? actor) => CurHero = actor;
}
