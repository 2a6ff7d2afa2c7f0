/*
 * Sets the owner's added attack to m, raised by the share c for each ally beyond the first.
 */
namespace ZoneServerLib;

public sealed class EnhanceAtkByAllyCountBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : AllyCountBuff(by, on, level, row)
{
    int addedAtk;

    // Alone, the owner keeps what it had.
    protected override void OnAllyCount(int count)
    {
        if (count < 2) return;
        var value = (int)(m * (c * (count - 1) * Ratio.Unit + 1));
        // Only the difference is given: going from 120 to 110 adds -10, and addedAtk keeps the
        // total for End.
        owner.AddNatureAddedValue(NatureType.PRO_ATK, value - addedAtk, false);
        addedAtk = value;
    }

    protected override void End() => owner.AddNatureAddedValue(NatureType.PRO_ATK, -addedAtk, false);
}
