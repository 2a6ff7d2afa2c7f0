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

        public void Call()
        {
            if (func is { IsAlive: true }) func.Call();
        }

        public void Dispose()
        {
            if (func is { IsAlive: true }) LuaManager.Inst.SetClearLuaFunc(func);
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

    /// <summary>Without a delay the call happens at once.</summary>
    /// <param name="delay">Seconds.</param>
    /// <returns>A handle for <see cref="RemoveAction"/>, 0 if nothing waits.</returns>
    [Unbuilt] public int AddDelayAction(float delay, LuaFunction? func) => 0;

    /// <param name="time">Seconds; 0 or less calls every frame.</param>
    /// <param name="runDirectly">Also call now.</param>
    /// <returns>A handle for <see cref="RemoveAction"/>, 0 if there is no function.</returns>
    [Unbuilt] public int AddRepeatAction(int time, LuaFunction? func, bool runDirectly) => 0;

    [Unbuilt] public void RemoveAction(int code) { }
}
