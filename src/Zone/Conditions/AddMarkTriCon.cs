namespace ZoneServerLib;

public sealed class AddMarkTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int markId = ParamText.Int(param);

    public override bool Check() => HasNumber(TriggerParamKey.BuildAddMarkKey(markId), markId);
}
