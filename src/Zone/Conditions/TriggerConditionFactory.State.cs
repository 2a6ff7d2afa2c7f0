namespace ZoneServerLib;

public static partial class TriggerConditionFactory
{
    static BaseTriCon? CreateState(BaseTrigger trigger, TriggerCondition condition, string param) => condition switch
    {
        TriggerCondition.Time => new TimeTriCon(trigger, condition, param),
        TriggerCondition.NoPlayerHeroInMap => new NoPlayerHeroInMapCon(trigger, condition, param),
        _ => null,
    };
}
