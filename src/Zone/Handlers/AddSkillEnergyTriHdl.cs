/*
 * Adds the energy that the base class read to the owner's skill type, at every firing.
 */
namespace ZoneServerLib;

public sealed class AddSkillEnergyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : SkillEnergyTriHdl(trigger, type, param)
{
    public override void Handle() => Owner?.SkillManager?.AddEnergy(skillType, energy, true, true);
}
