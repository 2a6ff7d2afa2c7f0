namespace ZoneServerLib;

/// <summary>Heals the living allies around its owner, the owner among them.</summary>
public abstract class AllyCureBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    readonly List<FieldObject> allies = [];

    protected virtual long Cure(FieldObject ally) => n;

    /// <summary>The cure for owners of different strength: a share of one of the ally's own attributes.</summary>
    protected long CureByNature(FieldObject ally) => (long)(ally.GetNatureValue((NatureType)x) * (n * Ratio.Unit));

    protected void CureAllies()
    {
        allies.Clear();
        owner.GetAllyInSplash(owner, SplashType.Circle, owner.Position, Vec2.zero, r, 0, 0, allies, 999);
        foreach (var ally in allies)
            ally.DoCure(caster, Cure(ally), buffModel.DispatchCureSKillMsg);
    }
}
