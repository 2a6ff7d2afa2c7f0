using System;
using System.IO;

namespace Platform.Devices;

/// <summary>What the program sets at start and everyone may read.</summary>
public static class App
{
    public static int TargetFrameRate { get; set; } = 60;
    /// <summary>Samples for each pixel: 0, 2, 4 or 8.</summary>
    public static int QualitySamples { get; set; }
    /// <summary>How rich the picture is: 2 the richest, 4 the lightest. Whoever paints asks for it.</summary>
    public static int QualityLevel { get; set; } = 2;
    /// <summary>Off for runs that nobody looks at, which are quicker so.</summary>
    public static bool IsDrawn { get; set; } = true;
    public static string Version { get; set; } = "1.0";
    public static string PackageId { get; set; } = "";

    /// <summary>The program's own folder.</summary>
    public static string ProgramFolder { get; set; } = AppContext.BaseDirectory;
    /// <summary>What comes with the program: templates, pictures, sounds, tables.</summary>
    public static string ContentFolder { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");
    /// <summary>Files that come with the program and are read as they are, such as bundles.</summary>
    public static string StreamingFolder { get; set; } = Path.Combine(AppContext.BaseDirectory, "streaming");
    /// <summary>Where stored settings and downloads live.</summary>
    public static string DataFolder { get; set; } = Path.Combine(AppContext.BaseDirectory, "data");
    public static string CacheFolder { get; set; } = Path.Combine(Path.GetTempPath(), "game-client");

    /// <summary>Someone asked to end the program; it does so after the frame.</summary>
    public static bool IsQuitting { get; private set; }

    /// <summary>The exit code of a program that is to be started again at once.</summary>
    public const int Restart = 75;

    /// <summary>What the program tells whoever started it; not 0 after a failure.</summary>
    public static int ExitCode { get; private set; }

    public static void Quit() => Quit(0);
    public static void Quit(int exitCode) => (IsQuitting, ExitCode) = (true, exitCode);

    /// <summary>The window lost or regained the player's attention.</summary>
    public static void Pause(bool paused) => Paused?.Invoke(paused);

    public static void LowMemory() => MemoryRanLow?.Invoke();

    /// <summary>The program calls it once, after the last frame.</summary>
    public static void End() => Ended?.Invoke();

    internal static void Reset() => (IsQuitting, ExitCode, IsDrawn) = (false, 0, true);

    internal static event Action<bool>? Paused;
    internal static event Action? MemoryRanLow, Ended;
}
