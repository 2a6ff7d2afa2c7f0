namespace ZoneServerLib;

public static partial class BuffFactory
{
    static BaseBuff? CreateProtection(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel) =>
        buffModel.BuffType switch
        {
            BuffType.Invincible => new InvincibleBuff(caster, owner, skillLevel, buffModel),
            BuffType.Silent => new SilentBuff(caster, owner, skillLevel, buffModel),
            BuffType.Sneer => new SneerBuff(caster, owner, skillLevel, buffModel),
            BuffType.RefuseDebuff => new RefuseDebuffBuff(caster, owner, skillLevel, buffModel),
            BuffType.IgnoreDebuff => new IgnoreDebuffBuff(caster, owner, skillLevel, buffModel),
            BuffType.IgnoreControl => new IgnoreControlBuff(caster, owner, skillLevel, buffModel),
            BuffType.IgnoreDamage => new IgnoreDamageBuff(caster, owner, skillLevel, buffModel),
            BuffType.IgnoreLessDamage => new IgnoreLessDamageBuff(caster, owner, skillLevel, buffModel),
            BuffType.IgnoreSkillDamageAndReboundOnce => new IgnoreSkillDamageAndReboundOnceBuff(caster, owner, skillLevel, buffModel),
            BuffType.EscapeFromDeath => new EscapeFromDeath(caster, owner, skillLevel, buffModel),
            BuffType.NormalAttackDamage => new NormalAttackDamageBuff(caster, owner, skillLevel, buffModel),
            BuffType.SkillAttackDamage => new SkillAttackDamageBuff(caster, owner, skillLevel, buffModel),
            BuffType.RefuseRealBodyEnemy => new RefuseRealBodyEnemyBuff(caster, owner, skillLevel, buffModel),
            BuffType.NormalSkill1RefuseAddEnergy => new NormalSkill1RefuseAddEnergyBuff(caster, owner, skillLevel, buffModel),
            BuffType.Freeze => new FreezeBuff(caster, owner, skillLevel, buffModel),
            BuffType.StoneShield => new StoneShield(caster, owner, skillLevel, buffModel),
            BuffType.RefuseCastSkillWithDomain => new RefuseCastSkillWithDomainBuff(caster, owner, skillLevel, buffModel),
            BuffType.Fixed => new FixedBuff(caster, owner, skillLevel, buffModel),
            BuffType.Shield or BuffType.Shield_Spider or BuffType.Shield_WhiteTiger_Self or BuffType.Shield_WhiteTiger_Ally =>
                new ShieldBuff(caster, owner, skillLevel, buffModel),
            BuffType.ShieldDamageRebound => new ShieldDamageReboundBuff(caster, owner, skillLevel, buffModel),
            BuffType.IgnoreAttackLockHP => new IgnoreAttackLockHPBuff(caster, owner, skillLevel, buffModel),
            BuffType.FrozenSkill => new FrozenSkillBuff(caster, owner, skillLevel, buffModel),
            BuffType.Poison => new PoisonBuff(caster, owner, skillLevel, buffModel),
            BuffType.PoisonDGB => new PosionDGBBuff(caster, owner, skillLevel, buffModel),
            BuffType.HitNearby => new HitNearby(caster, owner, skillLevel, buffModel),
            BuffType.Splash => new SplashBuff(caster, owner, skillLevel, buffModel),
            _ => null,
        };
}
