/*
 * Plays two parts with one command. Without --as-client it is the parent: UpdateSoak starts and
 * kills clients, and Start makes each by running this program again with --as-client and the
 * shared folder. With that option it is such a client, and returns what UpdateSoak.Play returns.
 */
using System;
using System.Diagnostics;
using System.Reflection;
using HotFix;
using Platform.Files;

namespace Runner;

public sealed class SoakUpdateCommand : Command
{
    const string Client = "--as-client";

    public override string Form => "soak update [N]";
    public override string Help => "starts N clients, 200 without it, and kills them while they fetch bundles; the last one must find all";
    public override (string, string)[] Options => [("--seed N", "for other moments"), (Client + " FOLDER", "one of these clients")];

    public override int Run(Arguments given)
    {
        // Comes first, because a client that went on from here would start clients of its own.
        if (given[Client] is { } shared) return UpdateSoak.Play(shared);
        PackFolder pack = new(PackFolder.Usual);
        if (!pack.Exists) throw new FormatException($"There are no bundles in {PackFolder.Usual}. ./play soak update makes them.");
        using TemporaryFolder folder = new("soak");
        var watch = Stopwatch.StartNew();
        UpdateSoak soak = new(pack, folder.Path, static folder => Start(Assembly.GetEntryAssembly()!.Location, folder), given.Whole("--seed", 1)) { Tell = Console.WriteLine };
        var starts = given.Whole(0, 200);
        soak.Run(starts);
        // The last client is left alone but counted: of 200, at most 199 can be killed.
        Console.WriteLine($"{starts} clients started, {soak.Killed} killed in the middle, in {watch.Elapsed.TotalSeconds:0} s");
        soak.Faults.ForEach(Console.Error.WriteLine);
        return soak.Faults.Count == 0 ? 0 : 1;
    }

    /// <param name="program">The game's assembly.</param>
    public static Process Start(string program, string folder) => Process.Start("dotnet", [program, "soak", "update", Client, folder]);
}
