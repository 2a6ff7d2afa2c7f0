namespace HomeServer;

/// <summary>Where the server of a folder was last: another one may have its usual port.</summary>
static class PortNote
{
    public static int Read(string folder) => File.Exists(Name(folder)) ? Parse.ToInt(File.ReadAllText(Name(folder))) : 0;

    public static void Write(string folder, int port)
    {
        try
        {
            File.WriteAllText(Name(folder), $"{port}");
        }
        catch (IOException)
        {
            // On a full disk a second game finds it only at its usual port.
        }
    }

    static string Name(string folder) => Path.Combine(folder, "port");
}
