/*
 * Checks how typed words become a command with its arguments, and how mistakes are refused. Read
 * picks the command by the leading words of its form, then sorts the rest into places and options;
 * a mistake ends in a FormatException whose message is meant for the user. Fake commands supply
 * the forms, so nothing real is run.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Runner;

namespace Client.Tests.Runner;

public sealed class CommandLineTests
{
    /// <summary>
    /// The forms overlap on purpose: "soak fights 5" must go to the longer one and "soak" alone to
    /// the shorter. The empty form answers when nothing is typed. "--seed N" takes a value,
    /// "--open" none.
    /// </summary>
    readonly CommandLine line = new(new Fake(""), new Fake("fight ID", ("--seed N", "")), new Fake("soak"), new Fake("soak fights [N]", ("--open", "")));

    [Theory]
    [InlineData("", "|")]
    [InlineData("fight 7 --seed 3", "fight ID|7|--seed=3")]
    [InlineData("--seed 3 fight 7", "fight ID|7|--seed=3")]
    [InlineData("soak", "soak|")]
    [InlineData("soak fights", "soak fights [N]|")]
    [InlineData("soak fights 5 --open", "soak fights [N]|5|--open=")]
    public void A_command_gets_what_was_typed_behind_it(string typed, string expected)
    {
        // Options may stand before the command too: "--seed 3 fight 7" reads like "fight 7 --seed
        // 3".
        var (command, given) = line.Read(Split(typed));
        var options = new[] { "--seed", "--open" }.Where(given.Has).Select(o => $"|{o}={given[o]}");
        Assert.Equal(expected, $"{command.Form}|{given[0]}{string.Concat(options)}");
    }

    /// <summary>
    /// An option that no command has is unknown, while one that belongs to another command is told
    /// apart from it.
    /// </summary>
    [Theory]
    [InlineData("fly", "There is no fly. --help lists what there is.")]
    [InlineData("fight", "fight needs ID")]
    [InlineData("fight 7 8", "unexpected 8")]
    [InlineData("fight 7 --seed", "--seed needs a value")]
    [InlineData("fight 7 --sed 3", "unknown option --sed")]
    [InlineData("fight 7 --open", "--open does not go with fight")]
    [InlineData("fight ''", "fight is followed by an empty word")]
    [InlineData("fight 7 --seed ''", "--seed is followed by an empty word")]
    public void What_cannot_be_meant_is_refused(string typed, string why) =>
        Assert.Equal(why, Assert.Throws<FormatException>(() => line.Read(Split(typed))).Message);

    /// <summary>
    /// A missing folder is no obstacle, so "new/file" is fine. "new/" and "." name no file, and
    /// "kept/file" needs a folder where a file already lies.
    /// </summary>
    [Theory]
    [InlineData("kept", true)]
    [InlineData("new/file", true)]
    [InlineData("new/", false)]
    [InlineData(".", false)]
    [InlineData("kept/file", false)]
    public void A_target_is_a_file_that_can_be_written_and_what_it_holds_stays(string path, bool isFit)
    {
        using TempFolder folder = new();
        var kept = folder.Write("kept", "an earlier one");
        Arguments given = new([], new Dictionary<string, string> { ["--record"] = Path.Combine(folder.Path, path) });
        // Appending nothing creates or opens the file, which proves that its folder is there, and
        // leaves an earlier content alone.
        if (isFit) File.AppendAllText(given.Target("--record")!, "");
        else Assert.Throws<FormatException>(() => given.Target("--record"));
        Assert.Equal("an earlier one", File.ReadAllText(kept));
    }

    /// <summary>
    /// Run has to turn the IOException into exit code 1 instead of letting it through.
    /// </summary>
    [Fact]
    public void A_full_disk_ends_a_command_without_a_crash() => Assert.Equal(1, new CommandLine(new Writing()).Run(["write"]));

    /// <summary>
    /// Splits at blanks even inside quotes. The quotes only serve to write an empty word: ''
    /// survives the removal of empty entries and is trimmed afterwards.
    /// </summary>
    static string[] Split(string typed) => [.. typed.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static word => word.Trim('\''))];

    sealed class Fake(string form, params (string, string)[] options) : Command
    {
        public override string Form => form;
        public override string Help => "";
        public override (string, string)[] Options => options;
        public override int Run(Arguments given) => 0;
    }
    sealed class Writing : Command
    {
        public override string Form => "write";
        public override string Help => "";
        public override int Run(Arguments given) => throw new IOException("No space left on device");
    }
}
