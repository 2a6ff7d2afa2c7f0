/*
 * Tells what a delayed action does when due: a behaviour or a summon.
 */
namespace EnumerateUtility;

public enum DelayActionType
{
    DoBehaviour = 1,
    DoSummon = 2,
}
