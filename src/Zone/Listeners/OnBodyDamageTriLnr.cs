/*
 * Notes body damage under one key, and only when the payload is a BodyDamageMsg.
 */
namespace ZoneServerLib;

public sealed class OnBodyDamageTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is BodyDamageMsg damage) Record(TriggerParamKey.BodyDamage, damage);
    }
}
