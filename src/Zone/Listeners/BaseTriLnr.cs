namespace ZoneServerLib;

/// <summary>Listens to one kind of event for its trigger, and notes what conditions and handlers read.</summary>
/// <remarks>
/// It hears from its constructor on. After each event the trigger gets one chance to fire, whatever was noted;
/// a kind notes nothing when the payload is not what it expects.
/// </remarks>
public class BaseTriLnr
{
    protected readonly BaseTrigger trigger;
    protected readonly TriggerMessageType messageType;

    public FieldObject? Owner => trigger.Owner;

    public BaseTriLnr(BaseTrigger trigger, TriggerMessageType messageType)
    {
        this.trigger = trigger;
        this.messageType = messageType;
        if (messageType != TriggerMessageType.None) AddListener();
    }

    public void AddListener() => trigger.GetMessageDispatcher()?.AddListener(messageType, OnMessage);

    public void RemoveListener() => trigger.GetMessageDispatcher()?.RemoveListener(messageType, OnMessage);

    public void OnMessage(object? message)
    {
        ParseMessage(message);
        trigger.TryHandle();
    }

    protected virtual void ParseMessage(object? message) { }

    protected void Record(string key, object? value) => trigger.RecordParam(key, value);

    protected object? Param(string key) => trigger.TryGetParam(key, out var value) ? value : null;

    protected void CountUp(string key) => Record(key, Boxed.ToInt(Param(key)) + 1);

    protected void Count(TriggerCounter counter) => trigger.AddCounter(counter);

    /// <summary>Has the dungeon pass on what the owner's allies do.</summary>
    protected void HearAllies()
    {
        if (Owner != null) Owner.CurDungeon?.AddBridgeTriggerMessageListener(messageType, Owner);
    }
}
