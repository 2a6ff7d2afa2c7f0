namespace ZoneServerLib;

/// <summary>Raises one attribute of its owner by a share of the base, in ten-thousandths, as long as it runs.</summary>
/// <inheritdoc cref="NatureBuff" path="/remarks"/>
public abstract class NatureRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row, NatureType nature)
    : BaseBuff(by, on, level, row)
{
    protected virtual int Amount => (int)c;

    protected override void Start() => owner.AddNatureRatio(nature, Amount, buffModel.Notify);

    protected override void End() => owner.AddNatureRatio(nature, -Amount);
}
