namespace ZoneServerLib;

/// <summary>Counts anew each time it holds, even when the trigger does not fire.</summary>
public sealed class SkillCastCountTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : IdCountTriCon(trigger, type, param)
{
    public override bool Check()
    {
        if (trigger.GetParam_SkillCastCount(id) < count) return false;
        trigger.RecordParam(TriggerParamKey.BuildSkillCastCount(id), 0);
        return true;
    }
}
