namespace ZoneServerLib;

/// <summary>Events of one fighter or one dungeon, delivered inside the raiser's call.</summary>
/// <remarks>Ask <see cref="Subscribed"/> first and build the payload only when it answers true.</remarks>
public class MessageDispatcher
{
    readonly Dictionary<TriggerMessageType, MessageListener> listenerList = [];
    bool started = true;

    public void AddListener(TriggerMessageType type, Action<object?> callback)
    {
        if (!listenerList.TryGetValue(type, out var listener)) listenerList.Add(type, listener = new());
        listener.OnEvent += callback;
    }

    public void RemoveListener(TriggerMessageType type, Action<object?> callback)
    {
        if (listenerList.TryGetValue(type, out var listener)) listener.OnEvent -= callback;
    }

    public void Dispatch(TriggerMessageType type, object? payload)
    {
        if (started && listenerList.TryGetValue(type, out var listener)) listener.Excute(payload);
    }

    /// <summary>Stays true when the last subscriber has gone.</summary>
    public bool Subscribed(TriggerMessageType type) => started && listenerList.ContainsKey(type);

    public void ClearListener() => listenerList.Clear();

    public void Start() => started = true;

    /// <summary>Forgets every subscriber, too.</summary>
    public void Stop()
    {
        started = false;
        ClearListener();
    }
}
