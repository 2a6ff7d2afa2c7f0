/*
 * Turns NatureRatioBuff into a loss.
 */
namespace ZoneServerLib;

public abstract class NatureRatioLossBuff(FieldObject by, FieldObject on, int level, BuffModel row, NatureType nature)
    : NatureRatioBuff(by, on, level, row, nature)
{
    /// <summary>
    /// Negative, so Start lowers the ratio and End, negating again, raises it.
    /// </summary>
    protected override int Amount => -(int)c;
}
