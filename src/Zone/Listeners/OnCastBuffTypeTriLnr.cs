/*
 * Notes a cast buff under its type, so buffs with different ids can share a key.
 */
namespace ZoneServerLib;

public sealed class OnCastBuffTypeTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is BaseBuff buff) Record(TriggerParamKey.BuildCastBuffTypeKey((int)buff.BuffType), buff);
    }
}
