/*
 * Notes the range check's payload as it comes, without a type check.
 */
namespace ZoneServerLib;

public sealed class OnCheckTargetInSkillRangeTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.TargetInSkillRange, message);
}
