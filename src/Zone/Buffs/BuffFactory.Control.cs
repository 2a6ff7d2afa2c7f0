/*
 * Maps the types for bleeding, burning, direct damage, dizziness, disarming and the answers to
 * control to their classes. CreateBuff asks it sixth, so only the cure list is left when it
 * returns null.
 */
namespace ZoneServerLib;

public static partial class BuffFactory
{
    /// <summary>
    /// DeControlledBuff has a second role: while one is active, BuffManager.CanRefuseControlledBuff
    /// lets the owner try to refuse control. Without that entry the type would become a plain
    /// BaseBuff.
    /// </summary>
    static BaseBuff? CreateControl(FieldObject by, FieldObject on, int level, BuffModel row) =>
        row.BuffType switch
        {
            BuffType.Bleed => new BleedBuff(by, on, level, row),
            BuffType.Burn => new BurnBuff(by, on, level, row),
            BuffType.BleedMore => new BleedMoreBuff(by, on, level, row),
            BuffType.DamageOnce => new DamageOnceBuff(by, on, level, row),
            BuffType.DamageByRatioOfLossHp => new DamageByRatioOfLossHpBuff(by, on, level, row),
            BuffType.DamageRebound => new DamageReboundBuff(by, on, level, row),
            BuffType.Dizzy => new DizzyBuff(by, on, level, row),
            BuffType.Disarm => new DisarmBuff(by, on, level, row),
            BuffType.DeControlledBuff => new DeControlledBuff(by, on, level, row),
            BuffType.DeControlledTime => new DeControlledTimeBuff(by, on, level, row),
            BuffType.DeControlledReduceDmg => new DeControlledReduceDmgBuff(by, on, level, row),
            BuffType.DamageMoreInControlBuff => new DamageMoreInControlBuff(by, on, level, row),
            BuffType.DisableRealBody => new DisableRealBodyBuff(by, on, level, row),
            _ => null,
        };
}
