/*
 * Adds a number to the C parameter of a buff found by GetCastedBuff; without such a buff nothing
 * happens.
 */
namespace ZoneServerLib;

public sealed class EnhanceCastedBuffParamCTriHdl : BaseTriHdl
{
    readonly int buffId;
    readonly int num;

    public EnhanceCastedBuffParamCTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        // The reads follow the order of the fields: buff id, then amount.
        var fields = new ParamReader(param, 2);
        buffId = fields.Int();
        num = fields.Int();
        fields.Finish("init EnhanceCastedBuffParamCTriHdl tri hdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        if (GetCastedBuff(buffId) is { } buff) buff.AddParamC(num);
    }
}
