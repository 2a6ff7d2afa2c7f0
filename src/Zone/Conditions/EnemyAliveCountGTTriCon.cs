/*
 * Passes false for the enemy side; AliveCountGTTriCon does the test.
 */
namespace ZoneServerLib;

public sealed class EnemyAliveCountGTTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : AliveCountGTTriCon(trigger, type, param, false);
