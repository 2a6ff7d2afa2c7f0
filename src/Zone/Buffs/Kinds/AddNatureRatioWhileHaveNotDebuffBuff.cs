/*
 * Asks for debuffs at the start and then at each tick; one that comes and goes between two ticks
 * leaves the bonus untouched.
 */
namespace ZoneServerLib;

/// <summary>A bonus while no debuff is on the owner.</summary>
public sealed class AddNatureRatioWhileHaveNotDebuffBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : SwitchedBuff(by, on, level, row)
{
    protected override void Start()
    {
        if (!owner.HasDebuff()) Effect();
    }

    protected override void Update(float dt)
    {
        if (Tick(dt)) Switch(!owner.HasDebuff());
    }

    /// <summary>
    /// Nature and ratio come straight from the row, and Withdraw must use the same pair.
    /// </summary>
    protected override void Apply() => owner.AddNatureRatio(buffModel.NatureType, buffModel.NatureRatio, buffModel.Notify);

    protected override void Withdraw() => owner.AddNatureRatio(buffModel.NatureType, -buffModel.NatureRatio);
}
