/*
 * Keeps nothing of the buff; its start only prompts the trigger.
 */
namespace ZoneServerLib;

public sealed class OnContralBuffStartTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type);
