/*
 * Sends the owner a TriggerTriggerd message that carries the wanted trigger's id together with the
 * owner.
 */
using CShapeCustomExtend;
using Tuple = CShapeCustomExtend.Tuple;

namespace ZoneServerLib;

/// <summary>Calls another trigger of the owner by its id.</summary>
public sealed class TriggerTriggeredMsgTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    /// <summary>
    /// Read once at construction, so each firing names the same trigger.
    /// </summary>
    readonly int toTrigger = ReadInt(param);

    public override void Handle()
    {
        if (Owner is { } owner && FirstThisFps())
            owner.DispatchMessage(TriggerMessageType.TriggerTriggerd, Tuple.Create(toTrigger, owner));
    }
}
