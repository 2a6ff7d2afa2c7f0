using System.IO;

/// <summary>Writes the error that ends the program into a file beside the settings. It is sent nowhere.</summary>
public static class CrashFile
{
    const string Name = "crash.txt";
    static bool hasBegun;

    /// <summary>A second call changes nothing.</summary>
    public static void Begin()
    {
        if (hasBegun) return;
        hasBegun = true;
        AppDomain.CurrentDomain.UnhandledException += (_, e) => Write(e.ExceptionObject);
    }

    public static void Write(object error)
    {
        try
        {
            Directory.CreateDirectory(App.DataFolder);
            File.WriteAllText(Path.Combine(App.DataFolder, Name), $"{DateTime.UtcNow:u} {CFG.version}\n{error}\n");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { EngineLog.Error($"{Name} is not written: {e.Message}"); }
    }
}
