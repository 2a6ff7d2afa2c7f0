/*
 * Cures its owner by the fixed amount n at each tick, with the caster as healer.
 */
namespace ZoneServerLib;

public sealed class CureSelf(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    protected override void Update(float dt)
    {
        if (Tick(dt)) owner.DoCure(caster, n, buffModel.DispatchCureSKillMsg);
    }
}
