/*
 * Lowers the body energy of a critical hit's target by adding a negative amount, computed once in
 * the constructor.
 */
namespace ZoneServerLib;

public sealed class CriticalTargetReduceBodyEnergyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    // Below 0.
    readonly int energy = -(int)trigger.CalcParam(type, StringSplit.ParseToFloatPair(param), trigger.GetFixedParam_SkillLevel());

    protected override bool Act()
    {
        if (CriticalHit is not { } hit) return false;
        // Targets that are dead, in their real body or without a body skill keep their energy, but
        // the result is still true.
        if (hit.Target is { IsDead: false, InRealBody: false, SkillManager: { HasBodySkill: true } skills })
            skills.AddBodyEnergy(energy, true);
        return true;
    }
}
