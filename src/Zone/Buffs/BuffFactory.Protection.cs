/*
 * Maps the types for shields, immunity, refusal, freezing, silence, poison and splash to their
 * classes. CreateBuff asks it third. Some of these types also steer BuffManager by merely being
 * active: Invincible, IgnoreDebuff, RefuseDebuff and IgnoreControl are looked up by type when a
 * new buff is to be added, so their entries here decide what can be refused later.
 */
namespace ZoneServerLib;

public static partial class BuffFactory
{
    /// <summary>
    /// Four shield types share ShieldBuff, yet the row keeps its own type, and BuffManager counts
    /// and searches by that type. A running Shield_Spider therefore does not make
    /// InBuffState(BuffType.Shield) true, and replacing by type leaves the other three kinds alone.
    /// </summary>
    static BaseBuff? CreateProtection(FieldObject by, FieldObject on, int level, BuffModel row) =>
        row.BuffType switch
        {
            BuffType.Invincible => new InvincibleBuff(by, on, level, row),
            BuffType.Silent => new SilentBuff(by, on, level, row),
            BuffType.Sneer => new SneerBuff(by, on, level, row),
            BuffType.RefuseDebuff => new RefuseDebuffBuff(by, on, level, row),
            BuffType.IgnoreDebuff => new IgnoreDebuffBuff(by, on, level, row),
            BuffType.IgnoreControl => new IgnoreControlBuff(by, on, level, row),
            BuffType.IgnoreDamage => new IgnoreDamageBuff(by, on, level, row),
            BuffType.IgnoreLessDamage => new IgnoreLessDamageBuff(by, on, level, row),
            BuffType.IgnoreSkillDamageAndReboundOnce => new IgnoreSkillDamageAndReboundOnceBuff(by, on, level, row),
            BuffType.EscapeFromDeath => new EscapeFromDeath(by, on, level, row),
            BuffType.NormalAttackDamage => new NormalAttackDamageBuff(by, on, level, row),
            BuffType.SkillAttackDamage => new SkillAttackDamageBuff(by, on, level, row),
            BuffType.RefuseRealBodyEnemy => new RefuseRealBodyEnemyBuff(by, on, level, row),
            BuffType.NormalSkill1RefuseAddEnergy => new NormalSkill1RefuseAddEnergyBuff(by, on, level, row),
            BuffType.Freeze => new FreezeBuff(by, on, level, row),
            BuffType.StoneShield => new StoneShield(by, on, level, row),
            BuffType.RefuseCastSkillWithDomain => new RefuseCastSkillWithDomainBuff(by, on, level, row),
            BuffType.Fixed => new FixedBuff(by, on, level, row),
            BuffType.Shield or BuffType.Shield_Spider or BuffType.Shield_WhiteTiger_Self or BuffType.Shield_WhiteTiger_Ally =>
                new ShieldBuff(by, on, level, row),
            BuffType.ShieldDamageRebound => new ShieldDamageReboundBuff(by, on, level, row),
            BuffType.IgnoreAttackLockHP => new IgnoreAttackLockHPBuff(by, on, level, row),
            BuffType.FrozenSkill => new FrozenSkillBuff(by, on, level, row),
            BuffType.Poison => new PoisonBuff(by, on, level, row),
            BuffType.PoisonDGB => new PosionDGBBuff(by, on, level, row),
            BuffType.HitNearby => new HitNearby(by, on, level, row),
            BuffType.Splash => new SplashBuff(by, on, level, row),
            _ => null,
        };
}
