/*
 * Notes the body hit's payload as it comes, even null.
 */
namespace ZoneServerLib;

public sealed class OnBodyHitTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.BodyHit, message);
}
