namespace ZoneServerLib;

public sealed class SkillTypeStartTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int skillType = ParamText.Int(
        param, "init cast skill type start condition failed: invalid skill type {0}");

    public override bool Check() => HasNumber(TriggerParamKey.BuildSkillTypeStartKey(skillType), skillType);
}
