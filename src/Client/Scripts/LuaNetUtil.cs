using NetWork;

namespace RazAderureru;

/// <summary>Lets scripts answer and send messages, whose bodies they decode and encode themselves.</summary>
public static class LuaNetUtil
{
    static readonly List<LuaFunction> luaFuncList = [];
    static NetProtocol? curProtocol;

    static LuaNetUtil() => Statics.Reset(typeof(LuaNetUtil));

    /// <summary>Releases the functions of all responders; their messages are then swallowed.</summary>
    public static void ClearAllLuaFunction()
    {
        foreach (var function in luaFuncList) function.Dispose();
        luaFuncList.Clear();
    }

    /// <summary>From now on the session's present protocol gets the responders.</summary>
    public static void ResetCurProtocol() => curProtocol = NET.GetProtocol();

    public static void AddResponser(uint id, LuaFunction? luaFunc) => AddResponser(id, luaFunc, null);

    /// <summary>The function gets the module, or nil, and the body of each such message.</summary>
    public static void AddResponser(uint id, LuaFunction? luaFunc, LuaTable? module)
    {
        curProtocol ??= NET.GetProtocol();
        if (curProtocol == null) throw new ScriptArgumentException("there is no session yet whose messages could be answered");
        if (luaFunc != null) luaFuncList.Add(luaFunc);
        curProtocol.AddResponser(id, stream => Answer(luaFunc, module, stream));
    }

    public static void Send(uint id, LuaByteBuffer data)
    {
        curProtocol ??= NET.GetProtocol();
        curProtocol?.Send(id, data.Array);
    }

    /// <param name="str">Base64.</param>
    public static LuaByteBuffer GetLuaByteBuffer(string str) => new(Convert.FromBase64String(str));

    /// <summary>A schema, for the scripts' own decoder.</summary>
    public static LuaByteBuffer LoadLuaPBFile(string name)
    {
        if (!AssetPath.IsInside(name)) throw new ScriptArgumentException($"{name} lies outside of the schemas");
        var path = "PBLua/" + name;
        var bytes = LuaManager.Inst.GetLoader() is { beZip: true } loader ? loader.ReadZipPBFile(path) : LuaFileLoader.Take(Resources.Load<TextAsset>("Lua/" + path));
        return new(bytes ?? throw new ScriptArgumentException($"there is no schema {name}"));
    }

    static bool Answer(LuaFunction? luaFunc, LuaTable? module, BodyReader stream)
    {
        if (luaFunc is not { IsAlive: true }) return true;
        var body = LuaByteBuffer.Take(stream.Span);
        try
        {
            luaFunc.Call(module, body);
        }
        finally
        {
            LuaByteBuffer.Return(body);
        }
        return true;
    }
}
