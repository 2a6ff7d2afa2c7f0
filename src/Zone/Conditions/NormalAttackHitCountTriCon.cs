/*
 * Selects the NormalAttackHit counter; CounterTriCon does the counting test.
 */
namespace ZoneServerLib;

public sealed class NormalAttackHitCountTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : CounterTriCon(trigger, type, param, TriggerCounter.NormalAttackHit);
