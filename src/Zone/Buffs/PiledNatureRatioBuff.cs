namespace ZoneServerLib;

/// <summary>Raises an attribute by a share of the base for each pile.</summary>
public abstract class PiledNatureRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row, NatureType nature)
    : NatureRatioBuff(by, on, level, row, nature)
{
    protected override int Amount => pileNum * (int)c;

    // Rounded on its own: the end takes back whole piles.
    protected override void Pile(int addNum) => Give((int)(addNum * c));
}
