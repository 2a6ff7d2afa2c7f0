/*
 * Keeps one running damage sum per monster id in a table recorded with the trigger.
 */
namespace ZoneServerLib;

/// <summary>Sums up the damage of each kind of monster.</summary>
public sealed class OnMonsterDamageTotalTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is not MonsterDamageTriMsg hurt) return;
        // The first hit records an empty table; then 30 and 20 for id 7 give 50.
        if (Param(TriggerParamKey.MonsterTotalDamage) is not Dictionary<int, long> sums)
            Record(TriggerParamKey.MonsterTotalDamage, sums = []);
        sums[hurt.MonsterId] = sums.GetValueOrDefault(hurt.MonsterId) + hurt.Damage;
    }
}
