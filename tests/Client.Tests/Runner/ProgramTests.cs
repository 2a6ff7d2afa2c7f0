/*
 * Starts Game.dll through dotnet as a process of its own and judges it by its output, its exit
 * code and the files it leaves behind. Start splits a typed line into arguments and makes the
 * temporary folder both the working folder and the place for temporary files. One test types
 * faulty commands, the other ends a running one and looks for leftovers. xUnit makes a new
 * instance for each case, so each starts with its own folder.
 */
using System;
using System.Diagnostics;
using System.IO;
using Helpers;
using Platform.Tests;

namespace Client.Tests.Runner;

/// <summary>The program in a process of its own, as it is started from a shell.</summary>
public sealed class ProgramTests : IDisposable
{
    readonly TempFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("battle 1 --record kept", "there is no dungeon 1")]
    [InlineData("battle 9001 --record kept --compare missing", "Could not find file")]
    [InlineData("battle 9001 --record .", "--record needs a file, and . is a folder")]
    [InlineData("battle 9001 --record kept --compare kept", "differs at record 0")]
    [InlineData("battle 9001 --record kept --hands", "--record does not go with --hands")]
    [InlineData("check .", "XML/Client/XmlMapping.xml is missing")]
    [InlineData("server --data kept/below", "Nothing can be written in kept/below")]
    [InlineData("film 9001 kept/below", "Nothing can be written in kept/below")]
    [InlineData("zone 1001 --data . --screenshot kept/below.png", "Nothing can be written in ")]
    [InlineData("--data . --server nowhere --was elsewhere", "You have never played at elsewhere")]
    [InlineData("replay kept", "kept is no battle that the game kept")]
    public void A_slip_is_answered_with_a_sentence_and_costs_no_file(string typed, string answer)
    {
        // The cases play on this file: kept/below cannot be made because kept is no folder, and a
        // command that fails after --record kept must leave the text as it was.
        var kept = folder.Write("kept", "an earlier one");
        using var program = Start(typed);
        var said = program.StandardOutput.ReadToEnd() + program.StandardError.ReadToEnd();
        program.WaitForExit();
        Assert.Contains(answer, said);
        // Lines of a .NET stack trace begin like this, so an unhandled exception fails the test
        // even if its message holds the answer.
        Assert.DoesNotContain("   at ", said);
        Assert.NotEqual(0, program.ExitCode);
        Assert.Equal("an earlier one", File.ReadAllText(kept));
    }

    [Fact]
    public void What_a_program_keeps_for_itself_goes_with_it_also_when_it_is_told_to_end()
    {
        if (OperatingSystem.IsWindows()) return;
        using var program = Start("soak client 1000");
        // The signal may go out only once the soak folder is there; sooner, the last check would
        // pass without showing anything.
        Patience.Until(() => Kept().Length > 0, static () => { });
        using (var kill = Process.Start("kill", [program.Id.ToString()])) kill.WaitForExit();
        Patience.Until(() => program.HasExited, static () => { });
        Assert.Empty(Kept());

        string[] Kept() => Directory.GetDirectories(folder.Path, "soak-*");
    }

    /// <summary>
    /// On Unix .NET takes its temporary folder from TMPDIR, which brings the soak folders to where
    /// Kept looks.
    /// </summary>
    Process Start(string typed) => Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Game.dll"), .. typed.Split(' ')])
    {
        WorkingDirectory = folder.Path, Environment = { ["TMPDIR"] = folder.Path }, RedirectStandardOutput = true, RedirectStandardError = true,
    })!;
}
