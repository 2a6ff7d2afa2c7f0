/*
 * Holds once the AllyDead counter has reached the parameter.
 */
namespace ZoneServerLib;

public sealed class AllyDeadCountTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : CounterTriCon(trigger, type, param, TriggerCounter.AllyDead);
