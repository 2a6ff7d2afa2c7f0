using System.IO;
using System.Linq;
using System.Text;

/// <summary>The folders in which scripts may read and write: the persistent one, but for what is the player's in it, and the cache.</summary>
static class PlayerFolders
{
    /// <summary>That of the home server, in the persistent one.</summary>
    public const string Home = "home";

    static readonly string[] closed = [Home, LocalAccount.FileName, "settings"];

    /// <returns>The whole path.</returns>
    /// <exception cref="ScriptArgumentException">It lies elsewhere, or is the player's.</exception>
    public static string Check(string path)
    {
        var full = Path.GetFullPath(path);
        if (IsBelow(full, App.CacheFolder) || IsBelow(full, App.DataFolder) && !IsClosed(full)) return full;
        throw new ScriptArgumentException($"{path} lies outside of the game's own folders");
    }

    // With whatever follows the name: copies, and other ways to write it.
    // Some systems know long names by short ones with a tilde, too, and take other letters for plain ones or for none.
    static bool IsClosed(string full)
    {
        var first = Path.GetRelativePath(App.DataFolder, full).Split(Path.DirectorySeparatorChar)[0];
        return first.Contains('~') || !Ascii.IsValid(first) || closed.Any(name => first.StartsWith(name, StringComparison.OrdinalIgnoreCase));
    }

    static bool IsBelow(string path, string folder)
    {
        folder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));
        return path == folder || path.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal);
    }
}
