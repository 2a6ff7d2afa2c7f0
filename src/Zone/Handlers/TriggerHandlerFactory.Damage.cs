/*
 * Makes the handlers that change hit points, by damage, killing or healing, and those that raise
 * the damage of a hit. The handler type picks the class, and its constructor takes the parameter
 * apart. The format belongs to the class, not to the group: RangeEnemyDamage wants
 * "range:growth:damage", while ReduceHpRateRange splits at bars, as in "min|max|limit". A type
 * from another group gives null.
 */
namespace ZoneServerLib;

public static partial class TriggerHandlerFactory
{
    /// <summary>
    /// When this is called matters for RangeEnemyDamageByNature: its constructor reads the owner's
    /// attribute, so the damage is settled here and a missing owner leaves it at 0.
    /// SkilDamageCureSelf, TargetInSkillRangeMoreDamageGreater and SkillDoExtraDamageByNatureRatio
    /// read strictly, so a field that is no number throws through this method instead of giving a
    /// handler with zeros.
    /// </summary>
    static BaseTriHdl? CreateDamage(BaseTrigger trigger, TriggerHandlerType type, string param) => type switch
    {
        TriggerHandlerType.HeroAddHpRate => new HeroAddHpRateTrlHdl(trigger, type, param),
        TriggerHandlerType.SkillTypeHitTargetDamage => new SkillTypeHitTargetDamageTriHdl(trigger, type, param),
        TriggerHandlerType.SwitchHpRate => new SwitchHpRateTriHdl(trigger, type, param),
        TriggerHandlerType.OwnerDamage => new OwnerDoDamage(trigger, type, param),
        TriggerHandlerType.SkilDamageCureSelf => new SkillDamageCureSelfTriHdl(trigger, type, param),
        TriggerHandlerType.NormalAttackThorns => new NormalAttackThornsTriHdl(trigger, type, param),
        TriggerHandlerType.KillSkillHitTargetOnHpLessRate => new KillSkillHitTargetOnHpLessRateTriHdl(trigger, type, param),
        TriggerHandlerType.KillSAnySkillDoDamageTargetOnHpLessRate => new KillSAnySkillDoDamageTargetOnHpLessRateTriHdl(trigger, type, param),
        TriggerHandlerType.ReduceHpRateRange => new ReduceHpRateRangeTriHdl(trigger, type, param),
        TriggerHandlerType.OwnerDoRandomDamage => new OwnerDoRandomDamageTriHdl(trigger, type, param),
        TriggerHandlerType.ReduceCurrHpRate => new ReduceCurrHpRateTriHdl(trigger, type, param),
        TriggerHandlerType.RangeEnemyDamage => new RangeEnemyDamageTriHdl(trigger, type, param),
        TriggerHandlerType.RangeEnemyDamageByNature => new RangeEnemyDamageByNatureTriHdl(trigger, type, param),
        TriggerHandlerType.RangeEnemyDoExtraDamageByPoisonBuffCount => new RangeEnemyDoExtraDamageByPoisonBuffCountTriHdl(trigger, type, param),
        TriggerHandlerType.SkillTypeHitTargetDamageByOwnerMarkCount => new SkillTypeHitTargetDamageByOwnerMarkCountTriHdl(trigger, type, param),
        TriggerHandlerType.FleeSkilOwnerDoDamage => new FleeSkilOwnerDoDamageTriHdl(trigger, type, param),
        TriggerHandlerType.ExtraRatioCureOnce => new ExtraRatioCureOnceTriHdl(trigger, type, param),
        TriggerHandlerType.TargetInSkillRangeMoreDamageGreater => new TargetInSkillRangeMoreDamageGreaterTriHdl(trigger, type, param),
        TriggerHandlerType.NormalAtkWithNatureTypeRatioDam => new NormalAtkWithNatureTypeRatioDamTriHdl(trigger, type, param),
        TriggerHandlerType.SkillDoExtraDamageByNatureRatio => new SkillDoExtraDamageByNatureRatioTriHdl(trigger, type, param),
        _ => null,
    };
}
