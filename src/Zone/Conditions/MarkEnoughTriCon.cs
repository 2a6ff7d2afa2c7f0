namespace ZoneServerLib;

public sealed class MarkEnoughTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly string key = TriggerParamKey.BuildMarkEnoughKey(ParamText.Int(
        param, "init mark enough trigger condition failed: invalid mark id {0}"));

    public override bool Check() => trigger.TryGetParam(key, out _);
}
