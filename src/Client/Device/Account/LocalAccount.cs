using System.IO;
using System.Linq;
using System.Net;
using System.Security.Cryptography;
using System.Text;

/// <summary>Proves to a server that knows no publisher that this is the same player as before.</summary>
static class LocalAccount
{
    public const string FileName = "account";
    /// <summary>Of the setting that held it once.</summary>
    public const string OldKey = "LocalAccountSecret";
    const int ShortestLength = 32;

    /// <summary>For the server on which the player is. Each hears another one, else it could log in with it as that player elsewhere.</summary>
    /// <returns>None when it can't be kept: a server gives a name to whoever brings its first secret, so a lost one locks the player out.</returns>
    public static string? Secret()
    {
        if (PlayedServer.Address == "") return Keep(FileName);
        return Keep(PlayedServer.ElsewhereFile) is { } root
            ? Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.ASCII.GetBytes(root), Encoding.UTF8.GetBytes(PlayedServer.Address ?? "")))
            : null;
    }

    /// <summary>The secret for home never leaves this machine, wherever scripts lead the link.</summary>
    public static bool MayHear(string server, string token) => token != TryRead(In(FileName)) || IPAddress.TryParse(server, out var address) && IPAddress.IsLoopback(address);

    static string In(string name) => Path.Combine(App.DataFolder, name);

    /// <summary>Made when it is asked for first on this device.</summary>
    static string? Keep(string name)
    {
        var file = In(name);
        try
        {
            if (File.Exists(file))
            {
                if (TryRead(file) is { } known) return known;
                SetAside(file);
            }
            var old = name == FileName ? StoredSettings.GetText(OldKey) : "";
            var secret = old != "" ? old : Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));
            Write(file, secret);
            if (old != "") StoredSettings.Delete(OldKey);
            return secret;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"the account's secret is not stored: {e.Message}");
            return null;
        }
    }

    static string? TryRead(string file)
    {
        try { return File.ReadAllText(file).Trim() is { Length: >= ShortestLength } text && text.All(char.IsAsciiHexDigit) ? text : null; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
    }

    static void SetAside(string file)
    {
        var number = 1;
        while (File.Exists($"{file}.broken{number}")) number++;
        File.Move(file, $"{file}.broken{number}");
        EngineLog.Error($"the account's secret cannot be read; its file is kept as {Path.GetFileName(file)}.broken{number}");
    }

    // Complete or not there, and for its user alone from the first byte.
    static void Write(string file, string secret)
    {
        Directory.CreateDirectory(App.DataFolder);
        var part = file + ".new";
        File.Delete(part);
        FileStreamOptions options = new() { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (FileStream stream = new(part, options))
        {
            stream.Write(Encoding.ASCII.GetBytes(secret));
            stream.Flush(flushToDisk: true);
        }
        File.Move(part, file);
    }
}
