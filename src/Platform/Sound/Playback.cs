using System;
using Platform.Core;

namespace Platform.Sound;

/// <summary>The handle of one sound that was started.</summary>
public sealed class Playback
{
    internal static readonly Playback Nothing = new();

    readonly Voice? voice;
    readonly float length, ownVolume;
    readonly string category = "";
    readonly bool loops;
    float fade = 1, fadePerSecond;

    Playback() { }

    internal Playback(SoundClip clip, string category, float volume, bool loops, float from)
    {
        (length, ownVolume, this.category, this.loops) = (clip.Length, volume, category, loops);
        voice = new(clip, loops, from);
        Position = from;
        Status = PlaybackStatus.Playing;
    }

    public PlaybackStatus Status { get; private set; }
    /// <summary>Seconds of the sound that have passed.</summary>
    public float Position { get; private set; }
    public float Volume { get; set; } = 1;
    public float Speed { get; set; } = 1;

    internal Voice? Voice => voice;
    internal string Category => category;
    /// <summary>Else only its time passes.</summary>
    internal bool IsHeard { get; init; } = true;

    /// <param name="fadeOut">Seconds until it is silent.</param>
    public void Stop(float fadeOut = 0)
    {
        if (voice is null) return;
        if (fadeOut > 0) fadePerSecond = 1 / fadeOut;
        else Status = PlaybackStatus.Removed;
        if (fadeOut <= 0) voice.Ends = true;
    }

    public void Pause(bool paused)
    {
        if (Status == PlaybackStatus.Removed || voice is null) return;
        Status = paused ? PlaybackStatus.Paused : PlaybackStatus.Playing;
        voice.IsPaused = paused;
    }

    /// <summary>The game's clock decides when a sound is over, so it is the same with and without a device.</summary>
    internal void Step(float sourceVolume)
    {
        if (Status != PlaybackStatus.Playing || voice is null) return;
        Position += Time.UnscaledDelta * Speed;
        fade = Math.Max(0, fade - fadePerSecond * Time.UnscaledDelta);
        Start(sourceVolume);
        if (fade == 0) Stop();
        else if (Position >= length && !loops) Status = PlaybackStatus.Removed;
    }

    internal void Start(float sourceVolume)
    {
        voice!.Speed = Speed;
        voice.Gain = ownVolume * Volume * sourceVolume * fade * Categories.Volume(category);
    }
}
