namespace ZoneServerLib;

public static partial class BuffFactory
{
    static BaseBuff? CreateControl(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel) =>
        buffModel.BuffType switch
        {
            BuffType.Bleed => new BleedBuff(caster, owner, skillLevel, buffModel),
            BuffType.Burn => new BurnBuff(caster, owner, skillLevel, buffModel),
            BuffType.BleedMore => new BleedMoreBuff(caster, owner, skillLevel, buffModel),
            BuffType.DamageOnce => new DamageOnceBuff(caster, owner, skillLevel, buffModel),
            BuffType.DamageByRatioOfLossHp => new DamageByRatioOfLossHpBuff(caster, owner, skillLevel, buffModel),
            BuffType.DamageRebound => new DamageReboundBuff(caster, owner, skillLevel, buffModel),
            BuffType.Dizzy => new DizzyBuff(caster, owner, skillLevel, buffModel),
            BuffType.Disarm => new DisarmBuff(caster, owner, skillLevel, buffModel),
            BuffType.DeControlledBuff => new DeControlledBuff(caster, owner, skillLevel, buffModel),
            BuffType.DeControlledTime => new DeControlledTimeBuff(caster, owner, skillLevel, buffModel),
            BuffType.DeControlledReduceDmg => new DeControlledReduceDmgBuff(caster, owner, skillLevel, buffModel),
            BuffType.DamageMoreInControlBuff => new DamageMoreInControlBuff(caster, owner, skillLevel, buffModel),
            BuffType.DisableRealBody => new DisableRealBodyBuff(caster, owner, skillLevel, buffModel),
            _ => null,
        };
}
