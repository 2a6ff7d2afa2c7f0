using System.Buffers;
using System.IO;
using System.Linq;

/// <summary>Where kept battles lie on this device. Their names come from outside.</summary>
static class ReplayFolder
{
    // What some system or other refuses in a file name.
    static readonly SearchValues<char> refused = SearchValues.Create([.. "<>:\"|?*", .. Enumerable.Range(0, 32).Select(static code => (char)code)]);

    public static string Path => PlayedServer.Folder(App.DataFolder) + "/BattleVideo/";

    /// <returns>None for a name that no file can have.</returns>
    public static string? Find(string name)
    {
        var local = LocalName(name);
        return local is "" or "." or ".." || local.AsSpan().ContainsAny(refused) ? null : System.IO.Path.Combine(Path, local);
    }

    /// <summary>The last part of a server's path.</summary>
    public static string LocalName(string name) => name[(name.LastIndexOfAny(['/', '\\']) + 1)..];

    /// <summary>The files that were fetched for a player.</summary>
    /// <remarks>A home server begins its names with the player's number. Whose the others are nobody can tell.</remarks>
    public static string[] Fetched(int uid) => Directory.Exists(Path) ? Directory.GetFiles(Path, $"{uid}_*") : [];

    /// <summary>Of what was fetched for this player only these stay.</summary>
    public static void KeepOnly(int uid, IEnumerable<string> names)
    {
        var kept = names.Select(LocalName).ToHashSet();
        foreach (var file in Fetched(uid))
            if (!kept.Contains(System.IO.Path.GetFileName(file))) Guard.Run(() => File.Delete(file));
    }

    /// <summary>Whoever looks for the file finds either none or all of it.</summary>
    public static void Save(string path, byte[] content)
    {
        Directory.CreateDirectory(Path);
        var growing = path + ".part";
        File.WriteAllBytes(growing, content);
        File.Move(growing, path, true);
    }
}
