namespace Platform.Devices;

using System;
using System.IO;

/// <summary>What the program sets at start and everyone may read.</summary>
public static class App
{
    public static int TargetFrameRate { get; set; } = 60;
    /// <summary>Where stored settings and downloads live.</summary>
    public static string DataFolder { get; set; } = Path.Combine(AppContext.BaseDirectory, "data");
    public static bool IsDevelopment { get; set; }
    /// <summary>Samples for each pixel: 0, 2, 4 or 8.</summary>
    public static int QualitySamples { get; set; }
}
