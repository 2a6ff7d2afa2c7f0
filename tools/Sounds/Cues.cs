/*
 * Composes the short sounds of the interface and of battle from the instruments, as tables of
 * name, volume and finished track. For opens an empty track, and each call after it adds a note to
 * that same track and hands it on. All of them are computed once, when the class is first used. A
 * note that outlasts its track is cut off, so start plus length should stay within the seconds
 * given to For.
 */
namespace Sounds;

/// <summary>
/// Loudness within a cue only balances its notes against each other: Track.Level later scales the
/// whole, so doubling every one of them changes nothing. How loud a cue is beside the others is set
/// by its Volume.
/// </summary>
static class Cues
{
    // Five notes from D upwards.
    const float D = 293.7f, E = 329.6f, F = 370, A = 440, B = 493.9f;

    // Long ones ring rather than hiss, so a lower rate serves them.
    static Track For(float seconds) => new(seconds, seconds > 1.5f ? Track.Low : Track.Full);

    /// <summary>
    /// Room stands last in a chain because it repeats only what the track holds by then; a note
    /// added after it would have no echo. In "win" the last string starts at 0.9 s and lasts 2.6 s,
    /// which ends at 3.5 of 3.6 s.
    /// </summary>
    public static readonly (string Name, float Volume, Track Sound)[] Interface =
    [
        ("tap", 0.5f, For(0.16f).Drum(0, 330, 0.8f, 0.14f).Air(0, 0.05f, 900, 700, 0.4f)),
        ("paper", 0.45f, For(0.32f).Air(0, 0.3f, 700, 1500, 1, 0.3f, 1.2f).Air(0.05f, 0.2f, 1600, 900, 0.5f, 0.5f, 1.3f)),
        ("choose", 0.5f, For(0.9f).Pluck(0, A, 1, 0.9f)),
        ("gain", 0.5f, For(1.2f).Pluck(0, A, 0.8f, 1).Pluck(0.09f, D * 2, 0.9f, 1.1f)),
        ("refuse", 0.5f, For(0.8f).Pluck(0, E / 2, 1, 0.5f, 0.8f).Pluck(0.13f, D / 2, 1, 0.6f, 0.8f)),
        ("bowl", 0.45f, For(2.2f).Bowl(0, D * 1.5f, 1, 2.2f).Bowl(0, D, 0.5f, 2)),
        ("ring", 0.5f, For(2.4f).Bowl(0, D, 1, 2.2f).Pluck(0.1f, D, 0.5f, 2).Pluck(0.28f, A, 0.5f, 2).Pluck(0.46f, D * 2, 0.5f, 1.9f)),
        ("burst", 0.5f, For(1.3f).Drum(0, 82, 1, 0.7f).Air(0.05f, 1.1f, 1700, 500, 0.55f, 0.1f, 1.1f)),
        ("lift", 0.45f, For(0.9f).Air(0, 0.85f, 300, 1300, 1, 0.6f).Bowl(0.1f, A, 0.2f, 0.8f)),
        ("drop", 0.5f, For(0.8f).Air(0, 0.45f, 1200, 250, 0.9f, 0.7f).Drum(0.42f, 75, 1, 0.35f)),
        ("win", 0.6f, For(3.6f).Drum(0, 72, 0.8f, 0.9f).Pluck(0, D, 0.8f, 3).Pluck(0.16f, F, 0.8f, 3).Pluck(0.32f, A, 0.8f, 3)
            .Pluck(0.55f, B, 0.8f, 2.8f).Pluck(0.9f, D * 2, 1, 2.6f).Bowl(0.9f, D, 0.35f, 2.4f).Drum(0.9f, 72, 0.9f, 1).Room(0.5f)),
        ("loss", 0.35f, For(3.8f).Flute(0, B / 2, 0.5f, 0.8f).Flute(0.9f, A / 2, 0.5f, 0.8f).Flute(1.8f, E / 2, 0.5f, 1.5f)
            .Pluck(1.8f, E / 4, 0.8f, 2, 0.8f).Room(0.6f)),
    ];

    /// <summary>
    /// The sixth number of Air sets when it is loudest: in "hit" 0.05 of 0.12 s puts the peak at 6
    /// ms, like a blow, while "slash" swells to 0.45 of its length. The seventh is the width: the
    /// small ones in "growl" and "roar" let the noise ring close to a tone.
    /// </summary>
    public static readonly (string Name, float Volume, Track Sound)[] Battle =
    [
        ("slash", 0.5f, For(0.34f).Air(0, 0.32f, 500, 1700, 1, 0.45f)),
        ("thrust", 0.5f, For(0.26f).Air(0, 0.24f, 800, 2100, 1, 0.6f, 0.6f)),
        ("swing", 0.6f, For(0.5f).Air(0, 0.46f, 220, 650, 1, 0.5f)),
        ("bow", 0.5f, For(0.5f).Pluck(0, 110, 1, 0.3f, 0.65f).Air(0.03f, 0.4f, 1500, 700, 0.7f, 0.1f, 0.8f)),
        ("hit", 0.6f, For(0.36f).Drum(0, 92, 1, 0.34f).Air(0, 0.12f, 1100, 400, 0.9f, 0.05f, 1.2f)),
        ("block", 0.55f, For(0.7f).Drum(0, 130, 0.9f, 0.2f).Bowl(0, 311, 0.5f, 0.7f).Bowl(0, 467, 0.2f, 0.5f)),
        ("spell", 0.5f, For(1.3f).Air(0, 0.8f, 350, 1100, 0.5f, 0.6f).Bowl(0.12f, A, 0.6f, 1.1f).Bowl(0.2f, D * 2, 0.35f, 1)),
        ("soul", 0.6f, For(2.6f).Drum(0, 58, 1, 1.3f).Air(0, 1.6f, 180, 900, 0.7f, 0.5f, 0.4f).Bowl(0.25f, D, 0.5f, 2.2f).Bowl(0.3f, A, 0.35f, 2.1f).Room(0.6f)),
        ("heal", 0.5f, For(1.8f).Pluck(0, D, 0.6f, 1.5f).Pluck(0.1f, F, 0.6f, 1.5f).Pluck(0.2f, A, 0.6f, 1.5f).Bowl(0.22f, D * 2, 0.3f, 1.4f)),
        // Both feet: it is asked for once in a round of the run, which takes about 0.62 s.
        ("step", 0.3f, For(0.45f).Drum(0, 105, 0.5f, 0.1f).Air(0, 0.12f, 600, 350, 1, 0.2f, 1.4f)
            .Drum(0.31f, 98, 0.45f, 0.1f).Air(0.31f, 0.12f, 560, 330, 0.9f, 0.2f, 1.4f)),
        ("growl", 0.6f, For(0.8f).Air(0, 0.75f, 210, 120, 1, 0.3f, 0.16f).Air(0.02f, 0.7f, 420, 260, 0.45f, 0.3f, 0.2f)),
        ("roar", 0.75f, For(1.9f).Air(0, 1.8f, 130, 75, 1, 0.25f, 0.12f).Air(0, 1.7f, 300, 160, 0.7f, 0.3f, 0.18f)
            .Air(0.05f, 1.4f, 620, 380, 0.25f, 0.3f, 0.3f).Drum(0, 50, 0.4f, 1.2f).Room(0.7f)),
        ("fall", 0.55f, For(0.8f).Air(0, 0.4f, 600, 200, 0.5f, 0.6f).Drum(0.34f, 66, 1, 0.42f)),
        ("burn", 0.4f, For(1).Air(0, 0.95f, 500, 900, 0.8f, 0.3f, 1.4f).Air(0.1f, 0.5f, 1300, 700, 0.4f, 0.4f, 1.4f)),
    ];
}
