namespace ZoneServerLib;

/// <summary>"skill type:count".</summary>
public sealed class SkillTypeCastCountTriCon : BaseTriCon
{
    readonly int skillType;
    readonly int count;

    public SkillTypeCastCountTriCon(BaseTrigger trigger, TriggerCondition type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        skillType = fields.Int();
        count = fields.Int();
    }

    public override bool Check() => trigger.GetParam_SkillTypeCastCount(skillType) >= count;
}
