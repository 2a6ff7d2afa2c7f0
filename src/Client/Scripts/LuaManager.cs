/*
 * Starts the script state, lets other code call into it by function name, and takes it down again.
 * InitAwake builds loader, state and looper first, then runs the two entry scripts and Main; if a
 * step throws, it tears down and shows the failure. A call by name looks the function up, runs it
 * and releases it in one go. Functions held elsewhere are queued in a set that OnUpdate empties.
 * Once the state is gone, calls yield null, default or empty results.
 */
using System.IO;
using CustomEventSystem;

/// <summary>Owns the one script state of the client and calls script functions by their dotted names.</summary>
/// <remarks>A function that the scripts lack is logged, and the call does nothing.</remarks>
public class LuaManager : Singleton<LuaManager>
{
    /// <summary>
    /// A set, so a function handed in twice before the next update is disposed once.
    /// </summary>
    readonly HashSet<LuaFunction> released = [];
    LuaState? luaState;
    LuaFileLoader? loader;
    LuaLooper? looper;
    /// <summary>
    /// Held from start to Destroy, unlike functions called by name. Null if the scripts lack it;
    /// entering a scene then calls nothing.
    /// </summary>
    LuaFunction? levelLoaded;

    public static LuaState? GetMainState() => Inst.luaState;
    public FramePump? GetLooper() => luaState?.Frames;
    public LuaFileLoader? GetLoader() => loader;

    protected override void InitAwake()
    {
        try
        {
            StartState();
            StartMain();
            // Comes last, so a scene entered while Main runs doesn't reach OnLevelLoaded.
            Scenes.Entered += OnLevelLoaded;
        }
        catch (Exception e)
        {
            EngineLog.Error($"the scripts cannot start: {e}");
            Destroy();
            ScriptFailure.Show();
        }
    }

    protected override void OnUpdate() => ReleaseFunctions();
    protected override void OnDestroy() => Destroy();

    public void DoFile(string filename) => luaState?.DoFile(filename);
    public T? DoFile<T>(string filename) => luaState == null ? default : luaState.DoFile<T>(filename);
    public object?[] DoModuleFile(string filename) => luaState?.DoModuleFile(filename) ?? [];

    /// <summary>The caller owns the reference and must release it.</summary>
    public LuaFunction? GetLuaFunction(string funcName)
    {
        var function = luaState?.GetFunction(funcName);
        // Also logged when there is no state, as the lookup then yields null too.
        if (function == null) EngineLog.Warning($"the scripts have no function {funcName}");
        return function;
    }

    public void Call(string funcName)
    {
        // The reference is released even if the script throws; a null from the lookup is fine for
        // using.
        using var f = GetLuaFunction(funcName);
        f?.Call();
    }

    public void Call<T1>(string funcName, T1 arg1)
    {
        using var f = GetLuaFunction(funcName);
        f?.Call(arg1);
    }

    public void Call<T1, T2>(string funcName, T1 arg1, T2 arg2)
    {
        using var f = GetLuaFunction(funcName);
        f?.Call(arg1, arg2);
    }

    public void Call<T1, T2, T3>(string funcName, T1 arg1, T2 arg2, T3 arg3)
    {
        using var f = GetLuaFunction(funcName);
        f?.Call(arg1, arg2, arg3);
    }

    public R1? Invoke<R1>(string funcName)
    {
        using var f = GetLuaFunction(funcName);
        // A missing function gives default, so an int result of 0 can mean a real 0 or no
        // function.
        return f == null ? default : f.Invoke<R1>();
    }

    public R1? Invoke<T1, R1>(string funcName, T1 arg1)
    {
        using var f = GetLuaFunction(funcName);
        return f == null ? default : f.Invoke<T1, R1>(arg1);
    }

    public R1? Invoke<T1, T2, R1>(string funcName, T1 arg1, T2 arg2)
    {
        using var f = GetLuaFunction(funcName);
        return f == null ? default : f.Invoke<T1, T2, R1>(arg1, arg2);
    }

    /// <summary>
    /// R1 can't be inferred from the arguments: callers must name all four types, or the overload
    /// without a result is chosen.
    /// </summary>
    public R1? Call<T1, T2, T3, R1>(string funcName, T1 arg1, T2 arg2, T3 arg3)
    {
        using var f = GetLuaFunction(funcName);
        return f == null ? default : f.Invoke<T1, T2, T3, R1>(arg1, arg2, arg3);
    }

    /// <summary>Releases the function in the next frame, so that it may give itself up while it runs.</summary>
    public void SetClearLuaFunc(LuaFunction? func)
    {
        if (func is { IsAlive: true }) released.Add(func);
    }

    /// <summary>The same, also for functions whose script state may be gone.</summary>
    internal static void Release(LuaFunction? func)
    {
        if (func is { IsAlive: true }) Inst.SetClearLuaFunc(func);
    }

    /// <summary>Adds the ending that the first script asked for.</summary>
    public string FixLuaFileName(string fileName) => loader?.FixLuaFileName(fileName) ?? fileName;

    public void LuaGC() => luaState?.Collect();

    public void Close()
    {
        // The looper goes first, so no further frame is passed to a disposed state.
        Objects.DestroyNow(looper);
        luaState?.Dispose();
        loader?.CloseBundle();
        (looper, luaState, loader) = (null, null, null);
    }

    public virtual void Destroy()
    {
        // Close sets the state to null, so a second call, such as OnDestroy after GiveUp, ends
        // here.
        if (luaState == null) return;
        Scenes.Entered -= OnLevelLoaded;
        LuaEventManager.ClearAllEventListener();
        levelLoaded?.Dispose();
        levelLoaded = null;
        Close();
        ReleaseFunctions();
    }

    void StartState()
    {
        // Must come first: the paths and modes below are read from LuaConst, and the loader fixes
        // its bundle mode when constructed.
        LuaConst.Init();
        Directory.CreateDirectory(LuaConst.LuaProfilerPath);
        if (EventManager.GetEventDefDict().Count == 0) EventManager.Init();
        LuaEventManager.Init();
        loader = LuaConst.DebugMode && !LuaConst.LuaBundleMode ? new LuaResLoader() : new LuaLoader();
        if (loader.beZip) loader.AddBundle("lua/lua.ab");
        else loader.AddSearchPath(App.ContentFolder + "/Lua");

        luaState = ScriptDoor.Open(loader);
        luaState.GaveUp = GiveUp;
        // Set before StartMain, so even start.lua runs with these values in place.
        luaState.Set("_IsOpenJit", true);
        luaState.Set("_LuaEncode", LuaConst.LuaByteMode);
        if (LuaConst.openLuaDebugger) luaState.Set("DebugServerIp", "127.0.0.1");
        looper = Object.Add<LuaLooper>();
        looper.Frames = luaState.Frames;
    }

    void StartMain()
    {
        // Postfix is still empty here, so start.lua is read under its plain name. If it returns
        // "_x", Main.lua is next read as Main_x.lua; null changes no names.
        loader!.Postfix = DoFile<string>("start.lua") ?? "";
        EngineLog.Info("LuaPostfix " + loader.Postfix);
        DoFile("Main.lua");
        levelLoaded = GetLuaFunction("OnLevelWasLoaded");
        // Throwing leads to the catch in InitAwake and ends the start, while a missing
        // OnLevelWasLoaded costs only a warning.
        using var main = GetLuaFunction("Main") ?? throw new InvalidOperationException("there is no function Main");
        main.Call();
    }

    void OnLevelLoaded(Scene scene) => levelLoaded?.Call(scene.Index);

    void GiveUp()
    {
        EngineLog.Error("the scripts hold too much memory and are ended");
        Destroy();
        ScriptFailure.Show();
    }

    void ReleaseFunctions()
    {
        // Dispose must not queue another function: adding to the set during this loop would make
        // it throw.
        foreach (var function in released) function.Dispose();
        released.Clear();
    }
}
