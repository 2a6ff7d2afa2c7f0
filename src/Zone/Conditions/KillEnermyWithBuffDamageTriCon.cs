/*
 * Holds when the noted kill came from bleed, poison or burn damage of one given buff.
 */
namespace ZoneServerLib;

public sealed class KillEnermyWithBuffDamageTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int buffId = ParamText.Int(
        param, "KillEnermyWithBuffDamageTriCon error, buff id {0}");

    /// <summary>
    /// Param is matched as an int before it is compared with the buff id.
    /// </summary>
    public override bool Check() =>
        trigger.GetParam<KillEnemyTriMsg>(TriggerParamKey.KillEnemy) is
            { DamageType: DamageType.Bleed or DamageType.Poison or DamageType.Burn, Param: int killer } && killer == buffId;
}
