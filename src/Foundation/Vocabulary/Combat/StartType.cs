/*
 * Names where an effect starts; a default 0 matches no starting point.
 */
namespace CommonUtility;

public enum StartType
{
    Target = 1,
    This = 2,
    Position = 3,
}
