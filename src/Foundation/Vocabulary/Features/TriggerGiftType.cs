/*
 * Which kind of task triggers a gift, main or branch.
 */
namespace EnumerateUtility;

public enum TriggerGiftType
{
    MainTask = 1,
    BranchTask = 2,
}
