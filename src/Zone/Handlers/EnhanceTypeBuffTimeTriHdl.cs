namespace ZoneServerLib;

public sealed class EnhanceTypeBuffTimeTriHdl : BaseTriHdl
{
    readonly int buffType;
    readonly float time_;

    public EnhanceTypeBuffTimeTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        buffType = fields.Int();
        time_ = fields.Float();
    }

    public override void Handle() => Owner?.BuffManager?.EnhanceTypefBuffTime((BuffType)buffType, time_);
}
