/*
 * Reads the command line into a record with a default for what wasn't given. Parse goes through
 * the words once: an option sets its property and takes its value from the next word, while the
 * first two plain words become Mode and Name. What it doesn't understand ends in a FormatException
 * whose text can be shown as it is. It doesn't check whether an option suits the mode. Help is a
 * text of its own, so a new case in Parse needs a line there too.
 */
using System;
using System.Globalization;

namespace Runner;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    public const string Help = """
        ./play                      a battle to watch
        ./play gallery [scene]      scenes that show one thing each; without a name their list
        ./play battle ID            a dungeon without a window; it prints result, hash and speed
            --seed N                the same seed gives the same battle; 1 without it
            --record FILE           keeps every record that the battle sends
            --compare FILE          names the first record that differs from a kept battle
        ./play soak [N]             N battles with random heroes and tables; all must end well

        --size 1280x720             size of the window
        --full-screen
        --seconds N                 ends after N seconds
        --screenshot FILE           writes the last picture as PNG; an empty one is an error
        --help
        """;

    /// <summary>
    /// Empty also tells Parse that no plain word has come yet.
    /// </summary>
    public string Mode { get; private set; } = "";
    public string? Name { get; private set; }
    public int Width { get; private set; } = 1280;
    public int Height { get; private set; } = 720;
    public bool FullScreen { get; private set; }
    public float? Seconds { get; private set; }
    public string? Screenshot { get; private set; }
    public int Seed { get; private set; } = 1;
    public string? Record { get; private set; }
    public string? Compare { get; private set; }

    /// <summary>Throws a FormatException that says what is wrong.</summary>
    public static Options Parse(string[] arguments)
    {
        var options = new Options();
        for (var i = 0; i < arguments.Length; i++)
        {
            // Moves the loop's own i, so the value isn't read again as a word. When it is missing,
            // i already stands one past the option, hence i - 1 in the message.
            string Next() => ++i < arguments.Length ? arguments[i] : throw new FormatException($"{arguments[i - 1]} needs a value");
            switch (arguments[i])
            {
                // Reading goes on after it, so a wrong word further on still throws. It replaces a
                // mode typed before it: "gallery --help" gives "help".
                case "--help" or "-h": options.Mode = "help"; break;
                case "--full-screen": options.FullScreen = true; break;
                case "--screenshot": options.Screenshot = Next(); break;
                case "--seed": options.Seed = (int)Number(Next()); break;
                case "--record": options.Record = Next(); break;
                case "--compare": options.Compare = Next(); break;
                case "--seconds": options.Seconds = Number(Next()); break;
                case "--size":
                    // "1280x720" gives two parts; a lone "1280" or a capital X gives one and is
                    // refused.
                    var size = Next().Split('x');
                    if (size.Length != 2) throw new FormatException("--size takes WIDTHxHEIGHT");
                    (options.Width, options.Height) = ((int)Number(size[0]), (int)Number(size[1]));
                    break;
                // Has to stand before the cases for plain words, or a mistyped option would be
                // taken for the mode. Those cases go by order: first word the mode, second the
                // name, a third is an error.
                case var unknown when unknown.StartsWith('-'): throw new FormatException($"unknown option {unknown}");
                case var word when options.Mode == "": options.Mode = word; break;
                case var word when options.Name == null: options.Name = word; break;
                case var word: throw new FormatException($"unexpected {word}");
            }
        }
        return options;
    }

    /// <summary>
    /// The invariant culture makes "1.5" mean the same on every machine. Zero, negative numbers and
    /// NaN fail the comparison and are refused like words.
    /// </summary>
    static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && value > 0
            ? value : throw new FormatException($"{text} is no positive number");
}
