/*
 * Plays a battle to its end in fixed steps, prints the outcome and returns 0 without faults,
 * otherwise 1. Run sets up tables, log sinks and the record log, then hands over to Fight for the
 * bare simulation or FightInClient for the whole client. Fight plays the same seed twice to
 * compare hashes, then measures speed through Repeat. Faults from all of this gather in one list,
 * which Run prints last.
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
public sealed class BattleCommand : Command
{
    /// <summary>
    /// A fixed step, not measured time, keeps the course of a battle independent of the machine's
    /// speed.
    /// </summary>
    const float Step = 1f / 30;
    /// <summary>Seconds until the code runs as fast as it ever will, and seconds that are measured then.</summary>
    const double Warming = 1, Measuring = .25;

    public override string Form => "battle ID";
    public override string Help => "a dungeon without a window, such as 9001; it prints result, hash and speed";
    public override (string, string)[] Options =>
    [
        ("--seed N", "the same seed gives the same battle; 1 without it"),
        ("--record FILE", "keeps every record that the battle sends"),
        ("--compare FILE", "names the first record that differs from a kept battle"),
        ("--client", "through the whole client, with actors and screens"),
    ];

    public override int Run(Arguments given)
    {
        // Text that is no positive whole number throws a FormatException here, before tables are
        // loaded or files opened.
        int dungeonId = given.Whole(0, 0), seed = given.Whole("--seed", 1);
        string? record = given["--record"], compare = given["--compare"];
        Tables.Load(App.ContentFolder);

        // The first time with all that the simulation has to say, then again to measure it.
        var faults = new List<string>();
        PlatformLog.Sink = _ => { };
        // Each warning or error becomes a fault, so a single one is enough for exit code 1.
        PlatformLog.WarnSink = PlatformLog.ErrorSink = faults.Add;
        Log.enable = true;
        // Creating the record file empties an existing one, even if the battle then fails.
        using var log = new RecordLog(
            record == null ? null : File.Create(record),
            compare == null ? null : File.OpenRead(compare));
        try
        {
            if (given.Has("--client")) FightInClient(dungeonId, seed, log);
            else Fight(dungeonId, seed, log, faults);
        }
        catch (InvalidDataException refused)
        {
            // Refused data counts as a fault, so what was found until then still gets printed.
            // Other exceptions pass through.
            faults.Add(refused.Message);
        }
        // The good news needs an empty list: a battle that was broken off may have matched only as
        // far as it got.
        if (log.Difference != null) faults.Add("differs at " + log.Difference);
        else if (compare != null && faults.Count == 0) Console.WriteLine("the same records as before");
        faults.ForEach(Console.Error.WriteLine);
        return faults.Count == 0 ? 0 : 1;
    }

    static void FightInClient(int dungeonId, int seed, RecordLog log)
    {
        // What actors complain of has nothing to do with the records.
        EngineLog.Sink = static (_, _) => { };
        using ClientBattle battle = new(dungeonId, seed, log.Add);
        var watch = Stopwatch.StartNew();
        var frames = 0;
        // Steps are counted because battle time is their number times the length of a frame.
        for (; battle.Result == null; frames++) battle.Step();
        Console.WriteLine($"""
            result      {battle.Result}
            records     {log.Count}, hash {log.Hash()}
            speed       {frames * ClientBattle.Frame / watch.Elapsed.TotalSeconds:0} times real time, with the loading
            """);
    }

    static void Fight(int dungeonId, int seed, RecordLog log, List<string> faults)
    {
        Play(dungeonId, seed, log, battle =>
        {
            var heroes = battle.Dungeon!.HeroList.Values.ToList();
            Console.WriteLine($"""
                result      {battle.Result} after {battle.Time:0.0} s
                survivors   {heroes.Count(h => !h.IsDead)} of {heroes.Count} heroes
                records     {log.Count}, hash {log.Hash()}
                """);
        });
        // Stays off for all later battles, so that logging doesn't slow the measured ones.
        Log.enable = false;
        using var again = new RecordLog();
        Play(dungeonId, seed, again);
        // Equal hashes show that nothing left over from the first battle changed the second.
        if (again.Hash() != log.Hash()) faults.Add("the same seed gave another battle the second time");

        // The result is dropped: this run only gives the runtime time to compile and optimise the
        // code.
        Repeat(dungeonId, seed, Warming);
        Console.WriteLine($"speed       {Repeat(dungeonId, seed, Measuring):0} times real time");
    }

    /// <returns>Seconds of battle in each second of fighting; setting it up doesn't count.</returns>
    static double Repeat(int dungeonId, int seed, double seconds)
    {
        // The watch limits the whole loop, setup included, while fighting adds up only what Play
        // measured. A battle under way is finished, so the loop may run over.
        var (watch, fighting) = (Stopwatch.StartNew(), TimeSpan.Zero);
        var played = 0d;
        while (watch.Elapsed.TotalSeconds < seconds) fighting += Play(dungeonId, seed, null, battle => played += battle.Time);
        // Two battles of 60 s, each fought in 0.1 s, give 120 / 0.2 = 600.
        return played / fighting.TotalSeconds;
    }

    /// <returns>How long the fighting took.</returns>
    static TimeSpan Play(int dungeonId, int seed, RecordLog? log, Action<BareBattle>? report = null)
    {
        using var battle = new BareBattle(dungeonId, seed) { Written = log == null ? null : log.Add };
        battle.Start();
        // Started after Start, so setup isn't counted.
        var watch = Stopwatch.StartNew();
        while (battle.Result == null) battle.Step(Step);
        var took = watch.Elapsed;
        // The time is already taken, so printing doesn't count, and the battle isn't disposed yet,
        // so the report can read it.
        report?.Invoke(battle);
        return took;
    }
}
