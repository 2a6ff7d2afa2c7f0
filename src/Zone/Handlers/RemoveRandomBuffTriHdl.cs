/*
 * Calls RemoveRandomBuff on the owner; the parameter goes to the base and is not read here.
 */
namespace ZoneServerLib;

public sealed class RemoveRandomBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        if (Owner != null && FirstThisFps()) Owner.RemoveRandomBuff();
    }
}
