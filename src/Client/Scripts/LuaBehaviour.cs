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
        InitLuaModule();
        return m_luaBridge?.LuaModule;
    }

    /// <summary>Only the first call does anything, also if it fails.</summary>
    public void InitLuaModule()
    {
        if (isInitLua) return;
        isInitLua = true;
        if (panelName != null) m_luaBridge = LuaModules.Open(ref luaFilePath, panelName, isLuaClass, returnLuaTable);
    }

    protected override void OnCreate()
    {
        InitLuaModule();
        m_luaBridge?.Call("OnAwake", Object, this);
    }

    protected override void OnStart() => m_luaBridge?.Call("OnStart");
    protected override void OnUpdate() => m_luaBridge?.Call("OnUpdate");
    protected override void OnLateUpdate() => m_luaBridge?.Call("OnLateUpdate");

    protected override void OnDestroy()
    {
        try
        {
            m_luaBridge?.Call("OnDestroy");
        }
        finally
        {
            m_luaBridge?.Dispose();
        }
    }
}
