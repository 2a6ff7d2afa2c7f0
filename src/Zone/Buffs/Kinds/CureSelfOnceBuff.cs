/*
 * Cures its owner by n through OnceBuff's Act, with the caster as healer.
 */
namespace ZoneServerLib;

public sealed class CureSelfOnceBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : OnceBuff(by, on, level, row)
{
    protected override void Act() => owner.DoCure(caster, n, buffModel.DispatchCureSKillMsg);
}
