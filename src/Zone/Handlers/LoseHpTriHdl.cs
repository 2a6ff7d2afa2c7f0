namespace ZoneServerLib;

/// <summary>Base of the kinds that take a share of the hit points away.</summary>
public abstract class LoseHpTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    /// <summary>No hit: nothing lessens the loss, and nobody hears of damage but the players.</summary>
    protected static void LoseHp(FieldObject fighter, long loss)
    {
        fighter.AddNatureBaseValue(NatureType.PRO_HP, -loss);
        SettleHp(fighter);
    }

    protected static void ShowLoss(FieldObject fighter, long loss) =>
        fighter.BroadCast(FieldObject.GenerateDamageMsg(fighter.InstanceId, DamageType.Skill, loss));
}
