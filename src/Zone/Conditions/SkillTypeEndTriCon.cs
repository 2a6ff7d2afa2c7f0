namespace ZoneServerLib;

public sealed class SkillTypeEndTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int skillType = ParamText.Int(
        param, "init cast skill type end condition failed: invalid skill type {0}");

    public override bool Check() => HasNumber(TriggerParamKey.BuildSkillTypeEndKey(skillType), skillType);
}
