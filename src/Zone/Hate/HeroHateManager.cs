namespace ZoneServerLib;

public class HeroHateManager(FieldObject owner, float hateRange, float hateRefreshTime, float forgiveTime)
    : HateManager(owner, hateRange, hateRefreshTime, forgiveTime)
{
    public override void Update(float dt) => throw new NotImplementedException();
}
