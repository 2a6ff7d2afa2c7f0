namespace ZoneServerLib;

/// <summary>The listener heard at least so many events since the conditions last passed.</summary>
public class CounterTriCon(BaseTrigger trigger, TriggerCondition type, string param, TriggerCounter counter)
    : BaseTriCon(trigger, type, param)
{
    protected readonly TriggerCounter counter = counter;
    readonly int count = ParamText.Int(param);

    public override bool Check() => trigger.GetCounter(counter) >= count;
}
