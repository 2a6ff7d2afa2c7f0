namespace ZoneServerLib;

public sealed class CureRateSelf(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    // The owner counts as its own healer.
    protected override void Update(float dt)
    {
        if (Tick(dt)) owner.DoCure(owner, (long)(owner.GetMaxHp() * (c * Ratio.Unit)), buffModel.DispatchCureSKillMsg);
    }
}
