using System.IO;

/// <summary>The folders in which scripts may read and write: the persistent one and the cache.</summary>
static class PlayerFolders
{
    /// <returns>The whole path.</returns>
    /// <exception cref="ScriptArgumentException">It lies elsewhere.</exception>
    public static string Check(string path)
    {
        var full = Path.GetFullPath(path);
        if (IsBelow(full, App.DataFolder) || IsBelow(full, App.CacheFolder)) return full;
        throw new ScriptArgumentException($"{path} lies outside of the game's own folders");
    }

    static bool IsBelow(string path, string folder)
    {
        folder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));
        return path == folder || path.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal);
    }
}
