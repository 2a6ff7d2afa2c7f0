/*
 * Adds one to the EnemyDead counter for each message, whatever it carries.
 */
namespace ZoneServerLib;

public sealed class OnEnemyDeadTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Count(TriggerCounter.EnemyDead);
}
