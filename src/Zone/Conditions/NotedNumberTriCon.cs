namespace ZoneServerLib;

/// <summary>Base of the kinds that hold when the listener noted one id or type.</summary>
public abstract class NotedNumberTriCon(
    BaseTrigger trigger, TriggerCondition type, string param, Func<int, string> buildKey, string? warning = null)
    : BaseTriCon(trigger, type, param)
{
    readonly string key = buildKey(ParamText.Int(param, warning));

    public override bool Check() => trigger.TryGetParam(key, out _);
}
