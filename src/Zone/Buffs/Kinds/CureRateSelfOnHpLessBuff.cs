/*
 * Remembers in a flag whether the owner is below the rate c, and cures the share n of its maximum
 * at each tick while the flag is set. Damage and healing messages keep the flag up to date between
 * ticks.
 */
namespace ZoneServerLib;

/// <summary>Heals from time to time while its owner is weak.</summary>
public sealed class CureRateSelfOnHpLessBuff : BaseBuff
{
    bool effected;

    bool Weak => owner.HpLessThanRate((int)c);

    public CureRateSelfOnHpLessBuff(FieldObject by, FieldObject on, int level, BuffModel row) : base(by, on, level, row)
    {
        AddListener(TriggerMessageType.DamageOnce, OnDamage);
        AddListener(TriggerMessageType.AddHp, OnAddHp);
        // An owner already weak gets no message for it, so the first state is read here.
        effected = Weak;
    }

    // The time to the next cure stands still meanwhile.
    protected override void Update(float dt)
    {
        if (effected && Tick(dt))
            owner.DoCure(owner, (int)(owner.GetMaxHp() * (n * Ratio.Unit)), buffModel.DispatchCureSKillMsg);
    }

    /// <summary>
    /// Damage can only set the flag, and healing in OnAddHp can only clear it.
    /// </summary>
    void OnDamage(object? param) => effected |= Weak;

    void OnAddHp(object? param) => effected &= Weak;

    protected override void End()
    {
        RemoveListener(TriggerMessageType.DamageOnce, OnDamage);
        RemoveListener(TriggerMessageType.AddHp, OnAddHp);
        effected = false;
    }
}
