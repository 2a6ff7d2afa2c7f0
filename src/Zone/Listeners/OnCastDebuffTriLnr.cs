/*
 * Notes a cast debuff under one key, whatever its id or type.
 */
namespace ZoneServerLib;

public sealed class OnCastDebuffTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is BaseBuff buff) Record(TriggerParamKey.CastDeBuff, buff);
    }
}
