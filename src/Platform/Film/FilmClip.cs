using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Text;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Sound;

namespace Platform.Film;

/// <summary>
/// Pictures with sound in one file, laid out as a bundle: "rate.txt" with the pictures for a second, the pictures in the order
/// of their names below "pictures/", and as many "sound0.wav" and "subtitles0.txt" as there are tracks.
/// A line of subtitles is "begin end text", in seconds.
/// </summary>
public sealed class FilmClip : EngineObject
{
    readonly byte[] file;
    readonly List<BundleEntry> pictures;
    readonly Dictionary<string, BundleEntry> others = [];
    readonly Dictionary<int, SoundClip?> sounds = [];
    readonly Dictionary<int, List<(float Begin, float End, string Text)>> subtitles = [];

    public FilmClip(byte[] file)
    {
        this.file = file;
        var entries = BundleEntry.ReadAll(new MemoryStream(file), 0);
        pictures = entries.FindAll(e => e.Path.StartsWith("pictures/", StringComparison.Ordinal));
        pictures.Sort((a, b) => string.CompareOrdinal(a.Path, b.Path));
        foreach (var entry in entries) others[entry.Path] = entry;
        if (pictures.Count == 0) throw new InvalidDataException("a film without pictures");
        if (!float.TryParse(Text("rate.txt"), CultureInfo.InvariantCulture, out var rate) || rate is not (> 0 and < 1000))
            throw new InvalidDataException("a film without its rate");
        Rate = rate;
    }

    /// <summary>One line in the log is enough for all its broken pictures.</summary>
    internal bool IsNamedBroken { get; set; }

    /// <summary>Pictures in a second.</summary>
    public float Rate { get; }
    public int PictureCount => pictures.Count;
    /// <summary>In seconds.</summary>
    public float Length => PictureCount / Rate;

    internal ReadOnlyMemory<byte> Picture(int index) => Bytes(pictures[index]);

    internal SoundClip? Sound(int track)
    {
        if (!sounds.TryGetValue(track, out var clip))
            sounds[track] = clip = others.TryGetValue($"sound{track}.wav", out var entry) ? ReadSound(entry) : null;
        return clip;
    }

    internal string Subtitle(int track, float time)
    {
        if (!subtitles.TryGetValue(track, out var lines)) subtitles[track] = lines = ReadSubtitles(Text($"subtitles{track}.txt"));
        foreach (var (begin, end, text) in lines)
            if (time >= begin && time < end) return text;
        return "";
    }

    SoundClip? ReadSound(BundleEntry entry)
    {
        try { return WaveFile.Read(Bytes(entry).Span); }
        catch (InvalidDataException e)
        {
            EngineLog.Error($"film {Name}: {e.Message}");
            return null;
        }
    }

    static List<(float, float, string)> ReadSubtitles(string text)
    {
        List<(float, float, string)> lines = [];
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (line.Split(' ', 3) is [string begin, string end, string shown]
                && float.TryParse(begin, CultureInfo.InvariantCulture, out var from) && float.TryParse(end, CultureInfo.InvariantCulture, out var to))
                lines.Add((from, to, shown));
        return lines;
    }

    string Text(string name) => others.TryGetValue(name, out var entry) ? Encoding.UTF8.GetString(Bytes(entry).Span).Trim() : "";
    ReadOnlyMemory<byte> Bytes(BundleEntry entry) => file.AsMemory((int)entry.Start, entry.Length);
}
