/*
 * Holds when the noted damage came from the given skill.
 */
namespace ZoneServerLib;

public sealed class AnySkillDoDamageSkillIdTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int skillId = ParamText.Int(param);

    /// <summary>
    /// A parameter of 0 never holds, so damage noted with skill id 0 cannot match.
    /// </summary>
    public override bool Check() =>
        skillId != 0 && Damage is { FieldObject: not null } damage && damage.SkillId == skillId;
}
