/*
 * Holds when the key built from the mark id is noted, whatever its value.
 */
namespace ZoneServerLib;

public sealed class MarkEnoughTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : NotedNumberTriCon(
        trigger, type, param, TriggerParamKey.BuildMarkEnoughKey, "init mark enough trigger condition failed: invalid mark id {0}");
