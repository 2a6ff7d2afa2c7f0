/*
 * Sets off a domain effect on the owner's map, with the skill level fixed in the trigger.
 */
namespace ZoneServerLib;

public sealed class DomainEffectTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    readonly int domainId = Parse.Int(param);

    protected override bool Act()
    {
        if (Owner != null) CurMap?.DomainEffect(Owner, domainId, trigger.GetFixedParam_SkillLevel(), LevelGrowth);
        // The frame is marked even if owner or map was missing.
        return true;
    }
}
