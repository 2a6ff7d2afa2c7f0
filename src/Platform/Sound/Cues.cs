using System;
using System.Collections.Generic;
using System.IO;
using Platform.Devices;

namespace Platform.Sound;

/// <summary>The loaded cue sheets. A cue plays only while a sheet that has it is loaded.</summary>
public static class Cues
{
    static readonly List<CueSheet> sheets = [];

    static Cues() => Core.FrameLoop.Resetting += () =>
    {
        while (sheets.Count > 0) RemoveSheet(sheets[0].Name);
    };

    /// <summary>Adding a loaded one again changes nothing. A missing or broken one counts as empty until it is removed.</summary>
    /// <param name="cueFile">As "Sound/Name.acb" below the content folder, or a full path, as the bank with the sounds.</param>
    public static void AddSheet(string name, string cueFile, string bankFile)
    {
        if (!sheets.Exists(s => s.Name == name)) sheets.Add(Open(name, cueFile, bankFile));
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

    static CueSheet Open(string name, string cueFile, string bankFile)
    {
        try
        {
            if (cueFile == "") throw new FileNotFoundException("it has no file of its own");
            return new(name, File.ReadAllText(Path.Combine(App.ContentFolder, cueFile)), bankFile == "" ? "" : Path.Combine(App.ContentFolder, bankFile));
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            EngineLog.Error($"cue sheet {name}: {e.Message}");
            return new(name, "", "");
        }
    }
}
