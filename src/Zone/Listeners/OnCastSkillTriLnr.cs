/*
 * Notes nothing about the skill; the trigger merely gets its chance.
 */
namespace ZoneServerLib;

public sealed class OnCastSkillTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type);
