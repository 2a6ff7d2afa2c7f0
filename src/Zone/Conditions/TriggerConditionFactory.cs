namespace ZoneServerLib;

/// <summary>Makes the kind of condition that a row names. Each group of kinds has a list of its own.</summary>
public static partial class TriggerConditionFactory
{
    public static BaseTriCon CreateTriggerCondition(BaseTrigger trigger, TriggerCondition condition, string conditionParam)
    {
        var created = CreateState(trigger, condition, conditionParam)
            ?? CreateRecord(trigger, condition, conditionParam)
            ?? CreateOther(trigger, condition, conditionParam);
        if (created != null) return created;
        Log.Warn("create trigger condition {0} failed: not supported yet", condition);
        return new BaseTriCon(trigger, condition, conditionParam);
    }
}
