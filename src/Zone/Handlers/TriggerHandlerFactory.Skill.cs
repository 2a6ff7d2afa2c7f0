/*
 * Makes the handlers whose kinds deal with skills, their energy and the next hit. It is the second
 * list that CreateTriggerHandler asks, after CreateFlow, and its answer decides whether the later
 * lists are asked at all.
 */
namespace ZoneServerLib;

public static partial class TriggerHandlerFactory
{
    /// <summary>
    /// Null means "not in this list" and lets the ?? chain go on to CreateBuff. A kind listed here
    /// hides an arm for the same kind in any later list.
    /// </summary>
    static BaseTriHdl? CreateSkill(BaseTrigger trigger, TriggerHandlerType type, string param) => type switch
    {
        TriggerHandlerType.SkillReady => new SkillReadyTriHdl(trigger, type, param),
        TriggerHandlerType.HeroAddRandomSkillEnergy => new HeroAddRandomSkillEnergyTriHdl(trigger, type, param),
        TriggerHandlerType.EnoughSkillTypeEnergy => new EnoughSkillTypeEnergyTriHdl(trigger, type, param),
        TriggerHandlerType.NormalSkillAddEnergy => new NormalSkillAddEnergyTriHdl(trigger, type, param),
        TriggerHandlerType.RemoveSkill => new RemoveSkillTriHdl(trigger, type, param),
        TriggerHandlerType.NextHitCritical => new NextHitCriticalTriHdl(trigger, type, param),
        TriggerHandlerType.FleeNextDamage => new FleeNextDamageTriHdl(trigger, type, param),
        TriggerHandlerType.Flash2EnemyBack => new Flash2EnemyBackTriHdl(trigger, type, param),
        TriggerHandlerType.SelfNaureEnhance => new SelfNaureEnhanceTriHdl(trigger, type, param),
        TriggerHandlerType.EnhanceSkillEffectModelT => new EnhanceSkillEffectModelTTriHdl(trigger, type, param),
        TriggerHandlerType.EnhanceIdSkillDamageRatio => new EnhanceIdSkillDamageRatioTriHdl(trigger, type, param),
        _ => null,
    };
}
