using System;
using System.Collections.Generic;
using System.IO;
using Platform.Devices;
using Platform.Files;

namespace Platform.Sound;

/// <summary>The loaded cue sheets. A cue plays only while a sheet that has it is loaded.</summary>
public static class Cues
{
    static readonly List<CueSheet> sheets = [];

    static Cues() => Core.FrameLoop.Resetting += () =>
    {
        while (sheets.Count > 0) RemoveSheet(sheets[0].Name);
    };

    /// <summary>Looked into before the folders that came with the program.</summary>
    public static string LocalFolder { get; set; } = "";

    /// <summary>Adding a loaded one again changes nothing. A missing file leaves its cues silent.</summary>
    /// <param name="cueFile">Such as "Sound/Name.acb"; the bank beside it holds the sounds.</param>
    public static void AddSheet(string name, string cueFile, string bankFile)
    {
        if (sheets.Exists(s => s.Name == name) || Locate(cueFile) is not { } cues) return;
        var bank = Locate(bankFile) is { } file ? Bundle.Open(file) : null;
        try { sheets.Add(new(name, File.ReadAllText(cues), bank)); }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            EngineLog.Error($"{cueFile}: {e.Message}");
            bank?.Close(false);
        }
    }

    /// <summary>What plays of it ends.</summary>
    public static void RemoveSheet(string name)
    {
        if (sheets.Find(s => s.Name == name) is not { } sheet) return;
        sheets.Remove(sheet);
        sheet.Close();
    }

    internal static (Cue Cue, SoundClip Clip)? Find(string name)
    {
        foreach (var sheet in sheets)
            if (sheet.Find(name) is { } cue && sheet.Clip(cue) is { } clip) return (cue, clip);
        return null;
    }

    static string? Locate(string file)
    {
        if (!AssetPath.IsInside(file)) return null;
        foreach (var folder in (ReadOnlySpan<string>)[LocalFolder, App.StreamingFolder, App.ContentFolder])
            if (folder.Length > 0 && Path.Combine(folder, file) is var path && File.Exists(path)) return path;
        return null;
    }
}
