/*
 * Notes the payload sent before skill damage as it comes, without a type check.
 */
namespace ZoneServerLib;

public sealed class OnAnySkillDoDamageBeforeTrilnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.AnySkillDoDamageBefore, message);
}
