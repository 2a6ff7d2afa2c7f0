namespace ZoneServerLib;

public sealed class CriticalTargetEnhanceTypeBuffTimeBuff : BaseTriHdl
{
    readonly int buffType;
    readonly float time;

    public CriticalTargetEnhanceTypeBuffTimeBuff(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        buffType = fields.Int();
        time = fields.Float();
    }

    public override void Handle()
    {
        if (CriticalHit is { } hit && Owner?.SkillManager?.GetSkill(hit.Model.Id) != null)
            hit.Target.BuffManager?.EnhanceTypefBuffTime((BuffType)buffType, time);
    }
}
