namespace ZoneServerLib;

public sealed class EnhanceAtkRatioOnHpRatioGTBuff : SwitchedBuff
{
    public EnhanceAtkRatioOnHpRatioGTBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row)
    {
        AddListener(TriggerMessageType.DamageOnce, OnDamage);
        AddListener(TriggerMessageType.AddHp, OnAddHp);
        if (owner.HpEqualOrGreaterThanRate(n))
            Effect();
    }

    void OnDamage(object? param)
    {
        if (param is DamageTriMsg && !owner.HpEqualOrGreaterThanRate(n))
            UnEffect();
    }

    // Raised before the healing lands.
    void OnAddHp(object? param)
    {
        if (param is long change && (double)(owner.GetHp() + change) / owner.GetMaxHp() >= n * 0.0001)
            Effect();
    }

    protected override void Apply() => owner.AddNatureRatio(NatureType.PRO_ATK, (int)c, buffModel.Notify);

    protected override void Withdraw() => owner.AddNatureRatio(NatureType.PRO_ATK, -(int)c);

    protected override void End()
    {
        RemoveListener(TriggerMessageType.DamageOnce, OnDamage);
        RemoveListener(TriggerMessageType.AddHp, OnAddHp);
        base.End();
    }
}
