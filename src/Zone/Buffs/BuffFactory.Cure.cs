namespace ZoneServerLib;

public static partial class BuffFactory
{
    static BaseBuff? CreateCure(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel) =>
        buffModel.BuffType switch
        {
            BuffType.AddHpByRatioOfTotalDamage => new AddHpByRatioOfTotalDamageBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddHpRateWithBuff => new AddHpRateWithBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddHpRateWithCasterMaxHpRatioOnInBuff => new AddHpRateWithCasterMaxHpRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.Cure => new CureBuff(caster, owner, skillLevel, buffModel),
            BuffType.CureOnce => new CureOnceBuff(caster, owner, skillLevel, buffModel),
            BuffType.CureSelf => new CureSelf(caster, owner, skillLevel, buffModel),
            BuffType.CureSelfOnce => new CureSelfOnceBuff(caster, owner, skillLevel, buffModel),
            BuffType.CureRateSelf => new CureRateSelf(caster, owner, skillLevel, buffModel),
            BuffType.CureRateSelfOnHpLess => new CureRateSelfOnHpLessBuff(caster, owner, skillLevel, buffModel),
            BuffType.CureByDamageRatio => new CureByDamageRatioBuff(caster, owner, skillLevel, buffModel),
            _ => null,
        };
}
