/*
 * Removes the owner's buffs of one id; without a buff manager the frame stays free.
 */
namespace ZoneServerLib;

public sealed class OwnerRemoveBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int buffId = Parse.Int(param);

    public override void Handle()
    {
        if (Owner?.BuffManager is { } buffs && FirstThisFps()) buffs.RemoveBuffsById(buffId);
    }
}
