/*
 * Leaves the test to NotedNumberTriCon, giving it BuildAddMarkKey to make the key.
 */
namespace ZoneServerLib;

public sealed class AddMarkTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : NotedNumberTriCon(trigger, type, param, TriggerParamKey.BuildAddMarkKey);
