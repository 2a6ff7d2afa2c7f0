namespace ZoneServerLib;

/// <summary>"skill:count". Counts anew each time it holds, even when the trigger does not fire.</summary>
public sealed class SkillCastCountTriCon : BaseTriCon
{
    readonly int skillId;
    readonly int count;

    public SkillCastCountTriCon(BaseTrigger trigger, TriggerCondition type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        skillId = fields.Int();
        count = fields.Int();
    }

    public override bool Check()
    {
        if (trigger.GetParam_SkillCastCount(skillId) < count)
            return false;
        trigger.RecordParam(TriggerParamKey.BuildSkillCastCount(skillId), 0);
        return true;
    }
}
