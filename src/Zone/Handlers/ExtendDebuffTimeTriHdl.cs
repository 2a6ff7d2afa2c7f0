/*
 * Adds time to the one debuff carried under CastDeBuff, leaving other debuffs on its bearer alone.
 */
namespace ZoneServerLib;

public sealed class ExtendDebuffTimeTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly float extendTime = ParamText.Float(
        param, "init ExtendDebuffTimeTriHdl failed, invalid handler param {0}");

    public override void Handle() => GetParam<BaseBuff>(TriggerParamKey.CastDeBuff)?.AddTime(extendTime);
}
