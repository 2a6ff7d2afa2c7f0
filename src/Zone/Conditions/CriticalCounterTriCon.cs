namespace ZoneServerLib;

/// <summary>Counts anew each time it holds, even when the trigger does not fire.</summary>
public sealed class CriticalCounterTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : CounterTriCon(trigger, type, param, TriggerCounter.Critical)
{
    public override bool Check()
    {
        if (!base.Check()) return false;
        trigger.SetCounter(counter, 0);
        return true;
    }
}
