namespace ZoneServerLib;

public sealed class BleedBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    protected override void Update(float dt)
    {
        if (Tick(dt))
            owner.DoSpecDamage(caster, DamageType.Bleed, m, Id);
    }
}
