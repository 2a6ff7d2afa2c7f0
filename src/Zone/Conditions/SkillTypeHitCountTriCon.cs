/*
 * Reads the noted hit count for one skill type; a missing or non-integer value fails.
 */
namespace ZoneServerLib;

public sealed class SkillTypeHitCountTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : IdCountTriCon(trigger, type, param)
{
    public override bool Check() => trigger.TryGetParam(TriggerParamKey.BuildSkillTypeHitCountKey(id), out var value)
        && Boxed.TryInt(value, out var hits) && hits >= count;
}
