/*
 * Records the message of each hit under NormalAtkHit and also raises the NormalAttackHit counter.
 */
namespace ZoneServerLib;

public sealed class OnNormalAtkHitTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        Record(TriggerParamKey.NormalAtkHit, message);
        Count(TriggerCounter.NormalAttackHit);
    }
}
