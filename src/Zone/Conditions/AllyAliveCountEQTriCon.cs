/*
 * Holds when exactly as many allies live as the parameter says.
 */
namespace ZoneServerLib;

public sealed class AllyAliveCountEQTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : AliveCountEQTriCon(trigger, type, param, true);
