/*
 * Gives PRO_CURE by piles.
 */
namespace ZoneServerLib;

public sealed class EnchanceCureBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : PiledNatureBuff(by, on, level, row, NatureType.PRO_CURE)
{
    /// <summary>
    /// Only the new piles count: two more give 2 * c.
    /// </summary>
    protected override void Pile(int addNum) => Give(addNum * (int)c);
}
