namespace ZoneServerLib;

public sealed class ReduceDamageOnHpLessBuff : SwitchedNatureBuff
{
    public ReduceDamageOnHpLessBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row, NatureType.PRO_RDC_DMG_RATIO)
    {
        AddListener(TriggerMessageType.DamageOnce, OnDamage);
        AddListener(TriggerMessageType.AddHp, OnAddHp);
        OnDamage(null);
    }

    protected override int Amount => n;

    bool HpIsLow => owner.HpLessThanRate((int)c);

    void OnDamage(object? param)
    {
        if (HpIsLow)
            Effect();
    }

    // Raised before the healing lands: the one that lifts the owner above the threshold changes nothing yet.
    void OnAddHp(object? param)
    {
        if (!HpIsLow)
            UnEffect();
    }

    protected override void End()
    {
        RemoveListener(TriggerMessageType.DamageOnce, OnDamage);
        RemoveListener(TriggerMessageType.AddHp, OnAddHp);
        base.End();
    }
}
