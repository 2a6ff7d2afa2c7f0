/*
 * Gives one pile of a buff to the fighter in either cure note.
 */
namespace ZoneServerLib;

public sealed class CureTargetAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    readonly int buffId = ReadInt(param, "init CureBuffTargetAddBuffTriHdl failed, invalid handler param {0}");

    protected override bool Act()
    {
        if (trigger.GetParam<FieldObject>(TriggerParamKey.CastCureBuff, TriggerParamKey.SkillAddCureBuff) is not { } cured)
            return false;
        // The owner is the buff's caster; without one nothing is given, but the result is still
        // true.
        GiveBuff(cured, buffId, Owner);
        return true;
    }
}
