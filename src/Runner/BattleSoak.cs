using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading;
using Battle;
using CommonUtility;
using Logger;

namespace Runner;

/// <summary>Fights one battle after the other, each with other heroes and other tables. All must end in time, without an error and without leaving anything behind.</summary>
public sealed class BattleSoak
{
    /// <summary>Seconds of the battle beyond its own limit.</summary>
    const float Grace = 10;
    /// <summary>Milliseconds that one battle may take; few need more than 100.</summary>
    const int Patience = 30_000;
    /// <summary>Bytes that may stay for good.</summary>
    const long Growth = 16 << 20;
    static readonly int[] dungeons = [9001, 9002];

    readonly RandomTables tables;
    // What went wrong, how often, and in which battle first.
    readonly Dictionary<string, (int Count, int Seed)> faults = [];
    int seed;

    public BattleSoak(string contentFolder)
    {
        Tables.Load(contentFolder);
        tables = new();
    }

    public Dictionary<DungeonResult, int> Results { get; } = [];

    public IEnumerable<string> Faults => faults.OrderByDescending(f => f.Value.Count).Select(f => $"{f.Value.Count} times, first with seed {f.Value.Seed}: {f.Key}");

    public void Run(int firstSeed, int count)
    {
        var (sink, warnSink, errorSink) = (PlatformLog.Sink, PlatformLog.WarnSink, PlatformLog.ErrorSink);
        (PlatformLog.Sink, PlatformLog.WarnSink) = (_ => { }, _ => { });
        // Complaints about the tables are deserved. Errors of ours are alerts, but for that of a trigger which is done, and whatever was caught: it has a stack.
        PlatformLog.ErrorSink = text =>
        {
            if (text.Contains("LocalServerAlert", StringComparison.Ordinal) && !text.EndsWith(" done!", StringComparison.Ordinal)
                || text.Contains("\n   at ", StringComparison.Ordinal)) Note(text);
        };
        Log.enable = true;
        var before = 0L;
        for (var i = 0; i < count; i++)
        {
            // By then all that is kept on purpose is there.
            if (i == count / 5) before = GC.GetTotalMemory(true);
            Fight(firstSeed + i);
        }
        var grown = GC.GetTotalMemory(true) - before;
        if (grown > Growth) Note($"{grown >> 20} MB more in use than after the first fifth");
        Log.enable = false;
        (PlatformLog.Sink, PlatformLog.WarnSink, PlatformLog.ErrorSink) = (sink, warnSink, errorSink);
    }

    /// <summary>Ends the program when a step never does: that can only be named from outside.</summary>
    public Timer Watch()
    {
        var last = -1;
        return new Timer(_ =>
        {
            if (seed == last)
            {
                Console.Error.WriteLine($"the battle with seed {seed} does not come to an end");
                Environment.Exit(1);
            }
            last = seed;
        }, null, Patience, Patience);
    }

    void Fight(int with)
    {
        seed = with;
        var random = new Random(seed);
        tables.Write(seed);
        using var battle = new BareBattle(dungeons[random.Next(dungeons.Length)], seed) { HasPlot = false };
        try
        {
            battle.Start();
            var limit = battle.Dungeon!.DungeonModel.StopTime + Grace;
            while (battle.Result == null && battle.Time < limit) battle.Step(0.01f + 0.09f * random.NextSingle());
            if (battle.Result is { } result) Results[result] = Results.GetValueOrDefault(result) + 1;
            else Note($"still no result after {battle.Time:0} s");
        }
        catch (Exception error)
        {
            Note(error.ToString());
        }
    }

    // The first lines tell one fault from another; numbers in them would make each one new.
    void Note(string text)
    {
        var lines = text.Split('\n');
        var key = string.Join('\n', lines.Take(1).Concat(lines.Where(line => line.Contains("ZoneServerLib") || line.Contains("ServerShared")).Take(4)));
        var (count, first) = faults.GetValueOrDefault(key, (0, seed));
        faults[key] = (count + 1, first);
    }
}
