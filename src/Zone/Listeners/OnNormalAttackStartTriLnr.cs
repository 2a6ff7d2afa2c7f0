/*
 * Records the start of a normal attack, but only when Boxed.TryInt accepts the message.
 */
namespace ZoneServerLib;

public sealed class OnNormalAttackStartTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (Boxed.TryInt(message, out _)) Record(TriggerParamKey.NormalAttackStart, message);
    }
}
