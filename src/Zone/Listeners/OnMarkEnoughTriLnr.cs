/*
 * Leaves the work to NumberTriLnr and only supplies BuildMarkEnoughKey as key builder.
 */
namespace ZoneServerLib;

public sealed class OnMarkEnoughTriLnr(BaseTrigger trigger, TriggerMessageType type)
    : NumberTriLnr(trigger, type, TriggerParamKey.BuildMarkEnoughKey);
