/*
 * Switches on when healing reaches the maximum and off when damage leaves the owner below full.
 */
namespace ZoneServerLib;

/// <summary>A bonus at full hit points.</summary>
public abstract class FullHpBuff(FieldObject by, FieldObject on, int level, BuffModel row, NatureType nature)
    : HpReactionBuff(by, on, level, row, nature)
{
    protected override bool HpFits => owner.FullHp();

    protected override void OnDamage(object? param)
    {
        if (!HpFits) UnEffect();
    }

    protected override void OnAddHp(object? param)
    {
        // Adds the change to the current hit points: 900 of 1000 plus 100 switches on, plus 99
        // does not. A parameter that is not a long is ignored.
        if (param is long change && owner.GetHp() + change >= owner.GetMaxHp()) Effect();
    }
}
