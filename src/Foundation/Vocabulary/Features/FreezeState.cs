/*
 * Tells whether an account is frozen for now or forever; 0 is normal.
 */
namespace EnumerateUtility;

public enum FreezeState
{
    Normal = 0,
    Freeze = 1,
    ForeverFreeze = 2,
}
