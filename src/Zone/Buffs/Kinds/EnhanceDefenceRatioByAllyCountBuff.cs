/*
 * Keeps the PRO_DEF ratio at c for each ally counted.
 */
namespace ZoneServerLib;

public sealed class EnhanceDefenceRatioByAllyCountBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : AllyCountBuff(by, on, level, row)
{
    int allyCount;

    protected override void OnAllyCount(int count)
    {
        // Going from 3 allies to 2 adds -c, and a count of 0 in End takes everything back.
        owner.AddNatureRatio(NatureType.PRO_DEF, (count - allyCount) * (int)c);
        allyCount = count;
    }

    protected override void End() => OnAllyCount(0);
}
