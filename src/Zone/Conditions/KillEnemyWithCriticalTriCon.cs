/*
 * Holds when the noted kill message is flagged critical; without a message it fails.
 */
namespace ZoneServerLib;

public sealed class KillEnemyWithCriticalTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() => trigger.GetParam<KillEnemyTriMsg>(TriggerParamKey.KillEnemy) is { Critical: true };
}
