namespace ZoneServerLib;

/// <summary>Heals its weak owner from time to time as long as that has a certain other buff, and ends with it.</summary>
public abstract class HpRateWithBuff : BaseBuff
{
    protected HpRateWithBuff(FieldObject by, FieldObject on, int level, BuffModel row) : base(by, on, level, row) =>
        AddListener(TriggerMessageType.BuffEnd, OnBuffEnd);

    /// <summary>Whose maximum of hit points sets the amount.</summary>
    protected abstract FieldObject Measure { get; }

    /// <summary>In ten-thousandths; whoever has more is not healed.</summary>
    protected abstract int Rate { get; }

    protected override void Update(float dt)
    {
        // The row's own N here, the N of this level below: rows rely on the difference.
        if (!Tick(dt) || owner.BuffManager?.HaveBuff((int)buffModel.N.Value) != true || owner.HpGreaterThanRate(Rate))
            return;
        owner.AddHp(owner, (long)(Measure.GetMaxHp() * (m * Ratio.Unit)));
    }

    void OnBuffEnd(object? param)
    {
        if (param is BuffEndTriMsg end && end.BuffId == n) BreakOff();
    }

    protected override void End() => RemoveListener(TriggerMessageType.BuffEnd, OnBuffEnd);
}
