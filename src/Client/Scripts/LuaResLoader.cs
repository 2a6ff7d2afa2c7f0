/// <summary>Reads scripts from downloaded files, then built-in resources, then the search paths.</summary>
[Unbuilt]
public class LuaResLoader : LuaFileLoader
{
    public override byte[]? ReadFile(string fileName) => base.ReadFile(fileName);

    public override string FindFileError(string fileName) => base.FindFileError(fileName);
}
