/*
 * Notes a single damage payload as it comes; OnDamageTotalTriLnr sums instead.
 */
namespace ZoneServerLib;

public sealed class OnDamageOnceTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.OnceDamage, message);
}
