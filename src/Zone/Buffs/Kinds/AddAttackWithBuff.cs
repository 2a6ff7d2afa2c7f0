namespace ZoneServerLib;

/// <summary>Lasts only as long as two other buffs of the owner.</summary>
public sealed class AddAttackWithBuff : NatureRatioBuff
{
    readonly float addAtk;
    readonly int buffId;
    readonly int buffId2;

    public AddAttackWithBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row, NatureType.PRO_ATK)
    {
        AddListener(TriggerMessageType.BuffEnd, OnBuffEnd);
        addAtk = c;
        buffId = n;
        buffId2 = m;
    }

    protected override int Amount => (int)addAtk;

    void OnBuffEnd(object? param)
    {
        if (param is BuffEndTriMsg end && (end.BuffId == buffId || end.BuffId == buffId2)) BreakOff();
    }

    // Silent, so that it cannot end another buff of its kind.
    protected override void SendBuffEndMsg() { }

    protected override void End()
    {
        base.End();
        RemoveListener(TriggerMessageType.BuffEnd, OnBuffEnd);
    }
}
