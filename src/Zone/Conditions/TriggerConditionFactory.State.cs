/*
 * Maps condition kinds to new condition objects, mostly those about hit points, buffs, counts,
 * elapsed time and who is on the map. CreateTriggerCondition asks this list first, so an arm here
 * wins over one for the same kind in CreateRecord or CreateOther. Null means only that the kind is
 * not in this list: the caller then tries the others, and warns when they have nothing either.
 */
namespace ZoneServerLib;

public static partial class TriggerConditionFactory
{
    /// <summary>
    /// The arms test single enum values, so their order does not matter. What the text parameter
    /// means depends on the class made: for Time, "5" becomes the float 5 and TimeTriCon waits that
    /// many seconds, while for UseSkillAnyTime it becomes the whole number 5 and
    /// UseSkillManyTimesTriCon holds from its fifth check on. Both keep a running value, which is
    /// why a trigger needs an object of its own. The target's hit point kinds are in CreateRecord,
    /// not beside HpRateLess.
    /// </summary>
    static BaseTriCon? CreateState(BaseTrigger trigger, TriggerCondition condition, string param) => condition switch
    {
        TriggerCondition.HpRateLess => new HpRateLessTriCon(trigger, condition, param),
        TriggerCondition.HpRateGreater => new HpRateGreaterTriCon(trigger, condition, param),
        TriggerCondition.Time => new TimeTriCon(trigger, condition, param),
        TriggerCondition.MonsterAnyDead => new MonsterAnyDeadTriCon(trigger, condition, param),
        TriggerCondition.PlayerAllDead => new PlayerAllDead(trigger, condition, param),
        TriggerCondition.PlayerDeadCount => new PlayerDeadCount(trigger, condition, param),
        TriggerCondition.HeroDeadCount => new HeroDeadCount(trigger, condition, param),
        TriggerCondition.HeroHpRateGreater => new HeroHpRateGreaterTriCon(trigger, condition, param),
        TriggerCondition.InRealBody => new InRealBodyTriCon(trigger, condition, param),
        TriggerCondition.InTypeBuffState => new InBuffStateTriCon(trigger, condition, param),
        TriggerCondition.NoRobotHeroInMap => new NoRobotHeroInMapCon(trigger, condition, param),
        TriggerCondition.UseSkillAnyTime => new UseSkillManyTimesTriCon(trigger, condition, param),
        TriggerCondition.NoPlayerHeroInMap => new NoPlayerHeroInMapCon(trigger, condition, param),
        TriggerCondition.HeroHpRateLess => new HeroHpRateLessTriCon(trigger, condition, param),
        TriggerCondition.PlayerHpRateLess => new PlayerHpRateLessTriCon(trigger, condition, param),
        TriggerCondition.HeroInBattleGround => new HeroInBattlegroundTriCon(trigger, condition, param),
        TriggerCondition.HaveBuff => new HaveBuffTriCon(trigger, condition, param),
        TriggerCondition.MonsterHpLTHpRatio => new MonsterHpLTHpRatioTriCon(trigger, condition, param),
        TriggerCondition.HaveNotTypeOfBuff => new HaveNotTypeOfBuffTriCon(trigger, condition, param),
        TriggerCondition.HpRateDeclineOnce => new HpRateDeclineOnceTriCon(trigger, condition, param),
        TriggerCondition.SkillCastCount => new SkillCastCountTriCon(trigger, condition, param),
        TriggerCondition.FullHp => new FullHpTriCon(trigger, condition, param),
        TriggerCondition.HaveBuffList => new HaveBuffListTriCon(trigger, condition, param),
        TriggerCondition.EnemyAliveCountGT => new EnemyAliveCountGTTriCon(trigger, condition, param),
        TriggerCondition.EnemyAliveCountEQ => new EnemyAliveCountEQTriCon(trigger, condition, param),
        TriggerCondition.EnemyAliveCountLE => new EnemyAliveCountLETriCon(trigger, condition, param),
        TriggerCondition.NormalAttackHitCount => new NormalAttackHitCountTriCon(trigger, condition, param),
        TriggerCondition.SkillTypeHitCount => new SkillTypeHitCountTriCon(trigger, condition, param),
        TriggerCondition.SkillTypeCastCount => new SkillTypeCastCountTriCon(trigger, condition, param),
        TriggerCondition.EnemyDeadCount => new EnemyDeadCountTriCon(trigger, condition, param),
        TriggerCondition.OwnerHaveTypeBuff => new OwnerHaveTypeBuffTriCon(trigger, condition, param),
        _ => null,
    };
}
