namespace ZoneServerLib;

/// <summary>While its owner is weak, healing does its caster more good.</summary>
public sealed class BeCuredEnhanceOnHpLessBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : SwitchedNatureBuff(by, on, level, row, NatureType.PRO_BECURED_ENHANCE)
{
    protected override int Amount => n;
    protected override FieldObject Bearer => caster;

    protected override void Update(float dt)
    {
        if (Tick(dt)) Switch(owner.HpLessThanRate((int)c));
    }
}
