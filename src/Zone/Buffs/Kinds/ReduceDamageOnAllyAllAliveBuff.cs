/*
 * Grants PRO_RDC_DMG_RATIO from construction on, and withdraws it at the first AllyDead message;
 * nothing here switches it on again.
 */
namespace ZoneServerLib;

/// <summary>Until the first ally dies.</summary>
public sealed class ReduceDamageOnAllyAllAliveBuff : SwitchedNatureBuff
{
    public ReduceDamageOnAllyAllAliveBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row, NatureType.PRO_RDC_DMG_RATIO)
    {
        AddListener(TriggerMessageType.AllyDead, AllyDead);
        Effect();
    }

    void AllyDead(object? param) => UnEffect();

    protected override void End()
    {
        RemoveListener(TriggerMessageType.AllyDead, AllyDead);
        // Takes the bonus back through UnEffect, which does nothing if an ally's death already
        // did.
        base.End();
    }
}
