/*
 * Replaces the end message so that listeners learn why the buff ended.
 */
namespace ZoneServerLib;

/// <summary>A deadly hit leaves 1 hit point.</summary>
public sealed class IgnoreAttackLockHPBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row)
{
    protected override void SendBuffEndMsg()
    {
        if (owner.SubcribedMessage(TriggerMessageType.BuffEnd))
            owner.DispatchMessage(TriggerMessageType.BuffEnd,
                new BuffEndTriMsg(Id, LeftTime <= 0 ? BuffEndReason.Time : BuffEndReason.Damage));
    }
}
