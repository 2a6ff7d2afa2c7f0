namespace ZoneServerLib;

public static partial class BuffFactory
{
    static BaseBuff? CreateAttribute(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel) =>
        buffModel.BuffType switch
        {
            BuffType.AddHit => new AddHitBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddImp => new AddImpBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddResistance => new AddResistanceBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddPoisonMoreDamage => new AddPoisonMoreDamage(caster, owner, skillLevel, buffModel),
            BuffType.DamageMoreToControlled => new DamageMoreToControlledBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddHitRatio => new AddHitRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddImpRatio => new AddImpRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddResRatio => new AddResRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddMulCritical => new AddMulCriticalRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddMaxHp => new AddMaxHpBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddMaxHPRatio => new AddMaxHPRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddNatureRatioByNatureOnFullHp => new AddNatureRatioByNatureOnFullHpBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddNatureRatioWhileHaveNotDebuff => new AddNatureRatioWhileHaveNotDebuffBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddNatureRatioByTypeBuffCount => new AddNatureRatioByTypeBuffCountBuff(caster, owner, skillLevel, buffModel),
            BuffType.BeCuredEnhanceOnTargetHpLess => new BeCuredEnhanceOnHpLessBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddNormalSkill1Energy => new AddNormalSkill1EnergyBuff(caster, owner, skillLevel, buffModel),
            _ => null,
        };
}
