namespace ZoneServerLib;

/// <summary>Raises one attribute of its owner by a share of the base, in ten-thousandths, as long as it runs.</summary>
/// <inheritdoc cref="NatureBuff" path="/remarks"/>
public abstract class NatureRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row, NatureType nature)
    : BaseBuff(by, on, level, row)
{
    /// <summary>Below 0 for a loss, which only eats into the raises of others.</summary>
    protected virtual int Amount => (int)c;

    protected void Give(int amount) => owner.AddNatureRatio(nature, amount, buffModel.Notify);

    protected override void Start() => Give(Amount);

    protected override void End() => owner.AddNatureRatio(nature, -Amount);
}
