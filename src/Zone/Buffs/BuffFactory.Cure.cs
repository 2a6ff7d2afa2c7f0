/*
 * Maps the healing types, for the target or the caster, once or repeatedly, to their classes. It
 * is the last list CreateBuff asks.
 */
namespace ZoneServerLib;

public static partial class BuffFactory
{
    /// <summary>
    /// Null from here has no further list behind it: CreateBuff then logs a warning and makes a
    /// plain BaseBuff. A new type that no list names ends up the same way.
    /// </summary>
    static BaseBuff? CreateCure(FieldObject by, FieldObject on, int level, BuffModel row) =>
        row.BuffType switch
        {
            BuffType.AddHpByRatioOfTotalDamage => new AddHpByRatioOfTotalDamageBuff(by, on, level, row),
            BuffType.AddHpRateWithBuff => new AddHpRateWithBuff(by, on, level, row),
            BuffType.AddHpRateWithCasterMaxHpRatioOnInBuff => new AddHpRateWithCasterMaxHpRatioBuff(by, on, level, row),
            BuffType.Cure => new CureBuff(by, on, level, row),
            BuffType.CureOnce => new CureOnceBuff(by, on, level, row),
            BuffType.CureSelf => new CureSelf(by, on, level, row),
            BuffType.CureSelfOnce => new CureSelfOnceBuff(by, on, level, row),
            BuffType.CureRateSelf => new CureRateSelf(by, on, level, row),
            BuffType.CureRateSelfOnHpLess => new CureRateSelfOnHpLessBuff(by, on, level, row),
            BuffType.CureByDamageRatio => new CureByDamageRatioBuff(by, on, level, row),
            _ => null,
        };
}
