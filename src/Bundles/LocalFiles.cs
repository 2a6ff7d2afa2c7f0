namespace HotFix;

/// <summary>Downloads and their lists on disk. All of them are written here.</summary>
static class LocalFiles
{
    /// <summary>On any thread. Whoever ends the program meanwhile finds the old file or the new one, whole.</summary>
    public static void Write(string file, byte[] bytes)
    {
        var beside = file + ".new";
        if (Path.GetDirectoryName(file) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        using (FileStream stream = new(beside, FileMode.Create, FileAccess.Write))
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: true);
        }
        File.Move(beside, file, overwrite: true);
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
