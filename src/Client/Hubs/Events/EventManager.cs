using System.Linq;

namespace CustomEventSystem;

/// <summary>Raises events by name; who raises one never knows who listens.</summary>
public static class EventManager
{
    static readonly Dictionary<string, CustomEventListener> eventListenerDict = [];
    static readonly Dictionary<short, string> eventDict = [];
    static readonly Dictionary<string, string> eventName2Value = [];
    static short mEventIndex;

    static EventManager() => Statics.Reset(typeof(EventManager));

    /// <summary>Numbers the events for the scripts. Call it once: a second call would number them all again.</summary>
    public static void Init()
    {
        // Fields of one class come in the order of their tokens, which is the order of declaration.
        foreach (var field in typeof(EventConst).GetFields().OrderBy(f => f.MetadataToken))
        {
            var value = (string)field.GetRawConstantValue()!;
            eventDict[mEventIndex] = field.Name;
            if (field.Name != value) eventName2Value.TryAdd(field.Name, value);
            mEventIndex++;
        }
    }

    public static Dictionary<short, string> GetEventDefDict() => eventDict;

    public static Dictionary<string, string> GetEventName2Value() => eventName2Value;

    public static void AddListener(string eventType, CustomEventListener.EventListenerDelegate callback)
    {
        if (!eventListenerDict.TryGetValue(eventType, out var listener))
            eventListenerDict.Add(eventType, listener = new CustomEventListener());
        listener.OnEvent += callback;
    }

    public static void RemoveListener(string eventType, CustomEventListener.EventListenerDelegate callback)
    {
        if (eventListenerDict.TryGetValue(eventType, out var listener)) listener.OnEvent -= callback;
    }

    public static void Dispatch(string eventType, object? eventParams = null)
    {
        if (eventListenerDict.TryGetValue(eventType, out var listener)) listener.Excute(eventParams);
    }

    /// <summary>Callbacks of all events.</summary>
    internal static int CountListeners() => eventListenerDict.Values.Sum(static listener => listener.OnEvent?.GetInvocationList().Length ?? 0);

    public static bool HasListener(string eventType) => eventListenerDict.ContainsKey(eventType);
}
