using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using Platform.Devices;

namespace Runner;

public sealed class SoakClientCommand : Command
{
    public override string Form => "soak client [N]";
    public override string Help => "N battles through the whole client with a random hand, 1000 without it; nothing may go wrong or pile up";
    public override (string, string)[] Options => [("--seed N", "for another hand")];

    public override int Run(Arguments given)
    {
        var watch = Stopwatch.StartNew();
        App.DataFolder = Directory.CreateTempSubdirectory("soak-").FullName;
        ClientSoak soak = new(given.Whole("--seed", 1));
        soak.Run(given.Whole(0, 1000));
        Directory.Delete(App.DataFolder, true);
        Console.WriteLine($"{soak.Battles} battles and {soak.Replays} kept ones in {watch.Elapsed.TotalSeconds:0} s");
        foreach (var fault in soak.Faults) Console.Error.WriteLine(fault);
        return soak.Faults.Any() ? 1 : 0;
    }
}
