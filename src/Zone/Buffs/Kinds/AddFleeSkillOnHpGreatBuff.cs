namespace ZoneServerLib;

public sealed class AddFleeSkillOnHpGreatBuff : SwitchedNatureBuff
{
    public AddFleeSkillOnHpGreatBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row, NatureType.PRO_FLEE_SKL)
    {
        AddListener(TriggerMessageType.DamageOnce, OnDamage);
        AddListener(TriggerMessageType.AddHp, OnAddHp);
        OnAddHp(null);
    }

    protected override int Amount => x;

    bool HpIsHigh => owner.HpGreaterThanRate((int)c);

    void OnDamage(object? param)
    {
        if (!HpIsHigh)
            UnEffect();
    }

    void OnAddHp(object? param)
    {
        if (HpIsHigh)
            Effect();
    }

    protected override void End()
    {
        RemoveListener(TriggerMessageType.DamageOnce, OnDamage);
        RemoveListener(TriggerMessageType.AddHp, OnAddHp);
        base.End();
    }
}
