namespace ZoneServerLib;

public sealed class SkillEfflTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly string key = TriggerParamKey.BuildEffSkillKey(ParamText.Int(
        param, "init cast skill eff condition failed: invalid skill id {0}"));

    public override bool Check() => trigger.TryGetParam(key, out _);
}
