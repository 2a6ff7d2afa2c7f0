namespace ZoneServerLib;

/// <summary>"skill type:count".</summary>
public sealed class SkillTypeHitCountTriCon : BaseTriCon
{
    readonly int skillType;
    readonly int count;

    public SkillTypeHitCountTriCon(BaseTrigger trigger, TriggerCondition type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        skillType = fields.Int();
        count = fields.Int();
    }

    public override bool Check() => trigger.TryGetParam(TriggerParamKey.BuildSkillTypeHitCountKey(skillType), out var value)
        && Boxed.TryInt(value, out var hits) && hits >= count;
}
