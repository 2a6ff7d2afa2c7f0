namespace ZoneServerLib;

/// <summary>Its caster regains a share of the damage that its owner takes.</summary>
public sealed class CureByDamageRatioBuff : BaseBuff
{
    public CureByDamageRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row) : base(by, on, level, row) =>
        AddListener(TriggerMessageType.DamageOnce, OnDamage);

    void OnDamage(object? param)
    {
        if (param is DamageTriMsg hit) caster.AddHp(caster, (int)(c * Ratio.Unit * hit.Damage));
    }

    protected override void End() => RemoveListener(TriggerMessageType.DamageOnce, OnDamage);
}
