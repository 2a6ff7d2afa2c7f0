/*
 * Gives x of PRO_FLEE_SKL while the owner's hit points are above the rate c.
 */
namespace ZoneServerLib;

public sealed class AddFleeSkillOnHpGreatBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : HpReactionBuff(by, on, level, row, NatureType.PRO_FLEE_SKL)
{
    protected override int Amount => x;

    protected override bool HpFits => owner.HpGreaterThanRate((int)c);

    /// <summary>
    /// Damage can only withdraw the bonus, never grant it; OnAddHp is the opposite half.
    /// </summary>
    protected override void OnDamage(object? param)
    {
        if (!HpFits) UnEffect();
    }

    protected override void OnAddHp(object? param)
    {
        if (HpFits) Effect();
    }
}
