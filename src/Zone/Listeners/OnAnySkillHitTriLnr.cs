/*
 * Notes a skill hit under one shared key, whichever skill it was.
 */
namespace ZoneServerLib;

public sealed class OnAnySkillHitTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is SkillHitMsg hit) Record(TriggerParamKey.AnySkillHit, hit);
    }
}
