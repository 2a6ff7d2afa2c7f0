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
        if (messageType != TriggerMessageType.None)
            AddListener();
    }

    public void AddListener() => trigger.GetMessageDispatcher()?.AddListener(messageType, OnMessage);

    public void RemoveListener() => trigger.GetMessageDispatcher()?.RemoveListener(messageType, OnMessage);

    public void OnMessage(object? message)
    {
        ParseMessage(message);
        trigger.TryHandle();
    }

    protected virtual void ParseMessage(object? message) { }
}
