/*
 * Prolongs a buff found by GetCastedBuff by a fixed time.
 */
namespace ZoneServerLib;

public sealed class EnhanceCastedBuffTimeTriHdl : BaseTriHdl
{
    readonly int buffId;
    readonly float buffTime;

    public EnhanceCastedBuffTimeTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        buffId = fields.Int();
        buffTime = fields.Float();
        fields.Finish("init enhance casted buff time tri hdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        // SetBuffDuringTime gets the whole duration, not the extra part, so the extra is added to
        // S first.
        if (GetCastedBuff(buffId) is { } buff) buff.SetBuffDuringTime(buff.S + buffTime);
    }
}
