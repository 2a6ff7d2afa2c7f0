/*
 * Notes nothing; each message just gives the trigger a chance to fire.
 */
namespace ZoneServerLib;

public sealed class OnAddHpTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type);
