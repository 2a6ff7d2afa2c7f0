namespace ZoneServerLib;

/// <summary>The owner heals itself by a share of the damage it deals.</summary>
public class VampireBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    /// <param name="param">The damage dealt.</param>
    public override void SpecLogic(object? param)
    {
        // A hit beyond the 32-bit range gives nothing.
        if (param is not long damage || damage > int.MaxValue) return;
        var heal = (int)(damage * c * Ratio.Unit);
        if (heal >= 1) owner.AddHp(owner, heal);
    }
}
