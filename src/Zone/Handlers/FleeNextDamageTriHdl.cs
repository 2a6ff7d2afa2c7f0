/*
 * Raises the owner's FleeNextDamageCount once a frame, on top of whatever count is still left from
 * before.
 */
namespace ZoneServerLib;

public sealed class FleeNextDamageTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int count = ReadScaledInt(trigger, type, param, "in FleeNextDamageTriHdl tri hdl: invalid param {0}");

    public override void Handle()
    {
        if (Owner is { } owner && FirstThisFps()) owner.FleeNextDamageCount += count;
    }
}
