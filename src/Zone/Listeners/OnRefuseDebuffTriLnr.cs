/*
 * Adds nothing to BaseTriLnr, so its messages get the base handling alone.
 */
namespace ZoneServerLib;

public sealed class OnRefuseDebuffTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type);
