namespace ZoneServerLib;

/// <summary>Raises one attribute of its owner as long as it runs.</summary>
/// <remarks>The end takes back what the parameters say then, not what the start gave.</remarks>
public abstract class NatureBuff(FieldObject by, FieldObject on, int level, BuffModel row, NatureType nature)
    : BaseBuff(by, on, level, row)
{
    protected virtual int Amount => (int)c;

    protected override void Start() => owner.AddNatureAddedValue(nature, Amount, buffModel.Notify);

    protected override void End() => owner.AddNatureAddedValue(nature, -Amount, false);
}
