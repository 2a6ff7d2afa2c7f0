namespace RazAderureru;

/// <summary>Calls the functions of one script module, or of its instance, with the module as first argument.</summary>
/// <remarks>A function that the module lacks is no error: the call does nothing.</remarks>
public class LuaBridge
{
    const string Update = "OnUpdate", LateUpdate = "OnLateUpdate";

    readonly string m_luaFilePath;
    // Called in every frame, so they are looked up only once.
    LuaFunction? m_luaOnUpdate, m_luaOnLateUpdate;

    /// <param name="luaFilePath">Without ending.</param>
    /// <param name="isLuaClass">The module's "New" makes the instance to work with.</param>
    /// <param name="returnLuaTable">The file returns its module.</param>
    public LuaBridge(string luaFilePath, bool isLuaClass, bool returnLuaTable)
    {
        m_luaFilePath = luaFilePath;
        if (!returnLuaTable)
        {
            LuaManager.Inst.DoFile(luaFilePath);
            return;
        }
        LuaModule = LuaManager.Inst.DoFile<LuaTable>(luaFilePath);
        if (LuaModule == null) return;
        if (isLuaClass)
        {
            using var module = LuaModule;
            using var make = module.Get<LuaFunction>("New");
            LuaModule = make?.Invoke<LuaTable, LuaTable>(module)
                ?? throw new ScriptArgumentException($"{luaFilePath}: {(make == null ? "the module has no function New" : "New returned no table")}");
        }
        (m_luaOnUpdate, m_luaOnLateUpdate) = (LuaModule[Update] as LuaFunction, LuaModule[LateUpdate] as LuaFunction);
    }

    public LuaTable? LuaModule { get; set; }

    public bool IsInitLuaModule() => LuaModule != null;

    /// <summary>Release it after use, except "OnUpdate" and "OnLateUpdate", which are kept.</summary>
    public LuaFunction? GetLuaFunction(string funcName)
    {
        if (LuaModule is not { IsAlive: true }) return null;
        return funcName switch
        {
            Update => m_luaOnUpdate,
            LateUpdate => m_luaOnLateUpdate,
            _ => LuaModule[funcName] as LuaFunction,
        };
    }

    public void Call(string funcName)
    {
        using var f = Find(funcName);
        try
        {
            f.Function?.Call(LuaModule);
        }
        catch (ScriptException e) when (e.IsStop)
        {
            Forget(funcName);
            throw;
        }
    }

    public void Call<T1>(string funcName, T1 arg1)
    {
        using var f = Find(funcName);
        f.Function?.Call(LuaModule, arg1);
    }

    public void Call<T1, T2>(string funcName, T1 arg1, T2 arg2)
    {
        using var f = Find(funcName);
        f.Function?.Call(LuaModule, arg1, arg2);
    }

    public void Call<T1, T2, T3>(string funcName, T1 arg1, T2 arg2, T3 arg3)
    {
        using var f = Find(funcName);
        f.Function?.Call(LuaModule, arg1, arg2, arg3);
    }

    public R1? Invoke<R1>(string funcName)
    {
        using var f = Find(funcName);
        return f.Function == null ? default : f.Function.Invoke<LuaTable?, R1>(LuaModule);
    }

    public R1? Invoke<T1, R1>(string funcName, T1 arg1)
    {
        using var f = Find(funcName);
        return f.Function == null ? default : f.Function.Invoke<LuaTable?, T1, R1>(LuaModule, arg1);
    }

    public R1? Invoke<T1, T2, R1>(string funcName, T1 arg1, T2 arg2)
    {
        using var f = Find(funcName);
        return f.Function == null ? default : f.Function.Invoke<LuaTable?, T1, T2, R1>(LuaModule, arg1, arg2);
    }

    public R1? Invoke<T1, T2, T3, R1>(string funcName, T1 arg1, T2 arg2, T3 arg3)
    {
        using var f = Find(funcName);
        return f.Function == null ? default : f.Function.Invoke<LuaTable?, T1, T2, T3, R1>(LuaModule, arg1, arg2, arg3);
    }

    public void Dispose()
    {
        m_luaOnUpdate?.Dispose();
        m_luaOnLateUpdate?.Dispose();
        LuaModule?.Dispose();
        (m_luaOnUpdate, m_luaOnLateUpdate, LuaModule) = (null, null, null);
    }

    public override string ToString() => m_luaFilePath;

    Found Find(string funcName) => new(GetLuaFunction(funcName), funcName is Update or LateUpdate);

    // It ran without end, and would do so again in the next frame.
    void Forget(string funcName)
    {
        if (funcName == Update) m_luaOnUpdate = null;
        else if (funcName == LateUpdate) m_luaOnLateUpdate = null;
    }

    readonly struct Found(LuaFunction? function, bool isKept) : IDisposable
    {
        public LuaFunction? Function => function;

        public void Dispose()
        {
            if (!isKept) function?.Dispose();
        }
    }
}
