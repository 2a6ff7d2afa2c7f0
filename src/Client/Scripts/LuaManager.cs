/// <summary>Owns the one script state of the client and calls script functions by their dotted names.</summary>
/// <remarks>A function that the scripts lack is logged, and the call does nothing.</remarks>
public class LuaManager : Singleton<LuaManager>
{
    LuaState? luaState;
    LuaFileLoader? loader;

    public static LuaState? GetMainState() => Inst.luaState;
    public FramePump? GetLooper() => luaState?.Frames;
    public LuaFileLoader? GetLoader() => loader;

    [Unbuilt]
    protected override void InitAwake()
    {
        luaState = null;
        loader = null;
    }

    public void DoFile(string filename) => luaState?.DoFile(filename);
    public T? DoFile<T>(string filename) => luaState == null ? default : luaState.DoFile<T>(filename);
    public object?[] DoModuleFile(string filename) => luaState?.DoModuleFile(filename) ?? [];

    /// <summary>The caller owns the reference and must release it.</summary>
    [Unbuilt] public LuaFunction? GetLuaFunction(string funcName) => luaState?.GetFunction(funcName);

    public void Call(string funcName)
    {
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

    public R1? Call<T1, T2, T3, R1>(string funcName, T1 arg1, T2 arg2, T3 arg3)
    {
        using var f = GetLuaFunction(funcName);
        return f == null ? default : f.Invoke<T1, T2, T3, R1>(arg1, arg2, arg3);
    }

    /// <summary>Releases the function in the next frame, so that it may give itself up while it runs.</summary>
    [Unbuilt] public void SetClearLuaFunc(LuaFunction? func) { }

    /// <summary>Adds the ending that the first script asked for.</summary>
    [Unbuilt] public string FixLuaFileName(string fileName) => fileName;

    public void LuaGC() => luaState?.Collect();

    [Unbuilt] public void Close() { }

    [Unbuilt] public virtual void Destroy() { }
}
