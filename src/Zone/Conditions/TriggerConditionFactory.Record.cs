namespace ZoneServerLib;

public static partial class TriggerConditionFactory
{
    static BaseTriCon? CreateRecord(BaseTrigger trigger, TriggerCondition condition, string param) => condition switch
    {
        _ => null,
    };
}
