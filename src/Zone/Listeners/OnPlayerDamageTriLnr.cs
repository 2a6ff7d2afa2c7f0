/*
 * Adds nothing to BaseTriLnr, so its messages get the base handling alone.
 */
namespace ZoneServerLib;

public sealed class OnPlayerDamageTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type);
