namespace RazAderureru;

/// <summary>Calls the functions of one script module, or of its instance, with the module as first argument.</summary>
/// <remarks>A function that the module lacks is no error: the call does nothing.</remarks>
public class LuaBridge
{
    readonly string m_luaFilePath;

    /// <param name="luaFilePath">Without ending.</param>
    /// <param name="isLuaClass">The module's "New" makes the instance to work with.</param>
    /// <param name="returnLuaTable">The file returns its module.</param>
    [Unbuilt] public LuaBridge(string luaFilePath, bool isLuaClass, bool returnLuaTable) => m_luaFilePath = luaFilePath;

    public LuaTable? LuaModule { get; set; }

    public bool IsInitLuaModule() => LuaModule != null;

    /// <summary>Release it after use, except "OnUpdate" and "OnLateUpdate", which are kept.</summary>
    [Unbuilt] public LuaFunction? GetLuaFunction(string funcName) => null;

    [Unbuilt] public void Call(string funcName) { }
    [Unbuilt] public void Call<T1>(string funcName, T1 arg1) { }
    [Unbuilt] public void Call<T1, T2>(string funcName, T1 arg1, T2 arg2) { }
    [Unbuilt] public void Call<T1, T2, T3>(string funcName, T1 arg1, T2 arg2, T3 arg3) { }
    [Unbuilt] public R1? Invoke<R1>(string funcName) => default;
    [Unbuilt] public R1? Invoke<T1, R1>(string funcName, T1 arg1) => default;
    [Unbuilt] public R1? Invoke<T1, T2, R1>(string funcName, T1 arg1, T2 arg2) => default;
    [Unbuilt] public R1? Invoke<T1, T2, T3, R1>(string funcName, T1 arg1, T2 arg2, T3 arg3) => default;

    [Unbuilt] public void Dispose() { }

    public override string ToString() => m_luaFilePath;
}
