/*
 * Records each message under NormalSkillHit as it comes, without checking its type.
 */
namespace ZoneServerLib;

public sealed class OnNormalSkillHitTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.NormalSkillHit, message);
}
