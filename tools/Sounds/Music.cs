/*
 * Writes music as strings of signs, which Tune.Play turns into start, pitch and length for an
 * instrument. The voices of a piece are added one after another to the same track, and Room comes
 * last so that it echoes them all. In the two loops, whatever sounds past the end is added to the
 * beginning, which hides the seam. For this the track must last exactly as many steps as its
 * voices have signs.
 */
namespace Sounds;

/// <summary>Two quiet pieces that begin again where they end, and a greeting.</summary>
static class Music
{
    /// <summary>A string and a flute above the mist.</summary>
    public static Track Mist()
    {
        const float Step = 0.5f, One = 146.8f;
        // 64 signs, as in the two voices below; bars are only for the eye and are skipped in
        // reading.
        const string String =
            "5 - 6 - 1' - - - 6 - 5 - 3 - - - | 2 - 3 - 5 - - 3 2 - - - 1 - - - |" +
            "5 - 6 - 1' - 2' - 3' - - 2' 1' - - - | 6 - 5 - 3 - 5 - 2 - - 1 1 - - - ";
        const string Low =
            "1, - - - 5, - - - 6,, - - - 3, - - - | 2, - - - 5,, - - - 5, - - - 1, - - - |" +
            "1, - - - 5, - - - 6,, - - - 3, - - - | 2, - - - 5,, - - - 5,, - - - 1, - - -";
        const string Flute =
            ". . . . . . . . . . . . . . . . | . . . . . . . . . . . . . . 5 - | 3' - - - - - 2' - 1' - - - 6 - - - | 5 - - - - - 3 - 2 - - - 1 - - -";
        Track track = new(64 * Step, Track.Low, loops: true);
        // Shifts each note by up to 12 ms and varies its loudness from 0.45 to 0.65, the same on
        // every run. At 0 the shift is 0, so the first note never starts before the track.
        track.Play(String, One * 2, Step, (at, hertz, held) => track.Pluck(at + 0.012f * Sin(at * 9), hertz, 0.55f + 0.1f * Sin(at * 3), 2.2f + held * 0.6f, 0.72f));
        // The last note starts at 30 s and rings for 4 s, so its final 2 s are heard at the start
        // of the loop of 32 s.
        track.Play(Low, One, Step, (at, hertz, held) => track.Pluck(at, hertz, 0.6f, 4, 0.85f));
        // Flute adds 0.25 s of its own: a note held for 1 s sounds for 1.19 s and runs into the
        // next.
        track.Play(Flute, One * 2, Step, (at, hertz, held) => track.Flute(at, hertz, 0.085f, held * 0.94f));
        return track.Room(0.75f);
    }

    /// <summary>Drums far away under a restless string.</summary>
    public static Track Terrace()
    {
        const float Step = 0.28f, One = 130.8f;
        const string Restless =
            "6, . 6, 1 2 . 3 . | 6, . 6, 1 3 . 2 . | 6, . 6, 1 2 . 3 5 | 3 . 2 1 6, . . . |" +
            "6, . 6, 1 2 . 3 . | 6, . 6, 1 3 . 2 . | 5, . 5, 6, 1 . 2 3 | 2 . 1 5, 6, . . . |" +
            "1 . 1 2 3 . 5 . | 1 . 1 2 5 . 3 . | 6, . 6, 1 2 . 3 5 | 3 . 2 1 6, . . . ";
        const string Above =
            ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . |" +
            "6 - - - - - 5 - | 3 - - - - - - - | 2 - - - 3 - 5 - | 3 - - - - - - - |" +
            "5 - - - - - 6 - | 1' - - - 6 - 5 - | 6 - - - 5 - 3 - | 2 - 3 - 6, - - - ";
        // 12 bars of 8 signs make 96 steps, 26.88 s. The loop over the bars below counts on the
        // same 12.
        Track track = new(96 * Step, Track.Low, loops: true);
        track.Play(Restless, One * 2, Step, (at, hertz, held) => track.Pluck(at, hertz, 0.5f, 1.1f, 0.66f));
        track.Play(Above, One * 2, Step, (at, hertz, held) => track.Flute(at, hertz, 0.10f, held * 0.92f));
        for (var bar = 0; bar < 12; bar++)
        {
            var at = bar * 8 * Step;
            track.Drum(at, 62, 0.55f, 0.9f).Drum(at + 3 * Step, 74, 0.28f, 0.6f).Drum(at + 4 * Step, 62, 0.4f, 0.8f);
            if (bar % 4 == 3) track.Drum(at + 6 * Step, 84, 0.25f, 0.4f).Drum(at + 7 * Step, 84, 0.3f, 0.4f);
            // The 6 of the scale, two octaves below One's own: 65.4 Hz times 1.68 gives 110 Hz.
            if (bar % 2 == 0) track.Pluck(at, One / 2 * Pow(2, 9 / 12f), 0.6f, 3, 0.85f);
        }
        return track.Room(0.6f);
    }

    /// <summary>When the program opens.</summary>
    public static Track Greeting()
    {
        const float One = 293.7f;
        var track = new Track(4.5f, Track.Low).Drum(0, 65, 0.6f, 1).Bowl(0.05f, One, 0.5f, 3);
        // The last note starts at 5 steps, 2 s, and lasts 2.4 s. Taking the start from 4.4 lets
        // all strings end together, just before the track does.
        return track.Play(". 1 5 6 - 1'", One, 0.4f, (at, hertz, held) => track.Pluck(at, hertz, 0.7f, 4.4f - at)).Room(0.6f);
    }
}
