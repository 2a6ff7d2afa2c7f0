using System.Security.Cryptography;

namespace HomeServer;

/// <summary>Files that only the server's own user may read.</summary>
static class Secrets
{
    /// <summary>Of a token. Anybody could guess one that was cut short.</summary>
    const int Length = 32;
    const UnixFileMode Own = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    public static void Write(string file, string text)
    {
        // Complete or not there: half a key would stop every later start.
        var part = file + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = Own;
        using (var writer = new StreamWriter(part, options)) writer.Write(text);
        File.Move(part, file, true);
    }

    /// <summary>For a file that somebody else writes. Some disks know no owners; then it stays as it is.</summary>
    public static void Hide(string file)
    {
        try
        {
            if (!OperatingSystem.IsWindows() && File.Exists(file)) File.SetUnixFileMode(file, Own);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
    }

    /// <summary>The random text in that file, made when it is asked for first.</summary>
    public static string Token(string file)
    {
        if (File.Exists(file) && File.ReadAllText(file) is { Length: Length } known) return known;
        var token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(Length / 2));
        Write(file, token);
        return token;
    }
}
