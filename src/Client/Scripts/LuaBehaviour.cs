using RazAderureru;

/// <summary>An object that isn't a panel and whose behaviour is a script module.</summary>
public class LuaBehaviour : Script
{
    public string luaFilePath = "UI/Panel/";
    public string? panelName;
    public bool isLuaClass = true;
    public bool returnLuaTable = true;

    bool isInitLua;
    LuaBridge? m_luaBridge;

    public LuaBridge? luaBridge => m_luaBridge;

    /// <summary>Sets the module up if that hasn't happened yet.</summary>
    public LuaTable? GetLuaModule()
    {
        if (!isInitLua) InitLuaModule();
        return m_luaBridge?.LuaModule;
    }

    [Unbuilt]
    public void InitLuaModule()
    {
        isInitLua = true;
        m_luaBridge = null;
    }
}
