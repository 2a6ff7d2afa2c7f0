/*
 * Notes nothing; the message only prompts the trigger to try firing.
 */
namespace ZoneServerLib;

public sealed class OnBuffHappendLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type);
