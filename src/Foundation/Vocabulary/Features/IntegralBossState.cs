/*
 * Phases of the integral boss; even Stop is nonzero, being 1.
 */
namespace EnumerateUtility;

public enum IntegralBossState
{
    Stop = 1,
    PreOpen = 2,
    Openning = 3,
}
