/*
 * Looks up the damage message under a key built from the skill id.
 */
namespace ZoneServerLib;

public sealed class OneSkillDamageTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int skillId = ParamText.Int(param, "init one skill damage condition failed: invalid skill id {0}");

    /// <summary>
    /// The message must also name that skill.
    /// </summary>
    public override bool Check() =>
        trigger.GetParam<DoDamageTriMsg>(TriggerParamKey.BuildOneSkillDamageKey(skillId))?.SkillId == skillId;
}
