/*
 * Records each message under KillEnemy without checking its type, null included.
 */
namespace ZoneServerLib;

public sealed class OnKillEnemyTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.KillEnemy, message);
}
