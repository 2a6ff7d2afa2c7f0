/*
 * Passes false for the enemy side; AliveCountLETriCon does the test.
 */
namespace ZoneServerLib;

public sealed class EnemyAliveCountLETriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : AliveCountLETriCon(trigger, type, param, false);
