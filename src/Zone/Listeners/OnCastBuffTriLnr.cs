/*
 * Notes a cast buff under its id, so a reader can ask for one particular buff.
 */
namespace ZoneServerLib;

public sealed class OnCastBuffTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is BaseBuff buff) Record(TriggerParamKey.BuildCastBuffKey(buff.Id), buff);
    }
}
