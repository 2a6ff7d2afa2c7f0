namespace ZoneServerLib;

/// <summary>Base of the kinds that count the living allies or the enemies in the map.</summary>
public class AliveCountTriCon(BaseTrigger trigger, TriggerCondition conditionType, string conditionParam)
    : BaseTriCon(trigger, conditionType, conditionParam);
