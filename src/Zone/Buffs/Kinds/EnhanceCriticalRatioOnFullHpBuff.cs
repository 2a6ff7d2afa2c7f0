namespace ZoneServerLib;

public sealed class EnhanceCriticalRatioOnFullHpBuff : SwitchedNatureBuff
{
    public EnhanceCriticalRatioOnFullHpBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row, NatureType.PRO_CRI_RATE)
    {
        AddListener(TriggerMessageType.DamageOnce, OnDamage);
        AddListener(TriggerMessageType.AddHp, OnAddHp);
        if (owner.FullHp())
            Effect();
    }

    void OnDamage(object? param)
    {
        if (param is DamageTriMsg { Damage: > 0 })
            UnEffect();
    }

    // Raised before the healing lands.
    void OnAddHp(object? param)
    {
        if (param is long change && owner.GetHp() + change >= owner.GetMaxHp())
            Effect();
    }

    protected override void End()
    {
        RemoveListener(TriggerMessageType.DamageOnce, OnDamage);
        RemoveListener(TriggerMessageType.AddHp, OnAddHp);
        base.End();
    }
}
