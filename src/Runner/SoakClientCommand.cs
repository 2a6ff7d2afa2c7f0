/*
 * Plays battles through a ClientSoak whose data lies in a temporary folder, then prints the totals
 * and returns 1 if it gathered any fault, 0 otherwise.
 */
using System;
using System.Diagnostics;
using System.Linq;
using Platform.Devices;
using Platform.Files;

namespace Runner;

public sealed class SoakClientCommand : Command
{
    public override string Form => "soak client [N]";
    public override string Help => "N battles through the whole client with a random hand, 1000 without it; nothing may go wrong or pile up";
    public override (string, string)[] Options => [("--seed N", "for another hand")];

    public override int Run(Arguments given)
    {
        var watch = Stopwatch.StartNew();
        using TemporaryFolder folder = new("soak");
        // Stands before the ClientSoak is made, so that whatever it takes from App.DataFolder,
        // even in its constructor, is in the temporary folder.
        App.DataFolder = folder.Path;
        ClientSoak soak = new(given.Whole("--seed", 1)) { Tell = Console.WriteLine };
        soak.Run(given.Whole(0, 1000));
        Console.WriteLine($"{soak.Battles} battles and {soak.Replays} kept ones in {watch.Elapsed.TotalSeconds:0} s");
        foreach (var fault in soak.Faults) Console.Error.WriteLine(fault);
        return soak.Faults.Any() ? 1 : 0;
    }
}
