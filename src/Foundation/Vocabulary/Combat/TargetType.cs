/*
 * Separates enemies from allies; a default 0 is neither side.
 */
namespace CommonUtility;

public enum TargetType
{
    Enemy = 1,
    Ally = 2,
}
