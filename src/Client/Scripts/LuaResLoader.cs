/*
 * Looks for a script in three places and returns the first bytes found, so a downloaded file
 * overrides a built-in one. FindFileError lists the places for the message when none has it.
 */
using System.IO;
using System.Text;

/// <summary>Reads scripts from downloaded files, then built-in resources, then the search paths.</summary>
public class LuaResLoader : LuaFileLoader
{
    // Scripts can write the setting, which must not lead the loader elsewhere.
    readonly string downloads = LuaConst.luaResDir;

    public override byte[]? ReadFile(string fileName)
    {
        fileName = FixLuaFileName(fileName);
        // Only null moves on to the next place; an empty file counts as found.
        return ReadDownload(fileName) ?? ReadResource(fileName) ?? ReadScript(fileName);
    }

    public override string FindFileError(string fileName)
    {
        if (Path.IsPathRooted(fileName)) return fileName;
        var tried = new StringBuilder();
        // Patterns keep their "?" until the end, where one Replace fills in the name everywhere.
        foreach (var pattern in SearchPaths) tried.Append($"\n\tno file '{pattern}'");
        tried.Append("\n\tno file './Resources/?.lua'").Append($"\n\tno file '{downloads}/?.lua'");
        return tried.Replace("?", WithoutEnding(fileName)).ToString();
    }

    byte[]? ReadDownload(string fileName)
    {
        if (fileName.EndsWith(".lua")) fileName = fileName.Replace(".lua", ".bytes");
        var path = Path.IsPathRooted(fileName) ? fileName : $"{downloads}/{fileName}";
        // "UI/Main.lua" was turned into "UI/Main.bytes" above; a name without ending, "UI/Main",
        // gets its ".bytes" here.
        if (!File.Exists(path)) path += ".bytes";
        return File.Exists(path) ? File.ReadAllBytes(path) : null;
    }

    static byte[]? ReadResource(string fileName) =>
        Take(Resources.Load<TextAsset>("Lua/" + (fileName.EndsWith(".lua") ? fileName.Replace(".lua", "") : fileName)));
}
