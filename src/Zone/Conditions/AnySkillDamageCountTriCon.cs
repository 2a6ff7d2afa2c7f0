/*
 * Holds once the AnySkillDamage counter has reached the parameter.
 */
namespace ZoneServerLib;

public sealed class AnySkillDamageCountTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : CounterTriCon(trigger, type, param, TriggerCounter.AnySkillDamage);
