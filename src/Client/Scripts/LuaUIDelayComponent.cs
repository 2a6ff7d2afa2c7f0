/// <summary>Delayed and repeated calls of script functions, on the clock of one object.</summary>
public class LuaUIDelayComponent : Script
{
    public enum ActionType
    {
        DELAY_ACTION = 1,
        REPEAT_ACTION = 2,
    }

    public class LuaDelayFunctionData
    {
        /// <summary>Seconds until the next call.</summary>
        public float time;
        /// <summary>None once released.</summary>
        public LuaFunction? func;
        public ActionType actionType = ActionType.DELAY_ACTION;

        public int Code { get; init; }

        public void Call()
        {
            if (func is { IsAlive: true }) func.Call();
        }

        public void Dispose()
        {
            LuaManager.Release(func);
            func = null;
        }
    }

    public class LuaRepeatFunctionData : LuaDelayFunctionData
    {
        /// <summary>Seconds.</summary>
        public float repeatTime;

        public LuaRepeatFunctionData() => actionType = ActionType.REPEAT_ACTION;
    }

    /// <summary>When the object is disabled its timers end, else they only stand still.</summary>
    public bool IsRemoveOnDisable = true;

    readonly List<LuaDelayFunctionData> list = [], remove = [];
    int lastCode;

    /// <summary>Without a delay the call happens at once.</summary>
    /// <param name="delay">Seconds.</param>
    /// <returns>A handle for <see cref="RemoveAction"/>, 0 if nothing waits.</returns>
    public int AddDelayAction(float delay, LuaFunction? func)
    {
        if (func == null) return 0;
        if (delay > 0) return Add(new() { Code = ++lastCode, time = delay, func = func });
        using (func) func.Call();
        return 0;
    }

    /// <param name="time">Seconds; 0 or less calls every frame.</param>
    /// <param name="runDirectly">Also call now.</param>
    /// <returns>A handle for <see cref="RemoveAction"/>, 0 if there is no function.</returns>
    public int AddRepeatAction(int time, LuaFunction? func, bool runDirectly)
    {
        if (func == null) return 0;
        if (runDirectly) func.Call();
        return Add(new LuaRepeatFunctionData { Code = ++lastCode, time = time, repeatTime = time, func = func });
    }

    public void RemoveAction(int code)
    {
        foreach (var timer in list)
            if (timer.Code == code) End(timer);
    }

    protected override void OnUpdate()
    {
        foreach (var timer in remove)
        {
            timer.Dispose();
            list.Remove(timer);
        }
        remove.Clear();

        // What a timer adds counts down from now on and may be due at once. What that one adds waits for the next frame:
        // else a function that starts itself again would never end.
        int present = list.Count, last = int.MaxValue;
        for (var i = 0; i < list.Count; i++)
        {
            if (i == present) last = list.Count;
            var timer = list[i];
            // Time.Delta leaves out what is too long for a frame, and timers would fall behind by it.
            timer.time -= Time.UnscaledDelta * Time.Scale;
            if (i < last && timer.time <= 0) Run(timer);
        }
    }

    protected override void OnDisable()
    {
        if (IsRemoveOnDisable) EndAll();
    }

    protected override void OnDestroy() => EndAll();

    int Add(LuaDelayFunctionData timer)
    {
        list.Add(timer);
        return timer.Code;
    }

    void Run(LuaDelayFunctionData timer)
    {
        try
        {
            timer.Call();
            if (timer is LuaRepeatFunctionData repeated) timer.time += repeated.repeatTime;
            else remove.Add(timer);
        }
        catch (Exception e)
        {
            RepeatedError.Report($"timer of {Object.Name}  ---> {(e is ScriptException ? e : e.Message)}");
            // It ran without end, and would do so again.
            if (e is ScriptException { IsStop: true }) End(timer);
        }
    }

    void End(LuaDelayFunctionData timer)
    {
        timer.Dispose();
        remove.Add(timer);
    }

    void EndAll()
    {
        foreach (var timer in list) End(timer);
    }
}
