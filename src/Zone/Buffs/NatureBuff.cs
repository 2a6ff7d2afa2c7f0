namespace ZoneServerLib;

/// <summary>Raises one attribute of its owner as long as it runs.</summary>
/// <remarks>The end takes back what the parameters say then, not what the start gave.</remarks>
public abstract class NatureBuff(FieldObject by, FieldObject on, int level, BuffModel row, NatureType nature)
    : BaseBuff(by, on, level, row)
{
    /// <summary>Below 0 for a loss.</summary>
    protected virtual int Amount => (int)c;

    protected void Give(int amount) => owner.AddNatureAddedValue(nature, amount, buffModel.Notify);

    protected void TakeBack(int amount) => owner.AddNatureAddedValue(nature, -amount, false);

    protected override void Start() => Give(Amount);

    protected override void End() => TakeBack(Amount);
}
