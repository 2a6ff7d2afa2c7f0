/// <summary>Where scripts come from and what they may reach. Fixed when the script state starts.</summary>
public static class LuaConst
{
    public static string luaDir = App.ContentFolder + "/Lua";
    public static string osDir = "Android";
    /// <summary>Downloaded scripts.</summary>
    public static string luaResDir = $"{App.DataFolder}/{osDir}/Lua";
    public static bool openLuaSocket;
    public static bool openLuaDebugger;
    public static bool LuaByteMode = CFG.assetBundleMode;
    /// <summary>Scripts come from the bundle "lua".</summary>
    public static bool LuaBundleMode = CFG.assetBundleMode;
    public static readonly bool DebugMode = CFG.debugMode;
    public static string LuaProfilerPath = App.DataFolder + "/luaprofiler/";
}
