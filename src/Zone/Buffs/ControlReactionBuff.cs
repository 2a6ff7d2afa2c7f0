/*
 * Switches the bonus on when a control starts and off when the last one ends. It listens from
 * construction until End.
 */
namespace ZoneServerLib;

/// <summary>Raises one attribute while its owner is controlled, by whatever came after this buff.</summary>
public abstract class ControlReactionBuff : SwitchedNatureBuff
{
    protected ControlReactionBuff(FieldObject by, FieldObject on, int level, BuffModel row, NatureType nature)
        : base(by, on, level, row, nature)
    {
        AddListener(TriggerMessageType.ControlledBuffStart, OnControlledBuffStart);
        AddListener(TriggerMessageType.ControlledBuffEnd, OnControlledBuffEnd);
    }

    void OnControlledBuffStart(object? param) => Effect();

    void OnControlledBuffEnd(object? param)
    {
        // With two controls overlapping, the end of the first leaves the bonus on. An owner
        // without a manager counts as not controlled.
        if (owner.BuffManager?.InControlledBuff() != true) UnEffect();
    }

    protected override void End()
    {
        // The listeners must go, or a finished buff would still react to control events.
        RemoveListener(TriggerMessageType.ControlledBuffStart, OnControlledBuffStart);
        RemoveListener(TriggerMessageType.ControlledBuffEnd, OnControlledBuffEnd);
        base.End();
    }
}
