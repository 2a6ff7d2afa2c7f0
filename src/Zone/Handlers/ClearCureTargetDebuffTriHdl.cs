/*
 * Cleans the debuffs of the fighter in either cure note; a note that is no fighter still returns
 * true.
 */
namespace ZoneServerLib;

public sealed class ClearCureTargetDebuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    protected override bool Act()
    {
        var cured = trigger.GetParam<object>(TriggerParamKey.CastCureBuff, TriggerParamKey.SkillAddCureBuff);
        (cured as FieldObject)?.CleanAllDebuff();
        return cured != null;
    }
}
