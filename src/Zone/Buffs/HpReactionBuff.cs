namespace ZoneServerLib;

/// <summary>A bonus that comes and goes with its owner's hit points.</summary>
public abstract class HpReactionBuff : SwitchedNatureBuff
{
    protected HpReactionBuff(FieldObject by, FieldObject on, int level, BuffModel row, NatureType nature)
        : base(by, on, level, row, nature)
    {
        AddListener(TriggerMessageType.DamageOnce, OnDamage);
        AddListener(TriggerMessageType.AddHp, OnAddHp);
        Switch(HpFits);
    }

    protected abstract bool HpFits { get; }

    protected abstract void OnDamage(object? param);

    /// <summary>Comes before the healing lands.</summary>
    protected abstract void OnAddHp(object? param);

    protected override void End()
    {
        RemoveListener(TriggerMessageType.DamageOnce, OnDamage);
        RemoveListener(TriggerMessageType.AddHp, OnAddHp);
        base.End();
    }
}
