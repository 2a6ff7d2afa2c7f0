/*
 * Adds a ratio of PRO_ATK while the owner has at least the rate n of its hit points.
 */
namespace ZoneServerLib;

public sealed class EnhanceAtkRatioOnHpRatioGTBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : HpReactionBuff(by, on, level, row, NatureType.PRO_ATK)
{
    protected override bool HpFits => owner.HpEqualOrGreaterThanRate(n);

    protected override void OnDamage(object? param)
    {
        if (param is DamageTriMsg && !HpFits) UnEffect();
    }

    protected override void OnAddHp(object? param)
    {
        // The healing has not landed yet, so it is added first: with n 8000, 700 of 1000 plus 150
        // makes 0.85 and passes 0.8. The cast to double keeps the division from dropping the
        // fraction.
        if (param is long change && (double)(owner.GetHp() + change) / owner.GetMaxHp() >= n * 0.0001) Effect();
    }

    protected override void Apply() => owner.AddNatureRatio(NatureType.PRO_ATK, Amount, buffModel.Notify);

    protected override void Withdraw() => owner.AddNatureRatio(NatureType.PRO_ATK, -Amount);
}
