using RazAderureru;

/// <summary>Finds the module that belongs to a panel or object by its name.</summary>
static class LuaModules
{
    /// <param name="folder">Gets its slash at the end. The table "UIMapping" may name another.</param>
    /// <exception cref="ScriptArgumentException">The name leads out of the scripts: names can come from scripts, too.</exception>
    public static LuaBridge Open(ref string folder, string name, bool isLuaClass, bool returnLuaTable)
    {
        if (!folder.EndsWith('/')) folder += "/";
        var path = folder + name;
        if (DataListManager.Inst.GetData("UIMapping", name) is not { } row) EngineLog.Warning($"cannot find {name} in UIMapping.xml");
        else if (row.GetString("path") is { Length: > 0 } mapped) path = mapped + name;
        if (!AssetPath.IsInside(path)) throw new ScriptArgumentException($"{path} lies outside of the scripts");
        return new LuaBridge(path, isLuaClass, returnLuaTable);
    }
}
