namespace ZoneServerLib;

public sealed class EnhanceDamageRatioOnFullHpBuff : SwitchedNatureBuff
{
    public EnhanceDamageRatioOnFullHpBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row, NatureType.PRO_DAM)
    {
        AddListener(TriggerMessageType.DamageOnce, OnDamage);
        AddListener(TriggerMessageType.AddHp, OnAddHp);
        if (owner.FullHp())
            Effect();
    }

    void OnDamage(object? param)
    {
        if (!owner.FullHp())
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
