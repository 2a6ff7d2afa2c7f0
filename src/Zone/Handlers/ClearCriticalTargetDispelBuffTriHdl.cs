/*
 * Cleans the dispel buffs of a critical hit's target, and returns false only without such a hit.
 */
namespace ZoneServerLib;

public sealed class ClearCriticalTargetDispelBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    protected override bool Act()
    {
        if (CriticalHit is not { } hit) return false;
        hit.Target.BuffManager?.CleanAllDispelBuff();
        return true;
    }
}
