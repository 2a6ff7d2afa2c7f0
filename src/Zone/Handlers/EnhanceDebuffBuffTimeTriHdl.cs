/*
 * Passes an extra time to the owner's buff manager for debuffs.
 */
namespace ZoneServerLib;

public sealed class EnhanceDebuffBuffTimeTriHdl : BaseTriHdl
{
    readonly float time_;

    public EnhanceDebuffBuffTimeTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        // A bad number is only logged; the handler is built all the same.
        if (!Parse.TryFloat(param, out time_)) Log.Warn("EnhanceDebuffBuffTimeTriHdl error, handlerParam {0}", param);
    }

    public override void Handle() => Owner?.BuffManager?.EnhanceDebuffBuffTime(time_);
}
