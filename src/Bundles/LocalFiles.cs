using System.Threading;

namespace HotFix;

/// <summary>Downloads and their lists on disk. All of them are written here.</summary>
static class LocalFiles
{
    const string Unfinished = ".new";

    static readonly Lock writing = new();

    /// <summary>On any thread. Whoever ends the program meanwhile finds the old file or the new one, whole.</summary>
    public static void Write(string file, byte[] bytes)
    {
        var beside = file + Unfinished;
        if (Path.GetDirectoryName(file) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        lock (writing)
        {
            try
            {
                using (FileStream stream = new(beside, FileMode.Create, FileAccess.Write))
                {
                    stream.Write(bytes);
                    stream.Flush(flushToDisk: true);
                }
                File.Move(beside, file, overwrite: true);
            }
            catch
            {
                Delete(beside, nameof(Write));
                throw;
            }
        }
    }

    /// <summary>Deletes what a killed program was writing.</summary>
    public static void DeleteUnfinished(string folder)
    {
        if (!Directory.Exists(folder)) return;
        try
        {
            foreach (var file in Directory.GetFiles(folder, "*" + Unfinished, SearchOption.AllDirectories)) Delete(file, nameof(DeleteUnfinished));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { EngineLog.Error($"{nameof(DeleteUnfinished)} error {e.Message}"); }
    }

    /// <summary>None for a file that is missing or can't be read.</summary>
    public static string? DigestOf(string file)
    {
        try
        {
            if (!File.Exists(file)) return null;
            using var stream = File.OpenRead(file);
            return Digests.Of(stream);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
    }

    /// <param name="name">Who asks, for the log.</param>
    public static bool Delete(string file, string name)
    {
        try
        {
            if (!File.Exists(file)) return false;
            File.Delete(file);
            return true;
        }
        catch (Exception e)
        {
            EngineLog.Error($"{name} error {e.Message}");
            return false;
        }
    }
}
