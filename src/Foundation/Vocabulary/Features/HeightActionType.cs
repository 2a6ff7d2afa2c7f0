/*
 * Ways a height action alters things, with 0 for no change.
 */
namespace EnumerateUtility;

public enum HeightActionType
{
    None = 0,
    DoubleNum = 1,
    IgnoreNegative = 2,
}
