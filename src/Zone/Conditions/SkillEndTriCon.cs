namespace ZoneServerLib;

public sealed class SkillEndTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly string key = TriggerParamKey.BuildEndedSkillKey(ParamText.Int(
        param, "init skill end trigger condition failed: invalid skill id {0}"));

    public override bool Check() => trigger.TryGetParam(key, out _);
}
