/*
 * Holds each started sound with its source and steps it in LateUpdate. Add also gives the voice to
 * the Mixer if it is to be heard. A sound that is Removed leaves its source at the next Step,
 * while its voice waits in tails before it leaves the Mixer.
 */
using System.Collections.Generic;
using Platform.Core;

namespace Platform.Sound;

/// <summary>Moves all sounds on, once a frame.</summary>
static class Playbacks
{
    static readonly List<(Playback Playback, AudioSource Source)> playing = [];
    // Over for the game, but a device may still owe the last bit.
    static readonly List<(Voice Voice, float Until)> tails = [];

    static Playbacks()
    {
        FrameLoop.Add(FramePhase.LateUpdate, Step);
        FrameLoop.Resetting += () =>
        {
            playing.Clear();
            tails.Clear();
            Mixer.Clear();
        };
    }

    public static void Add(Playback playback, AudioSource source)
    {
        playing.Add((playback, source));
        // Sets the gain before the device can see the voice, which would otherwise begin at gain
        // 0.
        playback.Start(source.Volume);
        if (playback.IsHeard) Mixer.Add(playback.Voice!);
    }

    public static int CountHeard(string category)
    {
        var count = 0;
        foreach (var (playback, _) in playing)
            if (playback.IsHeard && playback.Category == category && playback.Status == PlaybackStatus.Playing) count++;
        return count;
    }

    public static void Stop(SoundClip clip)
    {
        // Stop only marks the playback, so the list doesn't change during this loop; Step clears
        // it out later.
        foreach (var (playback, _) in playing)
            if (ReferenceEquals(playback.Voice!.Clip, clip)) playback.Stop();
    }

    static void Step()
    {
        // Backwards, so RemoveAt moves only entries already visited.
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            var (playback, source) = playing[i];
            playback.Step(source.Volume);
            if (playback.Status != PlaybackStatus.Removed) continue;
            playing.RemoveAt(i);
            source.Forget(playback);
            // A stopped voice needs one more Mix to fade out. Without a device it never gets
            // IsOver, so it goes after a second.
            tails.Add((playback.Voice!, Time.RealNow + 1));
        }
        for (var i = tails.Count - 1; i >= 0; i--)
        {
            if (!tails[i].Voice.IsOver && Time.RealNow < tails[i].Until) continue;
            Mixer.Remove(tails[i].Voice);
            tails.RemoveAt(i);
        }
    }
}
