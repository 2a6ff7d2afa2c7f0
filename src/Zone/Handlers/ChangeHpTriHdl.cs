namespace ZoneServerLib;

/// <summary>Base of the kinds that change hit points without the rules of healing.</summary>
public abstract class ChangeHpTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    /// <returns>The change after the limit of the maximum.</returns>
    protected static long ChangeHp(FieldObject owner, long amount)
    {
        var change = Math.Min(amount, owner.GetMaxHp() - owner.GetHp());
        owner.AddNatureBaseValue(NatureType.PRO_HP, change);
        return change;
    }

    protected void CountCure(FieldObject owner, long amount) =>
        owner.CurrentMap?.RecordBattleDataCure(Caster, owner, BattleDataType.Cure, amount);

    /// <summary>The number that rises over the owner; it may exceed what was possible.</summary>
    protected static void ShowCure(FieldObject owner, long amount) =>
        owner.BroadCast(FieldObject.GenerateDamageMsg(owner.InstanceId, DamageType.Cure, -amount));
}
