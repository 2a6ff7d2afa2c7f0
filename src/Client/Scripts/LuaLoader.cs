/// <summary>Reads scripts from the bundle, or else from the search paths.</summary>
[Unbuilt]
public class LuaLoader : LuaFileLoader
{
    public override byte[]? ReadFile(string fileName) => base.ReadFile(fileName);
}
