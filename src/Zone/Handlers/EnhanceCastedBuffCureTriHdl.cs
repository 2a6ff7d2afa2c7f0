/*
 * Raises N of a buff found by GetCastedBuff by a ratio.
 */
namespace ZoneServerLib;

public sealed class EnhanceCastedBuffCureTriHdl : BaseTriHdl
{
    readonly int buffId;
    readonly int ratio;

    public EnhanceCastedBuffCureTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        buffId = fields.Int();
        ratio = fields.Int();
        fields.Finish("init enhance casted buff cure tri hdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        // One is added to the scaled ratio, so a ratio of 0 keeps N. The cast drops any fraction.
        if (GetCastedBuff(buffId) is { } buff) buff.SetParamN((int)(buff.N * (ratio * Ratio.Unit + 1)));
    }
}
