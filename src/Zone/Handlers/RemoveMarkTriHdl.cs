/*
 * Removes the mark whose id is the parameter from the owner, with no count given, unlike the
 * handler that reduces a mark.
 */
namespace ZoneServerLib;

public sealed class RemoveMarkTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int markId = ReadInt(param, "in remove mark tri hdl: invalid param {0}");

    public override void Handle()
    {
        if (Owner != null && FirstThisFps()) Owner.RemoveMark(markId);
    }
}
