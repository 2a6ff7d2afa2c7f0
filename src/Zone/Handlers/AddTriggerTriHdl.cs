/*
 * Hands the configured trigger to the owner, which also stands as its giver.
 */
namespace ZoneServerLib;

public sealed class AddTriggerTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : GiveTriggerTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        if (Owner is { } owner && FirstThisFps()) Give(owner, owner);
    }
}
