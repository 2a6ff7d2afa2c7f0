using System.IO;
using System.Threading;
using HotFix;

/// <summary>Pictures on disk. Their names come from other players.</summary>
static class PhotoFiles
{
    static readonly Lock writing = new();

    /// <summary>None, after one line in the log, when the name is more than that of a file.</summary>
    public static string? PathOf(string directory, string name)
    {
        var isPlain = AssetPath.IsInside(name) && name != "." && name.IndexOfAny(['/', '\\', '\0']) < 0;
        if (isPlain) return $"{directory}/{name}";
        EngineLog.Error($"[HttpPostGetManager] '{name}' is no name for a file");
        return null;
    }

    /// <param name="seconds">Below zero: always.</param>
    public static bool IsFresh(string file, int seconds) => File.Exists(file) && (seconds < 0 || seconds >= (DateTime.UtcNow - File.GetLastWriteTimeUtc(file)).TotalSeconds);

    /// <summary>On any thread. Who reads the file meanwhile gets the old one or the new one, never a part.</summary>
    public static void Save(string file, byte[] bytes)
    {
        try
        {
            lock (writing) AssetsUtil.WriteFile(file, bytes);
        }
        catch (Exception e)
        {
            EngineLog.Info(e.Message);
        }
    }

    public static void Delete(string file)
    {
        try { File.Delete(file); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { EngineLog.Info(e.Message); }
    }
}
