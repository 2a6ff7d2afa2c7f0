/*
 * Parses all cue lines at once but reads each sound only when Clip first asks for it. Cues calls
 * Find and then Clip to get something to play, and Close ends those sounds before it closes the
 * bank. A malformed line throws out of the constructor.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using Platform.Devices;
using Platform.Files;

namespace Platform.Sound;

/// <summary>
/// The cues of one file and the bank with their sounds. A line is "cue: file category volume loop", of which only the file must stand there:
/// <code>BGM_OP: theme.wav music 0.8 loop</code>
/// </summary>
sealed class CueSheet
{
    readonly Dictionary<string, Cue> cues = [];
    /// <summary>
    /// Goes by file, so cues with the same file share a clip. Null records a sound that couldn't be
    /// had, which is not tried again.
    /// </summary>
    readonly Dictionary<string, SoundClip?> clips = [];
    readonly Bundle? bank;

    /// <param name="bankFile">Empty: no sounds.</param>
    public CueSheet(string name, string text, string bankFile)
    {
        Name = name;
        // Trimming also takes the \r of Windows line ends, and as empty lines are dropped, line[0]
        // exists.
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (line[0] != '#') Add(line);
        // Opened last, so a bad line throws before there is a bank to close.
        if (bankFile != "") bank = Bundle.Open(bankFile);
    }

    public string Name { get; }

    public Cue? Find(string cue) => cues.GetValueOrDefault(cue);

    public SoundClip? Clip(Cue cue)
    {
        if (!clips.TryGetValue(cue.File, out var clip)) clips[cue.File] = clip = Read(cue.File);
        return clip;
    }

    public void Close()
    {
        foreach (var clip in clips.Values)
            if (clip is not null) Playbacks.Stop(clip);
        bank?.Close(false);
    }

    SoundClip? Read(string file)
    {
        try { return bank?.Load<SoundClip>(file); }
        catch (IOException e)
        {
            EngineLog.Error(e.Message);
            return null;
        }
    }

    void Add(string line)
    {
        var colon = line.IndexOf(':');
        var words = line[(colon + 1)..].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // Without a colon the index is -1 and the slice above takes the whole line; this check
        // then refuses it, as it does an empty name.
        if (colon < 1 || words.Length == 0) throw new InvalidDataException($"\"{line}\" is no cue");
        Cue cue = new(line[..colon].TrimEnd(), words[0]);
        // Order is free, and the last word of a sort wins: "music 0.8 loop" and "loop 0.8 music"
        // give the same cue.
        foreach (var word in words.AsSpan(1))
            if (word == "loop") cue = cue with { Loops = true };
            else if (float.TryParse(word, CultureInfo.InvariantCulture, out var volume)) cue = cue with { Volume = volume };
            else cue = cue with { Category = word };
        cues[cue.Name] = cue;
    }
}
