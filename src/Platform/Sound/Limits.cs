using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using Platform.Core;
using Platform.Devices;

namespace Platform.Sound;

/// <summary>
/// Keep a category clear. A line is "category: most apart": how many of its cues are heard at once, and the seconds between two starts of the same cue.
/// Music and whatever else repeats is always heard.
/// </summary>
public static class Limits
{
    static readonly Dictionary<string, (int Most, float Apart)> limits = [];
    static readonly Dictionary<string, float> began = [];

    static Limits() => FrameLoop.Resetting += () =>
    {
        limits.Clear();
        began.Clear();
    };

    /// <param name="file">Below the content folder, or a full path.</param>
    public static void Load(string file)
    {
        try
        {
            foreach (var line in File.ReadLines(Path.Combine(App.ContentFolder, file)))
                if (line is not ("" or ['#', ..])) Add(line);
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException) { EngineLog.Error($"{file}: {e.Message}"); }
    }

    internal static bool Allow(Cue cue)
    {
        if (cue.Loops || !limits.TryGetValue(cue.Category, out var limit)) return true;
        if (began.TryGetValue(cue.Name, out var last) && Time.RealNow < last + limit.Apart || Playbacks.CountHeard(cue.Category) >= limit.Most) return false;
        began[cue.Name] = Time.RealNow;
        return true;
    }

    static void Add(string line)
    {
        if (line.Split([':', ' '], StringSplitOptions.RemoveEmptyEntries) is not [var category, var most, var apart]
            || !int.TryParse(most, CultureInfo.InvariantCulture, out var count) || !float.TryParse(apart, CultureInfo.InvariantCulture, out var seconds))
            throw new InvalidDataException($"\"{line}\" is no limit");
        limits[category] = (count, seconds);
    }
}
