namespace ZoneServerLib;

/// <summary>Returns a share of the damage that the shield takes.</summary>
public sealed class ShieldDamageReboundBuff : BaseBuff
{
    // Two such shields would throw one hit to and fro without end.
    bool rebounding;

    public ShieldDamageReboundBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row)
    {
        AddListener(TriggerMessageType.ShieldDamage, OnShieldDamage);
    }

    void OnShieldDamage(object? param)
    {
        if (rebounding || param is not ShieldDamageTriMsg hit || !owner.InShield()) return;
        rebounding = true;
        try
        {
            hit.Caster.DoSpecDamage(owner, DamageType.Thorns, (long)(hit.Damage * c * Ratio.Unit), null);
        }
        finally
        {
            rebounding = false;
        }
    }

    protected override void End() => RemoveListener(TriggerMessageType.ShieldDamage, OnShieldDamage);
}
