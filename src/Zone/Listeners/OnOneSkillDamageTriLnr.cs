/*
 * Records damage messages under a key built from the skill id, which keeps skills apart.
 */
namespace ZoneServerLib;

public sealed class OnOneSkillDamageTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is DoDamageTriMsg damage) Record(TriggerParamKey.BuildOneSkillDamageKey(damage.SkillId), damage);
    }
}
