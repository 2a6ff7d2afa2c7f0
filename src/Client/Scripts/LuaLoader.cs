/// <summary>Reads scripts from the bundle, or else from the search paths.</summary>
public class LuaLoader : LuaFileLoader
{
    public override byte[]? ReadFile(string fileName) => ReadScript(FixLuaFileName(fileName));
}
