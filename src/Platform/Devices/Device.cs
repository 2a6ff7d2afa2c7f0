using System;
using System.IO;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;

namespace Platform.Devices;

public enum NetworkKind { None, Carrier, Local }

/// <summary>Facts about the machine.</summary>
public static class Device
{
    const string IdKey = "DeviceId";

    public static string Model { get; set; } = $"{RuntimeInformation.OSDescription} {RuntimeInformation.OSArchitecture}";
    public static string Name => Environment.MachineName;
    public static string Type => "Desktop";
    /// <summary>A phone or tablet, where no mouse hovers.</summary>
    public static bool IsMobile { get; set; }
    public static int ProcessorCount => Environment.ProcessorCount;
    /// <summary>In MB.</summary>
    public static int SystemMemory => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
    /// <summary>In MB; 0 until the window tells.</summary>
    public static int GraphicsMemory { get; set; }

    /// <summary>Made once and stored, so it tells nothing about the machine.</summary>
    public static string UniqueId
    {
        get
        {
            if (!StoredSettings.Has(IdKey)) StoredSettings.Set(IdKey, Guid.NewGuid().ToString("N"));
            return StoredSettings.GetText(IdKey);
        }
    }

    /// <summary>The system's language in English, such as "ChineseSimplified"; "Unknown" when it doesn't tell.</summary>
    public static string Language => SystemLanguage.Name(SystemLanguage.Code());

    public static NetworkKind Network => NetworkInterface.GetIsNetworkAvailable() ? NetworkKind.Local : NetworkKind.None;

    /// <summary>In bytes, where downloads go.</summary>
    public static long FreeDiskSpace
    {
        get
        {
            var folder = Path.GetFullPath(App.DataFolder);
            while (folder != null && !Directory.Exists(folder)) folder = Path.GetDirectoryName(folder);
            return folder is null ? 0 : new DriveInfo(folder).AvailableFreeSpace;
        }
    }
}
