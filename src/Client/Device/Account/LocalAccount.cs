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

    static string Home => Path.Combine(App.DataFolder, FileName);

    /// <summary>For the server on which the player is. Each hears another one, else it could log in with it as that player elsewhere; only home hears the player's own.</summary>
    /// <returns>None when the player's own can't be kept: a server gives a name to whoever brings its first secret, so a lost one locks the player out.</returns>
    public static string? Secret()
    {
        var own = Own();
        if (own == null || PlayedServer.Address == "") return own;
        return Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.ASCII.GetBytes(own), Encoding.UTF8.GetBytes(PlayedServer.Address ?? "")));
    }

    /// <summary>The player's own secret, of which all others are made, never leaves this machine, wherever scripts lead the link.</summary>
    public static bool MayHear(string server, string token) => token != TryRead() || IPAddress.TryParse(server, out var address) && IPAddress.IsLoopback(address);

    /// <summary>Made at the first login on this device.</summary>
    static string? Own()
    {
        try
        {
            if (File.Exists(Home))
            {
                if (TryRead() is { } known) return known;
                SetAside();
            }
            var secret = StoredSettings.GetText(OldKey) is { Length: > 0 } old ? old : Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));
            Write(secret);
            StoredSettings.Delete(OldKey);
            return secret;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"the account's secret is not stored: {e.Message}");
            return null;
        }
    }

    static string? TryRead()
    {
        try { return File.ReadAllText(Home).Trim() is { Length: >= ShortestLength } text && text.All(char.IsAsciiHexDigit) ? text : null; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
    }

    static void SetAside()
    {
        var number = 1;
        while (File.Exists($"{Home}.broken{number}")) number++;
        File.Move(Home, $"{Home}.broken{number}");
        EngineLog.Error($"the account's secret cannot be read; its file is kept as {Path.GetFileName(Home)}.broken{number}");
    }

    // Complete or not there, and for its user alone from the first byte.
    static void Write(string secret)
    {
        Directory.CreateDirectory(App.DataFolder);
        var part = Home + ".new";
        File.Delete(part);
        FileStreamOptions options = new() { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (FileStream stream = new(part, options))
        {
            stream.Write(Encoding.ASCII.GetBytes(secret));
            stream.Flush(flushToDisk: true);
        }
        File.Move(part, Home);
    }
}
