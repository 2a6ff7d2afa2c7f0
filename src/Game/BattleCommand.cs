using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using Battle;
using CustomEventSystem;
using DataProperty;
using Logger;
using Platform.Devices;
using Runner;
using ServerShared;
using ZoneServerLib;

/// <summary>Plays one dungeon as fast as it goes and says how it went.</summary>
sealed class BattleCommand : ClientCommand
{
    const float Step = 1f / 30;
    /// <summary>Seconds for which the window shows the result.</summary>
    const int ResultTime = 5;
    /// <summary>Seconds until the code runs as fast as it ever will, and seconds that are measured then.</summary>
    const double Warming = 1, Measuring = .25;

    public override string Form => "battle ID";
    public override string Help => "a dungeon such as 9001 as fast as it goes; it prints result, hash and speed";
    public override (string, string)[] Options =>
    [
        ("--seed N", "the same seed gives the same battle; 1 without it"),
        ("--record FILE", "writes down every record that the battle sends"),
        ("--compare FILE", "names the first record that differs from what --record wrote"),
        ("--client", "through the whole client, with actors and screens"),
        ("--window", "the same, to look at"),
        ("--hands", "how many of 20 battles are won by whoever casts soon, late or never"),
    ];

    public override int Run(Arguments given)
    {
        int dungeonId = given.Whole(0, 0), seed = given.Whole("--seed", 1);
        foreach (var option in (string[])["--record", "--compare", "--client", "--window"])
            if (given.Has("--hands") && given.Has(option)) throw new FormatException($"{option} does not go with --hands");
        var target = given.Target("--record");
        // Written at the end: until then an earlier one stays, which may be the very one to compare with.
        using MemoryStream records = new();
        using var log = new RecordLog(target == null ? null : records, given.File("--compare", File.OpenRead));
        Tables.Load(App.ContentFolder);

        // The first time with all that the simulation has to say, then again to measure it.
        var faults = new List<string>();
        PlatformLog.Sink = _ => { };
        PlatformLog.WarnSink = PlatformLog.ErrorSink = faults.Add;
        Log.enable = true;
        try
        {
            if (DataListManager.Inst.GetData("Dungeon", dungeonId) == null) throw new InvalidDataException($"there is no dungeon {dungeonId}");
            if (GuideParty.Heroes(dungeonId, 0, 1).Count == 0) throw new InvalidDataException($"dungeon {dungeonId} has no heroes in GuideBattleHero");
            if (given.Has("--window")) Watch(given, dungeonId, seed, log);
            else if (given.Has("--client")) FightInClient(dungeonId, seed, log);
            else if (given.Has("--hands")) TryHands(dungeonId, seed);
            else Fight(dungeonId, seed, log, faults);
        }
        catch (InvalidDataException refused)
        {
            faults.Add(refused.Message);
        }
        // What is compared with stays as it is.
        if (target != null && log.Count > 0 && (log.Difference == null || target != Path.GetFullPath(given["--compare"]!))) File.WriteAllBytes(target, records.ToArray());
        if (log.Difference != null) faults.Add("differs at " + log.Difference);
        else if (given.Has("--compare") && faults.Count == 0) Console.WriteLine("the same records as before");
        faults.ForEach(Console.Error.WriteLine);
        return faults.Count == 0 ? 0 : 1;
    }

    static void FightInClient(int dungeonId, int seed, RecordLog log)
    {
        // What actors complain of has nothing to do with the records.
        EngineLog.Sink = static (_, _) => { };
        Log.enable = false;
        var isKept = true;
        using ClientBattle battle = new(dungeonId, seed, (id, record) =>
        {
            if (isKept) log.Add(id, record);
        }) { HasPlot = false };
        while (battle.Result == null) battle.Step();
        Report(battle, log);
        isKept = false;
        // Once more, as its player would: files are read and code is compiled by now, and the last place is cleaned up while the next one loads.
        ResManager.Inst.SetFirstLaunch(false);
        EventManager.Dispatch(EventConst.REQ_CREATE_BATTLE, dungeonId);
        while (battle.Result != null) battle.Step();
        // Waits for that, which takes longer than loading does here.
        GC.Collect();
        var (watch, collections, frames) = (Stopwatch.StartNew(), GC.CollectionCount(2), 0);
        for (; battle.Result == null; frames++) battle.Step();
        Console.WriteLine($"speed       {frames * ClientBattle.Frame / watch.Elapsed.TotalSeconds:0} times real time, {GC.CollectionCount(2) - collections} full collections");
    }

    static void Watch(Arguments given, int dungeonId, int seed, RecordLog log)
    {
        ClientBattle? battle = null;
        var framesLeft = ResultTime * 30;
        Log.enable = false;
        Prepare(given);
        Show(given, () => battle = new(dungeonId, seed, (id, record) =>
        {
            if (framesLeft == ResultTime * 30) log.Add(id, record);
        }, true) { HasPlot = false }, () =>
        {
            battle!.Tick();
            return battle.Result == null || --framesLeft > 0;
        }, ClientBattle.Frame);
        Report(battle!, log);
    }

    static void Report(ClientBattle battle, RecordLog log) => Console.WriteLine($"""
        result      {battle.Result}
        records     {log.Count}, hash {log.Hash()}
        """);

    static void TryHands(int dungeonId, int seed)
    {
        Log.enable = false;
        foreach (var hand in BattleHand.All) Console.WriteLine(hand.Try(dungeonId, seed, 20));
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
        Log.enable = false;
        using var again = new RecordLog();
        Play(dungeonId, seed, again);
        if (again.Hash() != log.Hash()) faults.Add("the same seed gave another battle the second time");

        Repeat(dungeonId, seed, Warming);
        Console.WriteLine($"speed       {Repeat(dungeonId, seed, Measuring):0} times real time");
    }

    /// <returns>Seconds of battle in each second of fighting; setting it up doesn't count.</returns>
    static double Repeat(int dungeonId, int seed, double seconds)
    {
        var (watch, fighting) = (Stopwatch.StartNew(), TimeSpan.Zero);
        var played = 0d;
        while (watch.Elapsed.TotalSeconds < seconds) fighting += Play(dungeonId, seed, null, battle => played += battle.Time);
        return played / fighting.TotalSeconds;
    }

    /// <returns>How long the fighting took.</returns>
    static TimeSpan Play(int dungeonId, int seed, RecordLog? log, Action<BareBattle>? report = null)
    {
        using var battle = new BareBattle(dungeonId, seed) { HasPlot = false, Written = log == null ? null : log.Add };
        battle.Start();
        var watch = Stopwatch.StartNew();
        while (battle.Result == null) battle.Step(Step);
        var took = watch.Elapsed;
        report?.Invoke(battle);
        return took;
    }
}
