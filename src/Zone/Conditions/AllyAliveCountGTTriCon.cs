/*
 * Passes true to AliveCountGTTriCon, which in the sibling bases picks allies.
 */
namespace ZoneServerLib;

public sealed class AllyAliveCountGTTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : AliveCountGTTriCon(trigger, type, param, true);
