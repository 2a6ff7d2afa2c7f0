/*
 * Has a FrameSoak handle the asked number of frames from the given seed, then prints its counts.
 */
using System;
using System.Diagnostics;

namespace Runner;

public sealed class SoakFramesCommand : Command
{
    public override string Form => "soak frames [N]";
    public override string Help => "N broken frames for client and server, 1000000 without it; none may harm them";
    public override (string, string)[] Options => [("--seed N", "for other frames")];

    public override int Run(Arguments given)
    {
        var watch = Stopwatch.StartNew();
        FrameSoak soak = new(given.Whole("--seed", 1));
        soak.Run(given.Whole(0, 1_000_000));
        Console.WriteLine($"{soak.Handled} frames handled, {soak.Refused} connections ended, in {watch.Elapsed.TotalSeconds:0} s");
        // One fault at most is kept, not a list; refused connections are only counted and leave
        // the exit code at 0.
        if (soak.Fault != null) Console.Error.WriteLine(soak.Fault);
        return soak.Fault == null ? 0 : 1;
    }
}
