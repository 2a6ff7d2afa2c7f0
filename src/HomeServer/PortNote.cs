namespace HomeServer;

/// <summary>Where the server of a folder was last: another one may have its usual port.</summary>
static class PortNote
{
    public static int Read(string folder)
    {
        try
        {
            return File.Exists(Name(folder)) ? Parse.ToInt(File.ReadAllText(Name(folder))) : 0;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return 0;
        }
    }

    public static void Write(string folder, int port)
    {
        try
        {
            File.WriteAllText(Name(folder), $"{port}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Without it a second game finds the server only at its usual port.
        }
    }

    static string Name(string folder) => Path.Combine(folder, "port");
}
