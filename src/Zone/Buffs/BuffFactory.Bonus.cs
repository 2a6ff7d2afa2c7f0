namespace ZoneServerLib;

public static partial class BuffFactory
{
    static BaseBuff? CreateBonus(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel) =>
        buffModel.BuffType switch
        {
            BuffType.AddAttack => new AddAttackBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddDefence => new AddDefenceBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddArmour => new AddArmourBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddFlee => new AddFleeBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddCritical => new AddCriticalBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddFinalFleeRatio => new AddFinalFleeRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddBurnMoreDamage => new AddBurnMoreDamageBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddDefSDam => new AddDefSDamBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddDefADam => new AddDefADamBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddDamageRatio => new AddDamageRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddADam => new AddADamBuf(caster, owner, skillLevel, buffModel),
            BuffType.AddDam => new AddDamBuf(caster, owner, skillLevel, buffModel),
            BuffType.BeCuredEnhance => new AddBeCuredEnhanceBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddDamageFixed => new AddDamageFixedBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddBleedMoreDamage => new AddBleedMoreDamageBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddCasterNatureRatioExtraDamage => new AddCasterNatureRatioExtraDamageBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddDamageValue => new AddADamageValueBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddFleeRatio => new AddFleeRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddCriticalRate => new AddCriticalRateBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddAttackRatio => new AddAttackRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddCriticalRatio => new AddCriticalRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddDefenceRatio => new AddDefenceRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddAttackWithBuff => new AddAttackWithBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddFleeSkillOnHpGreat => new AddFleeSkillOnHpGreatBuff(caster, owner, skillLevel, buffModel),
            BuffType.AddBodyEnergyPerTime => new AddBodyEnergyPerTimeBuff(caster, owner, skillLevel, buffModel),
            BuffType.Vampire => new VampireBuff(caster, owner, skillLevel, buffModel),
            BuffType.VampireOnHpLess => new VampireOnHpLessBuff(caster, owner, skillLevel, buffModel),
            _ => null,
        };
}
