/*
 * Compares the id of the inherited CriticalSkill with the parameter; no such skill means false.
 */
namespace ZoneServerLib;

public sealed class IdSkillCriticalTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int skillId = ParamText.Int(param);

    public override bool Check() => CriticalSkill?.Id == skillId;
}
