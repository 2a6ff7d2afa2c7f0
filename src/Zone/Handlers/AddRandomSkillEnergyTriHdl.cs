/*
 * Adds a fixed amount of energy to a skill type of the owner that is drawn afresh at each firing.
 */
namespace ZoneServerLib;

public sealed class AddRandomSkillEnergyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int energy = trigger.CalcParam(type, Parse.Int(param));

    public override void Handle()
    {
        // Draws among the enum's numbers, so the types between these two must stay contiguous.
        var skillType = (SkillType)RAND.Range((int)SkillType.Normal_Skill_1, (int)SkillType.Normal_Skill_3);
        Owner?.SkillManager?.AddEnergy(skillType, energy, true, true);
    }
}
