namespace ZoneServerLib;

/// <summary>While its owner is weak, healing does its caster more good.</summary>
public sealed class BeCuredEnhanceOnHpLessBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : SwitchedBuff(by, on, level, row)
{
    protected override void Update(float dt)
    {
        if (Tick(dt))
            Switch(owner.HpLessThanRate((int)c));
    }

    protected override void Apply() => caster.AddNatureAddedValue(NatureType.PRO_BECURED_ENHANCE, n, buffModel.Notify);

    protected override void Withdraw() => caster.AddNatureAddedValue(NatureType.PRO_BECURED_ENHANCE, -n, false);
}
