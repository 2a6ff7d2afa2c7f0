/*
 * Lengthens one buff the owner already bears; buff id and extra time come from a parameter split
 * at '|'.
 */
namespace ZoneServerLib;

public sealed class EnhanceBuffTimeTriHdl : BaseTriHdl
{
    readonly int buffId;
    readonly float time_;

    public EnhanceBuffTimeTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2, '|');
        buffId = fields.Int();
        time_ = fields.Float();
        if (fields.Failed) Log.Warn("EnhanceBuffTimeTriHdl error, handlerParam {0}", param);
    }

    /// <summary>
    /// There is no frame check here, so two calls in one frame add the time twice.
    /// </summary>
    public override void Handle() => Owner?.BuffManager?.GetBuff(buffId)?.AddTime(time_);
}
