/*
 * Gives a buff, with Caster as its giver, to all targets named in the message about a skill's
 * range.
 */
namespace ZoneServerLib;

public sealed class TargetInSkillRangeAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    readonly int buffId = Parse.Int(param);

    /// <summary>
    /// Returns false only when that message is absent; an empty list of targets still returns true.
    /// </summary>
    protected override bool Act()
    {
        if (GetParam<TargetInSkillRangeMsg>(TriggerParamKey.TargetInSkillRange) is not { } range) return false;
        // A copy: it is the caster's own list.
        foreach (var target in new List<FieldObject>(range.Target))
            GiveBuff(target, buffId, Caster);
        return true;
    }
}
