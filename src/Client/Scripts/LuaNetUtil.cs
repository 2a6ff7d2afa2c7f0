namespace RazAderureru;

/// <summary>Lets scripts answer and send messages, whose bodies they decode and encode themselves.</summary>
public static class LuaNetUtil
{
    /// <summary>Releases the functions of all responders; their messages are then swallowed.</summary>
    [Unbuilt] public static void ClearAllLuaFunction() { }

    /// <summary>From now on the session's present protocol gets the responders.</summary>
    [Unbuilt] public static void ResetCurProtocol() { }

    public static void AddResponser(uint id, LuaFunction? luaFunc) => AddResponser(id, luaFunc, null);

    /// <summary>The function gets the module, or nil, and the body of each such message.</summary>
    [Unbuilt] public static void AddResponser(uint id, LuaFunction? luaFunc, LuaTable? module) { }

    [Unbuilt] public static void Send(uint id, LuaByteBuffer data) { }

    /// <param name="str">Base64.</param>
    public static LuaByteBuffer GetLuaByteBuffer(string str) => new(Convert.FromBase64String(str));

    /// <summary>A schema, for the scripts' own decoder.</summary>
    [Unbuilt] public static LuaByteBuffer LoadLuaPBFile(string name) => new([]);
}
