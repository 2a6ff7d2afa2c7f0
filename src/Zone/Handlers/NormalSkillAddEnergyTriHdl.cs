/*
 * Adds a fixed amount of energy to the owner's normal skills through the skill manager, once a
 * frame.
 */
namespace ZoneServerLib;

public sealed class NormalSkillAddEnergyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int energy = Parse.Int(param);

    public override void Handle()
    {
        if (Owner?.SkillManager is { } skills && FirstThisFps()) skills.AddNormalSkillEnergy(energy, true);
    }
}
