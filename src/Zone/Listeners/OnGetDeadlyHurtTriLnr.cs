/*
 * Flags its owner on construction, then records each message that is a FieldObject.
 */
namespace ZoneServerLib;

/// <summary>Lets its owner survive one deadly hit.</summary>
public sealed class OnGetDeadlyHurtTriLnr : BaseTriLnr
{
    public OnGetDeadlyHurtTriLnr(BaseTrigger trigger, TriggerMessageType type) : base(trigger, type)
    {
        // Set before any message arrives; without an owner there is nothing to flag.
        if (Owner != null) Owner.GetDeadlyHurt = true;
    }

    protected override void ParseMessage(object? message)
    {
        if (message is FieldObject) Record(TriggerParamKey.GetDeadlyHurt, message);
    }
}
