/*
 * Cleans the owner's debuffs; an owner without a buff manager still returns true.
 */
namespace ZoneServerLib;

public sealed class CleanAllDebuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    protected override bool Act()
    {
        Owner?.BuffManager?.CleanAllDebuff();
        return Owner != null;
    }
}
