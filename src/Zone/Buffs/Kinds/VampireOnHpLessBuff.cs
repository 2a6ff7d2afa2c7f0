namespace ZoneServerLib;

/// <summary>Steals life only while the owner has little of its own left.</summary>
public sealed class VampireOnHpLessBuff : VampireBuff
{
    readonly float hpRatio;

    public VampireOnHpLessBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row) => hpRatio = n * Ratio.Unit;

    public override void SpecLogic(object? param)
    {
        if (!((float)owner.GetHp() / owner.GetMaxHp() > hpRatio)) base.SpecLogic(param);
    }
}
