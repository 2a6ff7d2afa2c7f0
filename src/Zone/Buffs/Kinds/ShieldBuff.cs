/*
 * Adds m to both the maximum and the current shield points of its owner at the start. The points
 * lie in the owner's attributes, not in the buff, so several shields share them. A ShieldBreakUp
 * message breaks the buff off, and End clears the pool once no shield buff is left.
 */
namespace ZoneServerLib;

/// <summary>M more shield points. All shields of a fighter are one: what breaks it ends them all.</summary>
public class ShieldBuff : BaseBuff
{
    public ShieldBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row)
    {
        AddListener(TriggerMessageType.ShieldBreakUp, OnShieldBreakUp);
    }

    protected override void Start()
    {
        owner.AddNatureAddedValue(NatureType.PRO_SHIELD_MAX_HP, m, buffModel.Notify);
        owner.AddNatureAddedValue(NatureType.PRO_SHIELD_HP, m, buffModel.Notify);
        owner.BroadCastHp();
    }

    protected virtual void OnShieldBreakUp(object? param) => BreakOff();

    /// <summary>
    /// The reason is worked out from the owner's state: still in shield means time ran out,
    /// otherwise damage broke it. BuffEnd_DamageTriCon tests for the latter.
    /// </summary>
    protected override void SendBuffEndMsg()
    {
        if (owner.SubcribedMessage(TriggerMessageType.BuffEnd))
            owner.DispatchMessage(TriggerMessageType.BuffEnd,
                new BuffEndTriMsg(Id, owner.InShield() ? BuffEndReason.Time : BuffEndReason.Damage));
    }

    protected override void End()
    {
        RemoveListener(TriggerMessageType.ShieldBreakUp, OnShieldBreakUp);
        // While another shield buff runs, the shared points must stay, so this one's m is not
        // subtracted.
        if (!owner.InShieldBuff())
        {
            owner.Nature.SetNatureAddedValue(NatureType.PRO_SHIELD_MAX_HP, 0);
            owner.Nature.SetNatureAddedValue(NatureType.PRO_SHIELD_HP, 0);
        }
        owner.BroadCastHp();
    }
}
