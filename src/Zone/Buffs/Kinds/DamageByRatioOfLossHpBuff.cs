namespace ZoneServerLib;

/// <summary>Damage that grows with the hit points its caster has lost.</summary>
public sealed class DamageByRatioOfLossHpBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : OnceBuff(by, on, level, row)
{
    protected override void Act()
    {
        var lost = caster.GetMaxHp() - caster.GetHp();
        owner.DoSpecDamage(caster, DamageType.Skill, (long)(m * (lost * Ratio.Unit)), null);
    }
}
