namespace Today;

/// <summary>Plays the cues that the tables name, few enough at a time to be told apart.</summary>
sealed class Voices : Script
{
    const int Most = 7;
    /// <summary>Seconds between two starts of the same cue.</summary>
    const float Apart = 0.14f;
    const float Quiet = 0.6f;

    readonly Dictionary<string, string?> cues = [];
    readonly Dictionary<string, float> began = [];
    readonly List<Playback> playing = [];
    AudioSource near = null!, music = null!;
    string? melody;

    /// <param name="name">As in the table "Sound"; unknown ones are silent.</param>
    public void Play(string name)
    {
        if (Find(name) is not { } cue) return;
        playing.RemoveAll(static p => p.Status == PlaybackStatus.Removed);
        if (playing.Count >= Most || began.TryGetValue(cue, out var last) && Time.RealNow < last + Apart) return;
        began[cue] = Time.RealNow;
        playing.Add(near.Play(cue));
    }

    /// <summary>Goes on if it is the one that plays already.</summary>
    public void PlayMusic(string name)
    {
        if (melody == name) return;
        melody = name;
        music.Stop(1);
        if (Find(name) is { } cue) music.Play(cue);
    }

    protected override void OnCreate()
    {
        (near, music) = (Object.Add<AudioSource>(), Object.Add<AudioSource>());
        near.Volume = Quiet;
    }

    string? Find(string name)
    {
        if (cues.TryGetValue(name, out var cue)) return cue;
        if (DataListManager.Inst.GetData("Sound", name) is not { } row) return cues[name] = null;
        if (DataListManager.Inst.GetData("CueSheet", row.GetInt("CueSheetID"))?.Name is { Length: > 0 } sheet) SoundMiddleware.AddCueSheet(sheet, $"Sound/{sheet}.acb", $"Sound/{sheet}.awb");
        return cues[name] = row.GetString("path");
    }
}
