/*
 * Looks at the owner's hit points at the start and then at each tick, so a change between two
 * ticks shows only at the next one.
 */
namespace ZoneServerLib;

/// <summary>A bonus at full hit points.</summary>
public sealed class AddNatureRatioByNatureOnFullHpBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : SwitchedBuff(by, on, level, row)
{
    NatureType Nature => (NatureType)(int)buffModel.M.Value;

    protected override void Start()
    {
        // Rates are in ten-thousandths, so 10000 is the whole maximum.
        if (owner.HpEqualOrGreaterThanRate(10000)) Effect();
    }

    protected override void Update(float dt)
    {
        if (Tick(dt)) Switch(owner.HpEqualOrGreaterThanRate(10000));
    }

    protected override void Apply() => owner.AddNatureRatio(Nature, (int)c, buffModel.Notify);

    /// <summary>
    /// Has to mirror Apply exactly, same nature and same c, or a rest stays on the owner.
    /// </summary>
    protected override void Withdraw() => owner.AddNatureRatio(Nature, -(int)c);
}
