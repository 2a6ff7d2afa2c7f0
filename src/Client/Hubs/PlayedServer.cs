using System.IO;
using System.Threading.Tasks;

/// <summary>Names the server on which somebody plays, for all that is kept apart for each of them.</summary>
static class PlayedServer
{
    /// <summary>Holds the secret from which those for other servers than that at home are made.</summary>
    public const string ElsewhereFile = "account-elsewhere";

    static PlayedServer() => Statics.Reset(typeof(PlayedServer));

    /// <summary>Host and port where the player met it, and a number where he had met another there; "" at home; none until somebody says so. Never take for it what a server says of itself: it could name another.</summary>
    public static string? Address { get => Typed ?? field; set; }

    /// <summary>Whether that server has its login at that host and port.</summary>
    /// <remarks>The program knows; it is asked before each login, and at home before each link: anybody may have taken the port meanwhile.</remarks>
    public static Func<string, int, Task<bool>>? IsHomeAt { get; set; }

    /// <summary>Whether this one may be the server that the player knows by that name: what it has proved doesn't speak against it.</summary>
    public static Func<string, bool>? MayBe { get; set; }

    public static bool WasElsewhere => File.Exists(Path.Combine(Platform.Devices.App.DataFolder, ElsewhereFile));

    /// <summary>A login server that a tester has typed, in place of those to which the address leads.</summary>
    public static string? Typed { get; set; }

    /// <summary>The part of a folder that belongs to that server. Each counts its players from 1.</summary>
    public static string Folder(string folder) => string.IsNullOrEmpty(Address) ? folder : Path.Combine(folder, "servers", Uri.EscapeDataString(Address));

    /// <inheritdoc cref="Folder"/>
    public static string Setting(string key) => string.IsNullOrEmpty(Address) ? key : SettingAt(Address, key);

    /// <summary>Of another server than that at home.</summary>
    public static string SettingAt(string address, string key) => $"{key} {address}";
}
