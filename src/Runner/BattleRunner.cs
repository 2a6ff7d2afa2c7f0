/*
 * Plays a dungeon twice with the same seed and returns 0 without faults, 1 with some and 2 when
 * the id is no number. The first battle runs with logging on, prints its outcome and writes or
 * compares records; the second runs without logging, gives the speed and must reach the same hash.
 * Play drives both and leaves the printing to a callback.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using Battle;
using Logger;
using Platform.Devices;
using ServerShared;

namespace Runner;

/// <summary>Plays one dungeon as fast as it goes and says how it went.</summary>
public static class BattleRunner
{
    const float Step = 1f / 30;

    public static int Run(Options options)
    {
        // Checked before anything is loaded, with a code of its own to tell bad input from a
        // faulty battle.
        if (!int.TryParse(options.Name, out var dungeonId))
        {
            Console.Error.WriteLine("battle needs the id of a dungeon, such as 9001");
            return 2;
        }
        Tables.Load(App.ContentFolder);

        // The first time with all that the simulation has to say, the second time to measure it.
        var faults = new List<string>();
        PlatformLog.Sink = _ => { };
        // Warnings and errors of both battles land in the list that decides the exit code.
        PlatformLog.WarnSink = PlatformLog.ErrorSink = faults.Add;
        Log.enable = true;
        using var log = new RecordLog(
            options.Record == null ? null : File.Create(options.Record),
            options.Compare == null ? null : File.OpenRead(options.Compare));
        Play(dungeonId, options.Seed, log, battle =>
        {
            var heroes = battle.Dungeon!.HeroList.Values.ToList();
            Console.WriteLine($"""
                result      {battle.Result} after {battle.Time:0.0} s
                survivors   {heroes.Count(h => !h.IsDead)} of {heroes.Count} heroes
                records     {log.Count}, hash {log.Hash()}
                """);
        });
        Log.enable = false;
        // Without files it serves only for the hash that is compared below.
        using var again = new RecordLog();
        // Starts before the battle is built, so the speed includes its setup: 60 s of battle in
        // 0.5 s print 120.
        var watch = Stopwatch.StartNew();
        Play(dungeonId, options.Seed, again, battle => Console.WriteLine($"speed       {battle.Time / watch.Elapsed.TotalSeconds:0} times real time"));

        if (again.Hash() != log.Hash()) faults.Add("the same seed gave another battle the second time");
        if (log.Difference != null) faults.Add("differs at " + log.Difference);
        else if (options.Compare != null) Console.WriteLine("the same records as before");
        faults.ForEach(Console.Error.WriteLine);
        return faults.Count == 0 ? 0 : 1;
    }

    static void Play(int dungeonId, int seed, RecordLog log, Action<SoloBattle> report)
    {
        using var battle = new SoloBattle(dungeonId, seed) { Written = log.Add };
        battle.Start();
        while (battle.Result == null) battle.Step(Step);
        // Called before the battle is disposed, since the callbacks read its result, time and
        // heroes.
        report(battle);
    }
}
