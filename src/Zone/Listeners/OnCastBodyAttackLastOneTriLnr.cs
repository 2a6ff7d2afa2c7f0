/*
 * Leaves the payload unread; the message only lets the trigger try.
 */
namespace ZoneServerLib;

public sealed class OnCastBodyAttackLastOneTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type);
