namespace ZoneServerLib;

public sealed class EnhanceTypeBuffTimeTriHdl : BaseTriHdl
{
    readonly int buffType;
    readonly float time_;

    public EnhanceTypeBuffTimeTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        // The time counts even beside a type that is no number.
        if (param.Split(':') is [var kind, var time] && Parse.TryFloat(time, out time_)) Parse.TryInt(kind, out buffType);
    }

    public override void Handle() => Owner?.BuffManager?.EnhanceTypefBuffTime((BuffType)buffType, time_);
}
