/*
 * Holds once the BeenCured counter has reached the parameter.
 */
namespace ZoneServerLib;

public sealed class BeenCuredCounterTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : CounterTriCon(trigger, type, param, TriggerCounter.BeenCured);
