/*
 * Holds when a skill of the given type was noted as started by someone other than the owner. The
 * type is part of the key and is compared again in the message.
 */
namespace ZoneServerLib;

public sealed class AllySkillTypeStartTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int skillType = ParamText.Int(param);

    public override bool Check() =>
        trigger.GetParam<SkillStartMsg>(TriggerParamKey.BuildAllySkillTypeStartKey(skillType)) is { } start
            && start.Caster != owner && (int)start.Model.Type == skillType;
}
