/*
 * Compares the type of the skill noted as dodged with the parameter; no noted skill means false.
 */
namespace ZoneServerLib;

public sealed class DodgeSkillTypeTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly SkillType skillType = (SkillType)ParamText.Int(param);

    public override bool Check() => trigger.GetParam<Skill>(TriggerParamKey.DodgeSkill)?.SkillModel.Type == skillType;
}
