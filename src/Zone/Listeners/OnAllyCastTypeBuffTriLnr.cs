namespace ZoneServerLib;

/// <summary>Hears of the buffs that its owner's allies cast.</summary>
public sealed class OnAllyCastTypeBuffTriLnr : BaseTriLnr
{
    public OnAllyCastTypeBuffTriLnr(BaseTrigger trigger, TriggerMessageType type) : base(trigger, type)
    {
        HearAllies();
    }

    protected override void ParseMessage(object? message)
    {
        if (message is BaseBuff buff) Record(TriggerParamKey.BuildAllyCastTypeBuffKey((int)buff.BuffType), buff);
    }
}
