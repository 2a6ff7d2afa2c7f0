/// <summary>Where scripts come from and what the script state opens. Fixed anew whenever a script state starts.</summary>
public static class LuaConst
{
    public static string luaDir = "";
    public static string osDir = "Android";
    /// <summary>Downloaded scripts.</summary>
    public static string luaResDir = "";
    public static bool openLuaSocket;
    public static bool openLuaDebugger;
    public static bool LuaByteMode;
    /// <summary>Scripts come from the bundle "lua".</summary>
    public static bool LuaBundleMode;
    public static string LuaProfilerPath = "";

    static LuaConst()
    {
        Init();
        Statics.Reset(typeof(LuaConst));
    }

    public static bool DebugMode { get; private set; }

    internal static void Init()
    {
        luaDir = App.ContentFolder + "/Lua";
        luaResDir = $"{App.DataFolder}/{osDir}/Lua";
        LuaProfilerPath = App.DataFolder + "/luaprofiler/";
        LuaByteMode = LuaBundleMode = CFG.assetBundleMode;
        DebugMode = CFG.debugMode;
    }
}
