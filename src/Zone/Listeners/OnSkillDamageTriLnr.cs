/*
 * Records each message under SkillDamage without checking its type, null included.
 */
namespace ZoneServerLib;

public sealed class OnSkillDamageTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.SkillDamage, message);
}
