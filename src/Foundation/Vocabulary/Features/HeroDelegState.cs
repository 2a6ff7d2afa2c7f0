/*
 * Delegation states of a hero, idle until a value is set.
 */
namespace EnumerateUtility;

public enum HeroDelegState
{
    Idle = 0,
    WaitDelegation = 1,
    OnDelegation = 2,
}
