namespace ZoneServerLib;

public sealed class AddMulCriticalRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_MUL_CRI)
{
    protected override int Amount => pileNum * (int)c;

    // Rounded on its own: the end takes back whole piles.
    protected override void Pile(int addNum) =>
        owner.AddNatureAddedValue(NatureType.PRO_MUL_CRI, (int)(addNum * c), buffModel.Notify);
}
