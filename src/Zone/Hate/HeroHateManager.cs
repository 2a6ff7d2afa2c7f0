/*
 * Forgives only when idle time exceeds forgiveTime; the base class already does so at equality.
 */
namespace ZoneServerLib;

public class HeroHateManager(FieldObject owner, float hateRange, float hateRefreshTime, float forgiveTime)
    : HateManager(owner, hateRange, hateRefreshTime, forgiveTime)
{
    protected override bool IsForgiven(HateInfo info) => info.IdleTime > forgiveTime;
}
