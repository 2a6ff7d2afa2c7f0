/*
 * Notes the payload of skill damage unchecked, null included, and counts each message.
 */
namespace ZoneServerLib;

public sealed class OnAnySkillDamageTrilnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        Record(TriggerParamKey.AnySkillDamage, message);
        Count(TriggerCounter.AnySkillDamage);
    }
}
