using System;
using System.Collections.Generic;
using System.IO;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;
using Platform.Sound;

namespace Platform.Film;

/// <summary>Plays films one after another in real time. The picture is a texture; a raw image shows it when given.</summary>
public sealed class FilmPlayer : Script
{
    readonly List<(FilmClip Clip, bool Repeats)> queue = [];
    readonly FilmPictures pictures = new();
    Playback? sound;
    Routine? preparing;
    float time;
    int audioTrack;

    /// <summary>The film that plays or plays next; setting one drops the others.</summary>
    public FilmClip? Clip
    {
        get => queue.Count > 0 ? queue[0].Clip : null;
        set
        {
            Stop(preparing);
            queue.Clear();
            if (value.Exists()) queue.Add((value, false));
            Rewind();
        }
    }

    public float Speed { get; set; } = 1;
    public float Volume { get; set; } = 1;
    /// <summary>Of its sound.</summary>
    public string Category { get; set; } = "";
    /// <summary>Where the sound comes from; one of its own object is made if none is given.</summary>
    public AudioSource? Output { get; set; }
    public RawImage? Screen { get; set; }
    /// <summary>Below zero: no subtitles.</summary>
    public int SubtitleChannel { get; set; } = -1;
    /// <summary>Kept for whoever asks; films have one quality.</summary>
    public int Quality { get; set; }

    public int AudioTrack
    {
        get => audioTrack;
        set
        {
            if (audioTrack == value) return;
            audioTrack = value;
            if (Status == FilmStatus.Playing) StartSound();
            else EndSound();
        }
    }

    [NotStored] public FilmStatus Status { get; private set; }
    public bool IsPlaying => Status == FilmStatus.Playing;
    public Texture? Texture => pictures.Texture;
    public string Subtitle => SubtitleChannel >= 0 && IsPlaying && Clip is { } clip ? clip.Subtitle(SubtitleChannel, time) : "";
    /// <summary>Seconds into the current film.</summary>
    public float Position => time;

    /// <summary>The first picture is there.</summary>
    public event Action<FilmPlayer>? Prepared;
    /// <summary>The last film of the queue is over.</summary>
    public event Action<FilmPlayer>? EndReached;

    /// <summary>Where a film lies that is a file of its own. The game may have a rule for this.</summary>
    public static Func<string, string> Locate { get; set; } = static path => Path.Combine(App.ContentFolder, path);

    /// <param name="path">Of a file or of a film among the assets. A missing or broken one puts the player into Error.</param>
    public void SetFile(string path, FilmQueue mode = FilmQueue.New)
    {
        if (mode == FilmQueue.New)
        {
            Stop(preparing);
            queue.Clear();
        }
        if (Find(path) is { } clip) queue.Add((clip, mode == FilmQueue.AppendRepeatedly));
        else
        {
            if (queue.Count == 0) Status = FilmStatus.Error;
        }
        if (mode == FilmQueue.New) Rewind();
    }

    /// <summary>Unpacks the first picture, then tells <see cref="Prepared"/> in a later frame.</summary>
    public void Prepare()
    {
        Stop(preparing);
        preparing = Run(WaitForPicture());
    }

    /// <summary>Goes on with what is paused or playing, else starts the queue.</summary>
    public void Play()
    {
        if (Status == FilmStatus.Paused) Pause(false);
        if (IsPlaying || Clip is null) return;
        Status = FilmStatus.Playing;
        Rewind();
    }

    public void Pause(bool paused)
    {
        if (Status is not (FilmStatus.Playing or FilmStatus.Paused)) return;
        Status = paused ? FilmStatus.Paused : FilmStatus.Playing;
        if (sound is null && !paused) StartSound();
        else sound?.Pause(paused);
    }

    public void Stop()
    {
        Stop(preparing);
        sound?.Stop();
        Status = FilmStatus.Stopped;
        time = 0;
        pictures.Rewind();
    }

    // Unseen films wait.
    protected internal override void OnEnable()
    {
        if (IsPlaying) sound?.Pause(false);
    }

    protected internal override void OnDisable() => sound?.Pause(true);

    protected internal override void OnUpdate()
    {
        if (!IsPlaying || queue.Count == 0) return;
        var (clip, repeats) = queue[0];
        time += Time.UnscaledDelta * Speed;
        if (time >= clip.Length && !Advance(repeats)) return;
        if (sound is not null) (sound.Speed, sound.Volume) = (Speed, Volume);
        Show();
    }

    protected internal override void OnDestroy()
    {
        Stop();
        pictures.Release();
    }

    bool Advance(bool repeats)
    {
        // One that repeats makes way for the next, if there is one.
        if (queue.Count > 1) queue.RemoveAt(0);
        else if (!repeats)
        {
            Status = FilmStatus.PlayEnd;
            EndReached?.Invoke(this);
            return false;
        }
        Rewind();
        return true;
    }

    /// <summary>To the start of the first in the queue; what plays goes on from there.</summary>
    void Rewind()
    {
        EndSound();
        time = 0;
        pictures.Rewind();
        if (IsPlaying) StartSound();
    }

    void EndSound()
    {
        sound?.Stop();
        sound = null;
    }

    void StartSound()
    {
        EndSound();
        if (Clip?.Sound(audioTrack) is not { } clip) return;
        if (!Output) Output = Object.GetOrAdd<AudioSource>();
        sound = Output!.Play(clip, Category, from: time);
        (sound.Speed, sound.Volume) = (Speed, Volume);
        if (!IsRunning) sound.Pause(true);
    }

    static FilmClip? Find(string path)
    {
        try
        {
            var file = Locate(path);
            if (File.Exists(file)) return new(File.ReadAllBytes(file)) { Name = Path.GetFileNameWithoutExtension(file) };
            if (AssetSearch.Find(null, AssetPath.WithoutExtension(path), typeof(FilmClip)) is FilmClip clip) return clip;
            EngineLog.Error($"there is no film {path}");
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException) { EngineLog.Error($"film {path}: {e.Message}"); }
        return null;
    }

    void Show()
    {
        pictures.Show(Clip!, (int)(time * Clip!.Rate));
        if (pictures.HasFailed)
        {
            Stop();
            Status = FilmStatus.Error;
        }
        if (Screen.Exists() && pictures.Texture.Exists()) Screen.Texture = pictures.Texture;
    }

    System.Collections.IEnumerator WaitForPicture()
    {
        do
        {
            if (!Clip.Exists()) yield break;
            Show();
            yield return null;
        }
        while (pictures.Index < 0 && Status != FilmStatus.Error);
        if (Clip.Exists() && Status != FilmStatus.Error) Prepared?.Invoke(this);
    }
}
