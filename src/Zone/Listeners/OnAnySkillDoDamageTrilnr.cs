/*
 * Notes the payload of dealt skill damage as it comes, without a type check.
 */
namespace ZoneServerLib;

public sealed class OnAnySkillDoDamageTrilnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.AnySkillDoDamage, message);
}
