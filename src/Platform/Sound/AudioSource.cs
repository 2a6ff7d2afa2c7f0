using System.Collections.Generic;
using Platform.Core;

namespace Platform.Sound;

/// <summary>Plays sounds for its object, several at a time. They end with it, not with its activity.</summary>
public sealed class AudioSource : Component
{
    readonly List<Playback> playing = [];

    public float Volume { get; set; } = 1;
    public bool IsPlaying => playing.Exists(static p => p.Status == PlaybackStatus.Playing);

    /// <summary>The handle is Removed at once when no loaded sheet has the cue.</summary>
    public Playback Play(string cue) =>
        Cues.Find(cue) is not { } found ? Playback.Nothing
            : Start(new(found.Clip, found.Cue.Category, found.Cue.Volume, found.Cue.Loops, 0) { IsHeard = Limits.Allow(found.Cue) });

    /// <param name="from">Seconds to leave out at the beginning.</param>
    public Playback Play(SoundClip clip, string category = "", float volume = 1, bool loops = false, float from = 0) =>
        Start(new(clip, category, volume, loops, from));

    public void Stop(float fadeOut = 0)
    {
        foreach (var playback in playing) playback.Stop(fadeOut);
    }

    public void Pause(bool paused)
    {
        foreach (var playback in playing) playback.Pause(paused);
    }

    Playback Start(Playback playback)
    {
        playing.Add(playback);
        Playbacks.Add(playback, this);
        return playback;
    }

    internal void Forget(Playback playback) => playing.Remove(playback);

    protected internal override void Release() => Stop();
}
