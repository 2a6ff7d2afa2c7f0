/*
 * Prolongs debuffs on the target of the damage just done, not those on the owner.
 */
namespace ZoneServerLib;

public sealed class EnhanceTargetDebuffBuffTimeTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly float time_ = ParamText.Float(param);

    public override void Handle() =>
        trigger.DamageDone?.FieldObject?.BuffManager?.EnhanceDebuffBuffTime(time_);
}
