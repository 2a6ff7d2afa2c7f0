/*
 * Has the owner's skill manager treat one skill type as having enough energy; the parameter is the
 * type's number.
 */
namespace ZoneServerLib;

public sealed class EnoughSkillTypeEnergyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly SkillType skillType =
        (SkillType)ReadInt(param, "enough skill type energy tri hdl failed : invalid param {0}");

    public override void Handle() => Owner?.SkillManager?.SetEnergyEnough(skillType);
}
