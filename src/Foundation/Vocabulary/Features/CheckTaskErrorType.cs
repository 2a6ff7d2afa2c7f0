/*
 * Reports a task check; 0 is success, and 2 and 4 have no name.
 */
namespace EnumerateUtility;

public enum CheckTaskErrorType
{
    Success = 0,
    NoChange = 1,
    CollectError = 3,
    ItemError = 5,
}
