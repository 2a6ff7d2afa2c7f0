namespace ZoneServerLib;

/// <summary>New control buffs last only the share C of their time.</summary>
public sealed class DeControlledTimeBuff : BaseBuff
{
    public DeControlledTimeBuff(FieldObject by, FieldObject on, int level, BuffModel row) : base(by, on, level, row) =>
        AddListener(TriggerMessageType.ControlledBuffStart, OnControlledBuffStart);

    // It comes before the control buff acts.
    void OnControlledBuffStart(object? param)
    {
        if (param is BaseBuff buff) buff.SetBuffDuringTime(c * buff.S * Ratio.Unit);
    }

    protected override void End() => RemoveListener(TriggerMessageType.ControlledBuffStart, OnControlledBuffStart);
}
