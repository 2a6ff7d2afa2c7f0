/*
 * Notes the target list payload of a damaging skill as it comes, without a type check.
 */
namespace ZoneServerLib;

public sealed class OnAnySkillDoDamageTargetListTrilnr(BaseTrigger trigger, TriggerMessageType type)
    : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.AnySkillDoDamageTargetList, message);
}
