/*
 * Tells hero queues apart by mode; 0 belongs to no queue.
 */
namespace EnumerateUtility;

public enum HeroQueueType
{
    CampDefensive = 1,
    CrossBattle = 2,
    ThemeBoss = 3,
    CrossBoss = 4,
}
