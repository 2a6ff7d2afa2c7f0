/*
 * Maps the kinds asked for last; a null from here leaves the caller its plain BaseTriCon.
 */
namespace ZoneServerLib;

public static partial class TriggerConditionFactory
{
    static BaseTriCon? CreateOther(BaseTrigger trigger, TriggerCondition condition, string param) => condition switch
    {
        TriggerCondition.NotifyBattleEndTime => new BattleEndTriCon(trigger, condition, param),
        _ => null,
    };
}
