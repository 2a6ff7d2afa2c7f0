/*
 * Tells why a buff ended; a default 0 names no reason.
 */
namespace CommonUtility;

public enum BuffEndReason
{
    Time = 1,
    Damage = 2,
    Effect = 3,
}
