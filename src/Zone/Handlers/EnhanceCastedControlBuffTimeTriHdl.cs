/*
 * Adds time to the control buff that the trigger carries.
 */
namespace ZoneServerLib;

public sealed class EnhanceCastedControlBuffTimeTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    readonly float time_ = ParamText.Float(param);

    protected override bool Act()
    {
        // Without the parameter the frame stays unmarked, and a later call can still act.
        if (!trigger.TryGetParam(TriggerParamKey.CastControlledBuff, out var value)) return false;
        (value as BaseBuff)?.AddTime(time_);
        return true;
    }
}
