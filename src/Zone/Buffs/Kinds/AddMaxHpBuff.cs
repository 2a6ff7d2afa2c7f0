/*
 * Raises the maximum by c and fills in the difference, so that the owner gains current hit points
 * too.
 */
namespace ZoneServerLib;

/// <summary>More hit points at once; the end lowers only their maximum.</summary>
public sealed class AddMaxHpBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    protected override void Start()
    {
        // Must be read before the raise: the gain is new maximum minus old, so 1000 growing to
        // 1200 gives 200 current hit points.
        var old = owner.GetMaxHp();
        owner.AddNatureAddedValue(NatureType.PRO_MAX_HP, (int)c, true);
        owner.AddNatureAddedValue(NatureType.PRO_HP, owner.GetMaxHp() - old, buffModel.Notify);
        owner.CurrentMap?.RecordBattleDataCure(caster, owner, BattleDataType.Cure, (int)c);
    }

    protected override void End() => owner.AddNatureAddedValue(NatureType.PRO_MAX_HP, -(int)c, false);
}
