using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Text.Json;

namespace Platform.Devices;

/// <summary>Small values that outlive the program. Each change is on the disk when the call returns.</summary>
public static class StoredSettings
{
    static string loadedFrom = "";
    static SortedDictionary<string, string> values = new(StringComparer.Ordinal);

    // Until writing works again.
    static bool isFailing;

    /// <summary>Off: the file stays as it is, and all changes are forgotten when this is on again.</summary>
    public static bool IsKept
    {
        get;
        set => (field, loadedFrom) = (value, "");
    } = true;

    static string LastGoodFile => SettingsFile + ".good";
    static string SettingsFile => Path.Combine(App.DataFolder, "settings.json");

    static SortedDictionary<string, string> Values
    {
        get
        {
            if (loadedFrom != SettingsFile) (values, loadedFrom) = (Read(), SettingsFile);
            return values;
        }
    }

    public static IReadOnlyCollection<string> Keys => Values.Keys;
    public static bool Has(string key) => Values.ContainsKey(key);
    public static string GetText(string key, string otherwise = "") => Values.GetValueOrDefault(key, otherwise);
    /// <summary>The default also for a text that is no number.</summary>
    public static int GetInt(string key, int otherwise = 0) =>
        int.TryParse(GetText(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : otherwise;
    public static float GetFloat(string key, float otherwise = 0) =>
        float.TryParse(GetText(key), CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public static void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));
    public static void Set(string key, float value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    /// <param name="value">None is kept as an empty text.</param>
    public static void Set(string key, string? value)
    {
        value ??= "";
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
        if (!File.Exists(SettingsFile)) return new(StringComparer.Ordinal);
        if (TryRead(SettingsFile, out var fault) is { } values) return values;
        var good = TryRead(LastGoodFile, out _);
        EngineLog.Error($"{SettingsFile} is broken, {(good is null ? "nothing is left of it" : "its last good state counts")}: {fault}");
        // Kept aside, since the next change writes a new file.
        try { File.Copy(SettingsFile, SettingsFile + ".broken", true); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
        return good ?? new(StringComparer.Ordinal);
    }

    static SortedDictionary<string, string>? TryRead(string file, out string fault)
    {
        fault = "";
        try
        {
            SortedDictionary<string, string> read = new(StringComparer.Ordinal);
            // The serializer would take a tenth of a second to learn this one type, before the window opens.
            using var document = JsonDocument.Parse(File.ReadAllText(file));
            foreach (var value in document.RootElement.EnumerateObject()) read[value.Name] = value.Value.GetString() ?? throw new JsonException("a value is missing");
            return read;
        }
        // The last one: a value of another kind.
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException or InvalidOperationException) { fault = e.Message; }
        return null;
    }

    static void Write()
    {
        if (!IsKept) return;
        try
        {
            Directory.CreateDirectory(App.DataFolder);
            using MemoryStream text = new();
            using (Utf8JsonWriter writer = new(text, new() { Indented = true }))
            {
                writer.WriteStartObject();
                foreach (var (key, value) in values) writer.WriteString(key, value);
                writer.WriteEndObject();
            }
            var bytes = text.ToArray();
            WholeFile.Write(SettingsFile, bytes);
            WholeFile.Write(LastGoodFile, bytes);
            isFailing = false;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            if (!isFailing) EngineLog.Error($"settings are not stored: {e.Message}");
            isFailing = true;
        }
    }
}
