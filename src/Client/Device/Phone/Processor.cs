using System.Globalization;
using System.IO;
using System.Linq;

/// <summary>What the system tells of the first processor.</summary>
static class Processor
{
    // MHz. 0 would make a slow machine of one that keeps silent, as virtual ones do.
    const int Usual = 3000;

    /// <summary>None when the system doesn't tell.</summary>
    public static string? Name => Environment.GetEnvironmentVariable("PROCESSOR_IDENTIFIER")
        ?? Read("/proc/cpuinfo")?.Split('\n').FirstOrDefault(static line => line.StartsWith("model name", StringComparison.Ordinal))?.Split(':').Last().Trim();

    /// <param name="file">Holds kHz.</param>
    /// <returns>In MHz.</returns>
    public static int Frequency(string file) =>
        int.TryParse(Read("/sys/devices/system/cpu/cpu0/cpufreq/" + file), CultureInfo.InvariantCulture, out var known) && known >= 1000 ? known / 1000 : Usual;

    static string? Read(string file)
    {
        try { return File.Exists(file) ? File.ReadAllText(file) : null; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
    }
}
