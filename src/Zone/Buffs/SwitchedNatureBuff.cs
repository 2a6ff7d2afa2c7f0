namespace ZoneServerLib;

/// <summary>Raises one attribute while some condition holds.</summary>
public abstract class SwitchedNatureBuff(FieldObject by, FieldObject on, int level, BuffModel row, NatureType nature)
    : SwitchedBuff(by, on, level, row)
{
    protected virtual int Amount => (int)c;

    /// <summary>Whose attribute it is.</summary>
    protected virtual FieldObject Bearer => owner;

    protected override void Apply() => Bearer.AddNatureAddedValue(nature, Amount, buffModel.Notify);

    protected override void Withdraw() => Bearer.AddNatureAddedValue(nature, -Amount, false);
}
