/*
 * Lets a random player loose on the game without a window of its own, then counts what went wrong.
 * BlindRun drives the steps that RandomPlayer yields, and Tell wraps them to report progress.
 * Faults of the run and of the player are put together, and one is enough for exit code 1.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using Gallery.Playing;
using Logger;
using Platform.Devices;
using Runner;

sealed class SoakPlayCommand : Command
{
    /// <summary>Minutes of the game between two words on how far it is.</summary>
    const int Spell = 5;

    public override string Form => "soak play [MINUTES]";
    public override string Help => "clicks, drags and types at random, an hour of game time without it; now and then link, client or server end";
    public override (string, string)[] Options => [("--seed N", "for another player"), ("--language EN", "or CN")];

    public override int Run(Arguments given)
    {
        var watch = Stopwatch.StartNew();
        RandomPlayer player = null!;
        Log.enable = false;
        var minutes = given.Whole(0, 60);
        var language = given.Choice("--language", LocalizationType.CN);
        // The player needs the game, so it is made when BlindRun calls back, and can be asked for
        // its faults only afterwards. The same seed is used whenever none is given.
        var faults = BlindRun.Play(App.ContentFolder, game => Tell(game, minutes, (player = new(game, given.Whole("--seed", 1))).Run(minutes)), language);
        faults.AddRange(player.Faults);
        Console.WriteLine($"{player.Rounds} times home to the town, {player.Ends} ends of link, client or server, in {watch.Elapsed.TotalSeconds:0} s");
        // Grouped by their first line, so that faults which differ only in the lines below it
        // count as one kind.
        foreach (var group in faults.GroupBy(fault => fault.Split('\n')[0])) Console.Error.WriteLine($"{group.Count()} times: {group.First()}");
        return faults.Count == 0 ? 0 : 1;
    }

    /// <summary>
    /// Passes each wait on unchanged and looks at the clock before it. Now is in seconds: the first
    /// word comes at 300, the next at 600.
    /// </summary>
    static IEnumerable<Wait> Tell(OwnGame game, int minutes, IEnumerable<Wait> way)
    {
        var next = Spell;
        foreach (var wait in way)
        {
            if (game.Now >= next * 60)
            {
                Console.WriteLine($"{next} of {minutes} minutes played");
                next += Spell;
            }
            yield return wait;
        }
    }
}
