namespace ZoneServerLib;

public sealed class ReduceDamageOnHpLessBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : HpReactionBuff(by, on, level, row, NatureType.PRO_RDC_DMG_RATIO)
{
    protected override int Amount => n;

    protected override bool HpFits => owner.HpLessThanRate((int)c);

    protected override void OnDamage(object? param)
    {
        if (HpFits) Effect();
    }

    // The healing that lifts the owner above the threshold changes nothing yet.
    protected override void OnAddHp(object? param)
    {
        if (!HpFits) UnEffect();
    }
}
