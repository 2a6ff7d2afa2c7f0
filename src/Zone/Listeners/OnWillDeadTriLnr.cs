/*
 * Prepares its owner on construction, then records each message that is a FieldObject.
 */
namespace ZoneServerLib;

/// <summary>Makes its owner announce its death before it dies.</summary>
public sealed class OnWillDeadTriLnr : BaseTriLnr
{
    public OnWillDeadTriLnr(BaseTrigger trigger, TriggerMessageType type) : base(trigger, type)
    {
        // Only a negative id becomes 0; a skill id of 0 or more that was set earlier stays.
        if (Owner is { CastSkillThenDeadSkillId: < 0 } owner) owner.CastSkillThenDeadSkillId = 0;
    }

    protected override void ParseMessage(object? message)
    {
        if (message is FieldObject) Record(TriggerParamKey.WillDead, message);
    }
}
