/*
 * Gives PRO_CRI_RATE at full hit points.
 */
namespace ZoneServerLib;

public sealed class EnhanceCriticalRatioOnFullHpBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : FullHpBuff(by, on, level, row, NatureType.PRO_CRI_RATE)
{
    protected override void OnDamage(object? param)
    {
        // Damage above zero is enough to withdraw it; a hit of 0 changes nothing.
        if (param is DamageTriMsg { Damage: > 0 }) UnEffect();
    }
}
