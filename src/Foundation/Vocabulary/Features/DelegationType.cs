/*
 * Tracks a delegation from none, the default 0, to complete.
 */
namespace EnumerateUtility;

public enum DelegationType
{
    None = 0,
    OnDelegation = 1,
    Complete = 2,
}
