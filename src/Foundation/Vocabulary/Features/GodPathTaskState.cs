/*
 * Three task states in order from 0, so an unset value reads as Ready.
 */
namespace EnumerateUtility;

public enum GodPathTaskState
{
    Ready = 0,
    Opening = 1,
    Finished = 2,
}
