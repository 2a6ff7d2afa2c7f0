/*
 * Runs a number of battles through one BattleSoak and sums up its results and faults. Only the
 * faults decide the exit code, so a lost battle is no failure.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using CommonUtility;
using Platform.Devices;

namespace Runner;

public sealed class SoakBattlesCommand : Command
{
    public override string Form => "soak battles [N]";
    public override string Help => "N battles with random heroes and tables, 1000 without it; all must end well";
    public override (string, string)[] Options => [("--seed N", "of the first one")];

    public override int Run(Arguments given)
    {
        var count = given.Whole(0, 1000);
        var watch = Stopwatch.StartNew();
        BattleSoak soak = new(App.ContentFolder);
        using (soak.Watch()) soak.Run(given.Whole("--seed", 1), count);
        var won = soak.Results.GetValueOrDefault(DungeonResult.Success);
        // Whatever isn't a Success counts as lost: 1000 results with 940 of Success print 940 won
        // and 60 lost.
        Console.WriteLine($"{count} battles in {watch.Elapsed.TotalSeconds:0} s: {won} won, {soak.Results.Values.Sum() - won} lost");
        foreach (var fault in soak.Faults) Console.Error.WriteLine(fault);
        return soak.Faults.Any() ? 1 : 0;
    }
}
