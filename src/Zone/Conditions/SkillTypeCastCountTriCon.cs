/*
 * Holds from the given count on; unlike SkillCastCountTriCon, Check resets nothing.
 */
namespace ZoneServerLib;

public sealed class SkillTypeCastCountTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : IdCountTriCon(trigger, type, param)
{
    public override bool Check() => trigger.GetParam_SkillTypeCastCount(id) >= count;
}
