/*
 * Hears ControlledBuffStart and cuts the duration of the buff that comes as its parameter, until
 * End removes the listener.
 */
namespace ZoneServerLib;

/// <summary>Control buffs on the owner last C seconds less.</summary>
public sealed class RedeuceControlBuffTimeBuff : BaseBuff
{
    public RedeuceControlBuffTimeBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row)
    {
        AddListener(TriggerMessageType.ControlledBuffStart, OnControlledBuffStart);
    }

    void OnControlledBuffStart(object? param)
    {
        // Stops at 0: with S at 2 and c at 3 the duration becomes 0, not -1.
        if (param is BaseBuff buff) buff.SetBuffDuringTime(Math.Max(0, buff.S - c));
    }

    protected override void End() => RemoveListener(TriggerMessageType.ControlledBuffStart, OnControlledBuffStart);
}
