/*
 * Passes a buff type and a time to the buffs of a critical hit's target, if the owner has the
 * skill that hit.
 */
namespace ZoneServerLib;

public sealed class CriticalTargetEnhanceTypeBuffTimeBuff : BaseTriHdl
{
    readonly int buffType;
    /// <summary>
    /// Stays 0, like the type, unless the parameter has exactly two parts.
    /// </summary>
    readonly float time;

    public CriticalTargetEnhanceTypeBuffTimeBuff(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        // The time counts even beside a type that is no number.
        if (param.Split(':') is [var kind, var seconds] && Parse.TryFloat(seconds, out time)) Parse.TryInt(kind, out buffType);
    }

    public override void Handle()
    {
        if (CriticalHit is { } hit && Owner?.SkillManager?.GetSkill(hit.Model.Id) != null)
            hit.Target.BuffManager?.EnhanceTypefBuffTime((BuffType)buffType, time);
    }
}
