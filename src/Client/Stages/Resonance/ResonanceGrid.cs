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
    public void SetHero(ActorPreview? actor)
    {
        CurHero = actor;
        if (actor == null) return;
        actor.Transform.SetParent(Transform, false);
        (actor.Transform.LocalPosition, actor.Transform.LocalEulerAngles) = (Vector3.Zero, Vector3.Zero);
    }
}
