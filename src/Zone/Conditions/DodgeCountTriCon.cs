/*
 * Selects the Dodge counter; CounterTriCon does the counting test.
 */
namespace ZoneServerLib;

public sealed class DodgeCountTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : CounterTriCon(trigger, type, param, TriggerCounter.Dodge);
