/*
 * Turns NatureBuff into a loss.
 */
namespace ZoneServerLib;

public abstract class NatureLossBuff(FieldObject by, FieldObject on, int level, BuffModel row, NatureType nature)
    : NatureBuff(by, on, level, row, nature)
{
    /// <summary>
    /// Negative, so Start lowers the attribute and End, negating again, restores it.
    /// </summary>
    protected override int Amount => -(int)c;
}
