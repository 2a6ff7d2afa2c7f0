/*
 * Passes false for the enemy side; AliveCountEQTriCon does the test.
 */
namespace ZoneServerLib;

public sealed class EnemyAliveCountEQTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : AliveCountEQTriCon(trigger, type, param, false);
