using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Text.Json;

namespace Platform.Devices;

/// <summary>Small values that outlive the program. Each change is on the disk when the call returns.</summary>
public static class StoredSettings
{
    static readonly JsonSerializerOptions layout = new() { WriteIndented = true };
    static string loadedFrom = "";
    static SortedDictionary<string, string> values = new(StringComparer.Ordinal);

    static string SettingsFile => Path.Combine(App.DataFolder, "settings.json");

    static SortedDictionary<string, string> Values
    {
        get
        {
            if (loadedFrom != SettingsFile) (values, loadedFrom) = (Read(), SettingsFile);
            return values;
        }
    }

    public static bool Has(string key) => Values.ContainsKey(key);
    public static string GetText(string key, string otherwise = "") => Values.GetValueOrDefault(key, otherwise);
    /// <summary>The default also for a text that is no number.</summary>
    public static int GetInt(string key, int otherwise = 0) =>
        int.TryParse(GetText(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : otherwise;
    public static float GetFloat(string key, float otherwise = 0) =>
        float.TryParse(GetText(key), CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public static void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));
    public static void Set(string key, float value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void Set(string key, string value)
    {
        if (Values.TryGetValue(key, out var old) && old == value) return;
        Values[key] = value;
        Write();
    }

    public static void Delete(string key)
    {
        if (Values.Remove(key)) Write();
    }

    static SortedDictionary<string, string> Read()
    {
        SortedDictionary<string, string> read = new(StringComparer.Ordinal);
        if (!File.Exists(SettingsFile)) return read;
        try
        {
            foreach (var (key, value) in JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(SettingsFile)) ?? []) read[key] = value;
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            // Kept aside, since the next change writes a new file.
            EngineLog.Error($"{SettingsFile} is broken, its copy is {SettingsFile}.broken: {e.Message}");
            File.Copy(SettingsFile, SettingsFile + ".broken", true);
        }
        return read;
    }

    // Whoever stops the program midway leaves the old file or the new one, never half of one.
    static void Write()
    {
        try
        {
            Directory.CreateDirectory(App.DataFolder);
            File.WriteAllText(SettingsFile + ".new", JsonSerializer.Serialize(values, layout));
            File.Move(SettingsFile + ".new", SettingsFile, true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"settings are not stored: {e.Message}");
        }
    }
}
