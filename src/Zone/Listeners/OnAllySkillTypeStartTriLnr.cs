/*
 * Files an ally's skill start under a key built from the skill's type.
 */
namespace ZoneServerLib;

/// <summary>Hears of the skills of its owner's allies.</summary>
public sealed class OnAllySkillTypeStartTriLnr : BaseTriLnr
{
    public OnAllySkillTypeStartTriLnr(BaseTrigger trigger, TriggerMessageType type) : base(trigger, type)
    {
        // Runs after the base constructor, which sets the trigger and message type used here.
        HearAllies();
    }

    protected override void ParseMessage(object? message)
    {
        if (message is SkillStartMsg start)
            Record(TriggerParamKey.BuildAllySkillTypeStartKey((int)start.Model.Type), start);
    }
}
