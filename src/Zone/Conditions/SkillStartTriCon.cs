namespace ZoneServerLib;

public sealed class SkillStartTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly string key = TriggerParamKey.BuildStartedSkillKey(ParamText.Int(
        param, "init skill start trigger condition failed: invalid skill id {0}"));

    public override bool Check() => trigger.TryGetParam(key, out _);
}
