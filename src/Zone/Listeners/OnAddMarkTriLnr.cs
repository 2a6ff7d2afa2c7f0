/*
 * Notes an added mark's number under a key built from it.
 */
namespace ZoneServerLib;

public sealed class OnAddMarkTriLnr(BaseTrigger trigger, TriggerMessageType type)
    : NumberTriLnr(trigger, type, TriggerParamKey.BuildAddMarkKey);
