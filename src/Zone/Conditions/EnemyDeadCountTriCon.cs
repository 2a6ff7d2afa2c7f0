/*
 * Selects the EnemyDead counter; CounterTriCon does the counting test.
 */
namespace ZoneServerLib;

public sealed class EnemyDeadCountTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : CounterTriCon(trigger, type, param, TriggerCounter.EnemyDead);
