/*
 * Records the FieldObject sent with a call, under a key built from the int beside it.
 */
using CShapeCustomExtend;

namespace ZoneServerLib;

/// <summary>Another trigger calls this one by its id.</summary>
public sealed class OnTriggerTriggeredTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        // The full name keeps this type apart from System.Tuple.
        if (message is CShapeCustomExtend.Tuple<int, FieldObject> call)
            Record(TriggerParamKey.BuildTriggerTriggerdKey(call.Item1), call.Item2);
    }
}
