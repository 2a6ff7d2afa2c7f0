namespace ZoneServerLib;

/// <summary>Gives back a share of all damage its owner has taken in the battle.</summary>
public sealed class AddHpByRatioOfTotalDamageBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row)
{
    protected override void Start() =>
        owner.AddHp(caster, (long)(owner.GetNatureValue(NatureType.PRO_TOTAL_DAMAGE) * (c * Ratio.Unit)));
}
