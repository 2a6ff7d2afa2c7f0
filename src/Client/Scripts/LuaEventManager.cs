using System.Globalization;
using CustomEventSystem;

/// <summary>Events for scripts, which know them by number.</summary>
public static class LuaEventManager
{
    /// <summary>One listener of a script, to be handed back when it is removed.</summary>
    public class LuaEventListenerRef
    {
        public string evtType = "";
        public CustomEventListener.EventListenerDelegate? callback;
        /// <summary>None once removed.</summary>
        public LuaFunction? luaFunc;
    }

    static readonly HashSet<LuaEventListenerRef> luaFunctionCache = [];
    static Dictionary<short, string> eventDict = [];
    static Dictionary<string, string> eventName2Value = [];

    static LuaEventManager() => Statics.Reset(typeof(LuaEventManager));

    /// <summary>Takes the tables of the event system, which must be filled by then.</summary>
    public static void Init()
    {
        eventDict = EventManager.GetEventDefDict();
        eventName2Value = EventManager.GetEventName2Value();
    }

    public static Dictionary<short, string> GetEventDefDict() => eventDict;

    /// <summary>A number without an event stands for its own text.</summary>
    public static void GetEvtTypeByDict(short evtId, out string evtType)
    {
        evtType = eventDict.TryGetValue(evtId, out var name) ? name : evtId.ToString(CultureInfo.InvariantCulture);
        if (eventName2Value.TryGetValue(evtType, out var value)) evtType = value;
    }

    public static LuaEventListenerRef AddListener(short evtId, LuaFunction luaFunc) => AddListener(evtId, luaFunc, null);

    /// <param name="module">Becomes the first argument of the function.</param>
    public static LuaEventListenerRef AddListener(short evtId, LuaFunction luaFunc, LuaTable? module)
    {
        ArgumentNullException.ThrowIfNull(luaFunc);
        GetEvtTypeByDict(evtId, out var evtType);
        var listener = new LuaEventListenerRef { evtType = evtType, luaFunc = luaFunc, callback = param => Tell(luaFunc, module, param) };
        EventManager.AddListener(evtType, listener.callback);
        luaFunctionCache.Add(listener);
        return listener;
    }

    public static void RemoveListener(LuaEventListenerRef? listener)
    {
        if (listener?.callback == null) return;
        LuaManager.Release(listener.luaFunc);
        listener.luaFunc = null;
        luaFunctionCache.Remove(listener);
        EventManager.RemoveListener(listener.evtType, listener.callback);
    }

    public static void Dispatch(short evtId) => Dispatch(evtId, null);

    public static void Dispatch(short evtId, object? eventParam)
    {
        GetEvtTypeByDict(evtId, out var evtType);
        EventManager.Dispatch(evtType, eventParam);
    }

    public static bool HasListener(short evtId)
    {
        GetEvtTypeByDict(evtId, out var evtType);
        return EventManager.HasListener(evtType);
    }

    public static void ClearAllEventListener()
    {
        foreach (var listener in luaFunctionCache)
        {
            LuaManager.Release(listener.luaFunc);
            EventManager.RemoveListener(listener.evtType, listener.callback!);
        }
        luaFunctionCache.Clear();
    }

    static void Tell(LuaFunction luaFunc, LuaTable? module, object? param)
    {
        // Removed by a listener before it in the same round.
        if (!luaFunc.IsAlive) return;
        if (module is { IsAlive: true })
        {
            if (param == null) luaFunc.Call(module);
            else luaFunc.Call(module, param);
        }
        else if (param == null) luaFunc.Call();
        else luaFunc.Call(param);
    }
}
