namespace ZoneServerLib;

public partial class FieldObject
{
    public long AdjustDamage(FieldObject? caster, DamageType damageType, long damage, ref bool immune) => throw new NotImplementedException();

    public long AdjustDamageByCaster(FieldObject? caster, long damage) => throw new NotImplementedException();

    public long AdjustDamageByType(FieldObject? caster, DamageType damageType, long damage, ref bool immune) => throw new NotImplementedException();

    public long AdjustDamageBySelf(long damage, ref bool immune) => throw new NotImplementedException();
}
