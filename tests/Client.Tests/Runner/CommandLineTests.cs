using System;
using System.Linq;
using Runner;

namespace Client.Tests.Runner;

public sealed class CommandLineTests
{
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
        var (command, given) = line.Read(Split(typed));
        var options = new[] { "--seed", "--open" }.Where(given.Has).Select(o => $"|{o}={given[o]}");
        Assert.Equal(expected, $"{command.Form}|{given[0]}{string.Concat(options)}");
    }

    [Theory]
    [InlineData("fly", "There is no fly. --help lists what there is.")]
    [InlineData("fight", "fight needs ID")]
    [InlineData("fight 7 8", "unexpected 8")]
    [InlineData("fight 7 --seed", "--seed needs a value")]
    [InlineData("fight 7 --sed 3", "unknown option --sed")]
    [InlineData("fight 7 --open", "--open does not go with fight")]
    public void What_cannot_be_meant_is_refused(string typed, string why) =>
        Assert.Equal(why, Assert.Throws<FormatException>(() => line.Read(Split(typed))).Message);

    static string[] Split(string typed) => typed.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    sealed class Fake(string form, params (string, string)[] options) : Command
    {
        public override string Form => form;
        public override string Help => "";
        public override (string, string)[] Options => options;
        public override int Run(Arguments given) => 0;
    }
}
