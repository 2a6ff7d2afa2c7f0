/*
 * Turns typed words into a command and its arguments, runs it and gives the exit code. A command's
 * Form is the source for its name, its places and the help, and the forms of its options say which
 * take a value. The constructor sorts the commands and gathers the options of all of them; Read
 * needs both to split the words, choose the command and check what goes with it. Run prints the
 * help or calls Read and then the command, and turns format and file errors into exit codes.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Text;

namespace Runner;

/// <summary>Finds the command that was typed, and runs it.</summary>
public sealed class CommandLine
{
    const int Column = 28;

    readonly Command[] commands;
    /// <summary>
    /// From an option's name to whether a value follows it: "--seed N" gives "--seed" and true, a
    /// switch gives false.
    /// </summary>
    readonly Dictionary<string, bool> takesValue = [];

    public CommandLine(params Command[] commands)
    {
        // False sorts before true, so the commands for players come first. Help relies on that for
        // its one empty line between the two groups.
        this.commands = [.. commands.OrderBy(c => !c.IsForPlayers).ThenBy(c => Name(c), StringComparer.Ordinal)];
        foreach (var (form, _) in commands.SelectMany(All))
            // Options are read before the command is known.
            if (!takesValue.TryAdd(Name(form), form.Contains(' ')) && takesValue[Name(form)] != form.Contains(' '))
                throw new ArgumentException($"{Name(form)} takes a value in one command and none in another");
    }

    /// <summary>Every command of these assemblies.</summary>
    public CommandLine(params Assembly[] homes) : this([.. homes.SelectMany(home => home.GetTypes())
        .Where(type => type.IsSubclassOf(typeof(Command)) && !type.IsAbstract).Select(type => (Command)Activator.CreateInstance(type)!)]) { }

    /// <returns>What the program returns: 0 when all is well, 1 also when a file couldn't be read or written, 2 when it wasn't understood.</returns>
    public int Run(string[] typed)
    {
        try
        {
            // Looked for before anything is read, so help is shown even when the other words make
            // no sense.
            if (typed.Contains("--help") || typed.Contains("-h"))
            {
                Console.WriteLine(Help());
                return 0;
            }
            // A FormatException thrown by the command itself ends in 2 as well, like one from
            // Read.
            var (command, given) = Read(typed);
            return command.Run(given);
        }
        catch (FormatException e)
        {
            Console.Error.WriteLine(e.Message);
            return 2;
        }
        // Such as a full disk.
        catch (IOException e)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
    }

    /// <exception cref="FormatException">It can't be understood; the text says why.</exception>
    public (Command, Arguments) Read(string[] typed)
    {
        var empty = Array.IndexOf(typed, "");
        // Mostly a variable of a script that was never set.
        if (empty >= 0) throw new FormatException($"{(empty == 0 ? "./play" : typed[empty - 1])} is followed by an empty word");
        List<string> words = [];
        Dictionary<string, string> options = [];
        // A value is taken as it stands, even with a leading dash, and ++i keeps it from being
        // read as a word. An option typed twice keeps its last value.
        for (var i = 0; i < typed.Length; i++)
        {
            if (!typed[i].StartsWith('-')) words.Add(typed[i]);
            else if (!takesValue.TryGetValue(typed[i], out var takes)) throw new FormatException($"unknown option {typed[i]}");
            else if (takes && i + 1 == typed.Length) throw new FormatException($"{typed[i]} needs a value");
            else options[typed[i]] = takes ? typed[++i] : "";
        }
        // "soak battles" before a plain "soak"; the game itself has no name.
        var command = commands.Where(c => Names(c).SequenceEqual(words.Take(Names(c).Length))).MaxBy(c => Names(c).Length)!;
        // How many of the words are the name: 2 for "soak battles 50", 0 for the game. As the
        // empty name fits whatever was typed, words left over with it mean that no named command
        // fitted.
        var own = Names(command).Length;
        if (own == 0 && words.Count > 0) throw new FormatException($"There is no {words[0]}. --help lists what there is.");
        foreach (var option in options.Keys)
            if (!All(command).Any(o => Name(o.Form) == option)) throw new FormatException($"{option} does not go with {(own == 0 ? "the game" : Name(command))}");
        // What is left of the form after the name, such as "[N]" for "soak battles [N]". Empty
        // entries are dropped because splitting an empty form would yield one.
        var places = command.Form.Split(' ', StringSplitOptions.RemoveEmptyEntries)[own..];
        if (words.Count > own + places.Length) throw new FormatException($"unexpected {words[own + places.Length]}");
        // A place in brackets may be left out. The message names the first place not filled, which
        // works as long as the needed places stand before those in brackets: "battle" alone for
        // "battle ID" needs ID.
        if (words.Count - own < places.Count(p => !p.StartsWith('['))) throw new FormatException($"{Name(command)} needs {places[words.Count - own]}");
        return (command, new(words[own..], options));
    }

    public string Help()
    {
        StringBuilder text = new();
        for (var i = 0; i < commands.Length; i++)
        {
            if (i > 0 && commands[i - 1].IsForPlayers && !commands[i].IsForPlayers) text.AppendLine();
            Line(text, $"./play {commands[i].Form}", commands[i].Help);
            foreach (var (form, help) in commands[i].Options) Line(text, "    " + form, help);
        }
        // Options equal in form and help are taken once, then grouped by the list of commands that
        // have them, so those shared by the same commands stand under one heading.
        foreach (var family in commands.SelectMany(c => c.FamilyOptions).Distinct().GroupBy(TakenBy))
        {
            text.AppendLine().AppendLine($"{family.Key}:");
            foreach (var (form, help) in family) Line(text, "    " + form, help);
        }
        return text.ToString().TrimEnd();
    }

    /// <summary>
    /// A command without a name appears with its help text, since its name would leave a hole in
    /// the list.
    /// </summary>
    string TakenBy((string, string) option) =>
        string.Join(", ", commands.Where(c => c.FamilyOptions.Contains(option)).Select(c => Names(c).Length == 0 ? c.Help : Name(c)));

    /// <summary>
    /// The help starts at column 28; a form too long for that pushes it to the right, with one
    /// space between.
    /// </summary>
    static void Line(StringBuilder text, string form, string help) => text.AppendLine($"{form.PadRight(Column - 1)} {help}".TrimEnd());

    static IEnumerable<(string Form, string Help)> All(Command command) => [.. command.Options, .. command.FamilyOptions];
    /// <summary>
    /// The name ends at the first word that doesn't begin with a small letter: "battle ID" gives
    /// "battle". An empty form gives no names.
    /// </summary>
    static string[] Names(Command command) => [.. command.Form.Split(' ').TakeWhile(word => word.Length > 0 && char.IsAsciiLetterLower(word[0]))];
    static string Name(Command command) => string.Join(' ', Names(command));
    static string Name(string option) => option.Split(' ')[0];
}
