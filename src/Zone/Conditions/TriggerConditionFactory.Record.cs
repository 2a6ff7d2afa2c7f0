/*
 * Maps condition kinds to new condition objects, mostly those about skills, hits, kills, deaths
 * and the target of damage. CreateTriggerCondition comes here only after CreateState has returned
 * null, and goes on to CreateOther when this list returns null too. A kind that is in none of the
 * lists ends as a logged warning and a plain BaseTriCon. The lists are asked in a fixed order, so
 * a kind that CreateState already knows would not reach an arm added here.
 */
namespace ZoneServerLib;

public static partial class TriggerConditionFactory
{
    /// <summary>
    /// Each call makes a new object, as conditions keep state of their own: TargetHpRateTriCon
    /// remembers the fighter it watches, and two triggers sharing one would overwrite each other's.
    /// The parameter goes on as text and the condition reads it. For TargetHpRateLess with "30",
    /// CreateState gives null, the arm here makes a TargetHpRateLessTriCon, and that one parses 30
    /// and passes it through CalcParam. Go by the arm, not the name, to find a class:
    /// HitTargetInTypeBuffState makes HitTargetInBuffStateTriCon.
    /// </summary>
    static BaseTriCon? CreateRecord(BaseTrigger trigger, TriggerCondition condition, string param) => condition switch
    {
        TriggerCondition.SkillEff => new SkillEfflTriCon(trigger, condition, param),
        TriggerCondition.MonsterAllDead => new MonsterAllDeadTriCon(trigger, condition, param),
        TriggerCondition.SkillStart => new SkillStartTriCon(trigger, condition, param),
        TriggerCondition.SkillEnd => new SkillEndTriCon(trigger, condition, param),
        TriggerCondition.SkillMiss => new SkillMissPlayerTriCon(trigger, condition, param),
        TriggerCondition.SkillTypeStart => new SkillTypeStartTriCon(trigger, condition, param),
        TriggerCondition.SkillTypeHit => new SkillTypeHitTriCon(trigger, condition, param),
        TriggerCondition.SkillTypeKillEnemy => new SkillTypeKillEnemyTriCon(trigger, condition, param),
        TriggerCondition.NormalAttKillEnemy => new NormalAttKillEnemyTriCon(trigger, condition, param),
        TriggerCondition.KillEnemyWithCritical => new KillEnemyWithCriticalTriCon(trigger, condition, param),
        TriggerCondition.SkillTypeEnd => new SkillTypeEndTriCon(trigger, condition, param),
        TriggerCondition.OneSkillDamage => new OneSkillDamageTriCon(trigger, condition, param),
        TriggerCondition.MarkEnough => new MarkEnoughTriCon(trigger, condition, param),
        TriggerCondition.KillEnemyWithBuffDamage => new KillEnermyWithBuffDamageTriCon(trigger, condition, param),
        TriggerCondition.MonsterDead => new MonsterDeadTriCon(trigger, condition, param),
        TriggerCondition.NormalAttackCritical => new NormalAttackCriticalTriCon(trigger, condition, param),
        TriggerCondition.NormalSkillCritical => new NormalSkillCriticalTriCon(trigger, condition, param),
        TriggerCondition.HitTargetInTypeBuffState => new HitTargetInBuffStateTriCon(trigger, condition, param),
        TriggerCondition.HitTargetHaveBuff => new HitTargetHaveBuffTriCon(trigger, condition, param),
        TriggerCondition.HitTargetHaveMark => new HitTargetHaveMark(trigger, condition, param),
        TriggerCondition.NormalAttHitTargetHaveIdBuff => new NormalAttHitTargetHaveIdBuffTriCon(trigger, condition, param),
        TriggerCondition.NormalAttHitTargetHaveTypeBuff => new NormalAttHitTargetHaveTypeBuffTriCon(trigger, condition, param),
        TriggerCondition.EnemyFieldObjectDead => new EnemyFieldObjectDeadTriCon(trigger, condition, param),
        TriggerCondition.TargetHpRateLess => new TargetHpRateLessTriCon(trigger, condition, param),
        TriggerCondition.TargetHpRateGreater => new TargetHpRateGreaterTriCon(trigger, condition, param),
        TriggerCondition.OwnerWillDead => new OwnerWillDeadTriCon(trigger, condition, param),
        TriggerCondition.TriggerTriggered => new TriggerTriggeredTriCon(trigger, condition, param),
        TriggerCondition.SkillDamageBefore => new SkillDamageBeforeTriCon(trigger, condition, param),
        TriggerCondition.TargetHpRateLessBeforeDam => new TargetHpRateLessBeforeDamTriCon(trigger, condition, param),
        TriggerCondition.TargetHaveBuffId => new TargetHaveBuffIdTriCon(trigger, condition, param),
        TriggerCondition.TargetHasDeBuff => new TargetHasDeBuffTriCon(trigger, condition, param),
        TriggerCondition.TargetHaveTypeBuff => new TargetHaveTypeBuffTriCon(trigger, condition, param),
        TriggerCondition.IdSkillCritical => new IdSkillCriticalTriCon(trigger, condition, param),
        TriggerCondition.OwnerDead => new OwnerDeadTriCon(trigger, condition, param),
        _ => null,
    };
}
