namespace ZoneServerLib;

public sealed class SkillMissPlayerTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly string key = TriggerParamKey.BuildPlayerMissedSkillKey(ParamText.Int(
        param, "init skill miss trigger condition failed: invalid skill id {0}"));

    public override bool Check() => trigger.TryGetParam(key, out _);
}
