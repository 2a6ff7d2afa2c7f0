/*
 * Tests the Floors analyzer, which reads a list of folders from the lowest up and reports code
 * that knows a type lying above it. One test runs it over the real projects, the other over a
 * made-up house.
 */
using System;
using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using System.Threading.Tasks;
using Microsoft.CodeAnalysis;
using Platform.Analyzer;

namespace Rules.Tests;

public class FloorTests
{
    /// <summary>
    /// The compiler fills in this file's path, so the sources must still lie where they were built.
    /// </summary>
    static string Source([CallerFilePath] string file = "") => Path.GetFullPath(Path.Combine(Path.GetDirectoryName(file)!, "../../src"));

    [Theory, InlineData("Platform"), InlineData("Client")]
    public async Task The_floors_of_a_project_hold_but_for_exceptions_that_are_still_needed(string project)
    {
        var root = Path.Combine(Source(), project);
        var list = Path.Combine(root, Floors.FileName);
        var lines = await File.ReadAllLinesAsync(list, TestContext.Current.CancellationToken);
        var files = Directory.GetFiles(root, "*.cs", SearchOption.AllDirectories).Where(f => !f.StartsWith(Path.Combine(root, "obj")));
        // The analyzer gets the list without its arrow lines, so it also reports the crossings
        // that are excepted.
        var drawn = await Sources.Ask(new Floors(), project, files.Select(f => (f, File.ReadAllText(f))),
            (list, string.Join('\n', lines.Where(l => !l.Contains(Floors.Arrow)))));
        // The last part of a message is the arrow line that would allow it, so reports and
        // exceptions compare as text, in both directions.
        string[] needed = [.. drawn.Select(d => d.GetMessage().Split(": ")[^1])], named = [.. lines.Where(l => l.Contains(Floors.Arrow))];
        Assert.True(!needed.Except(named).Any(), "error: " + string.Join("\nerror: ", drawn.Where(d => !named.Contains(d.GetMessage().Split(": ")[^1]))));
        Assert.True(!named.Except(needed).Any(), $"error: nothing needs these any more, take them out of src/{project}/{Floors.FileName}: {string.Join(", ", named.Except(needed))}");
    }

    [Fact]
    public async Task Only_an_arrow_upwards_that_is_no_exception_is_refused()
    {
        // Stone uses Tower twice but is reported once, its use of Flag is excepted, and Start.cs,
        // outside the folders, is let through.
        var found = await Sources.Ask(new Floors(), "House",
        [
            ("/house/Low/Stone.cs", "class Stone { Tower? a; Flag? b; Stone? c; void Up() => Tower.Ring(); }"),
            ("/house/High/Tower.cs", "class Tower { Stone? a; Flag? b; public static void Ring() { } }"), ("/house/High/Flag.cs", "class Flag;"),
            ("/house/Cellar/Rat.cs", "class Rat { Stone? a; }"), ("/house/Start.cs", "class Start { Tower? a; }"),
        ], ("/house/Floors.txt", "# ground\nLow\nHigh\nLow -> Flag\n"));
        Assert.Equal(["Cellar has no floor", "Low must not know Tower, which lies above it in High"], found.Select(d => d.GetMessage().Split(": ")[0]).Order());
    }
}
