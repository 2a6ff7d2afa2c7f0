/*
 * Holds below the parameter: with 3, two living allies pass, three do not.
 */
namespace ZoneServerLib;

public sealed class AllyAliveCountLETriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : AliveCountLETriCon(trigger, type, param, true);
