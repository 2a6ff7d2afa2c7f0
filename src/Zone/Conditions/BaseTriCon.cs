namespace ZoneServerLib;

/// <summary>One test of a trigger.</summary>
/// <remarks>
/// Parse the parameter once, in the constructor. Rates come in ten-thousandths: keep them as n * 0.0001f.
/// <see cref="Check"/> runs only while the conditions before it did not decide, so a kind that counts in it may miss events.
/// A missing entry, owner or map makes a condition false, never an error.
/// </remarks>
public class BaseTriCon(BaseTrigger trigger, TriggerCondition conditionType, string conditionParam)
{
    protected readonly BaseTrigger trigger = trigger;
    protected readonly TriggerCondition conditionType = conditionType;
    protected readonly string conditionParam = conditionParam;

    /// <summary>For kinds that remember something until the conditions pass.</summary>
    protected bool ready;

    /// <summary>None for a trigger of a map.</summary>
    protected FieldObject? owner => trigger.Owner;

    protected FieldMap? CurMap => trigger.CurMap;

    public virtual bool Check() => false;

    /// <summary>Every step, while the trigger is not stopped.</summary>
    public virtual void Update(float dt) { }

    /// <summary>After the conditions have passed.</summary>
    public virtual void Reset() => ready = false;

    protected bool HasParam(string key) => trigger.TryGetParam(key, out _);

    /// <returns>What the listener noted, when it is of that type.</returns>
    protected T? GetParam<T>(string key) where T : class => trigger.GetParam<T>(key);

    /// <summary>For kinds that fire their trigger without an event.</summary>
    protected void TryHandle() => trigger.TryHandle();
}
