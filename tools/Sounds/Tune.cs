namespace Sounds;

/// <summary>Notes as numbers of the scale: 1 2 3 5 6, with ' an octave higher and , one lower; "-" holds a note, "." is a rest.</summary>
static class Tune
{
    /// <param name="first">Hertz of 1.</param>
    /// <param name="step">Seconds for each sign.</param>
    /// <param name="play">Beginning, hertz, and length as written.</param>
    public static Track Play(this Track track, string notes, float first, float step, Action<float, float, float> play)
    {
        var signs = notes.Split([' ', '|', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < signs.Length; i++)
        {
            if (!char.IsDigit(signs[i][0])) continue;
            var held = 1;
            while (i + held < signs.Length && signs[i + held] == "-") held++;
            var half = signs[i][0] switch { '1' => 0, '2' => 2, '3' => 4, '5' => 7, '6' => 9, _ => throw new FormatException($"{signs[i]} is not on the scale") };
            half += 12 * (signs[i].Count(c => c == '\'') - signs[i].Count(c => c == ','));
            play(i * step, first * Pow(2, half / 12f), held * step);
        }
        return track;
    }
}
