namespace ZoneServerLib;

public static partial class TriggerConditionFactory
{
    static BaseTriCon? CreateRecord(BaseTrigger trigger, TriggerCondition condition, string param) => condition switch
    {
        TriggerCondition.MonsterAllDead => new MonsterAllDeadTriCon(trigger, condition, param),
        TriggerCondition.OwnerDead => new OwnerDeadTriCon(trigger, condition, param),
        _ => null,
    };
}
