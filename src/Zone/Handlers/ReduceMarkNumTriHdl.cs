/*
 * Takes one off the owner's count of the mark whose id is the parameter; an owner without a mark
 * manager is passed over.
 */
namespace ZoneServerLib;

public sealed class ReduceMarkNumTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int markId = ReadInt(param, "in reduce mark count tri hdl: invalid param {0}");

    public override void Handle()
    {
        if (Owner?.MarkManager is { } marks && FirstThisFps()) marks.ReduceMarkCount(markId, 1);
    }
}
