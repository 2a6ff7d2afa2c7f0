using System;
using System.IO;
using System.Text.RegularExpressions;
using Battle;
using BenchmarkDotNet.Attributes;
using DataProperty;

/// <summary>Steps of battles that nobody watches. Goals: a step of 50 fighters in 100 µs, the sample battle 2,000 times as fast as real time.</summary>
[MemoryDiagnoser]
public class BattleBenchmark
{
    const float Frame = 1 / 30f;
    const int Steps = 600;
    const int Sample = 9001;

    BareBattle crowd = null!;
    string content = "";

    [GlobalSetup]
    public void Setup()
    {
        content = Helpers.Repository.Content;
        Tables.Load(content);
    }

    [IterationSetup(Target = nameof(Crowd))]
    public void StartCrowd()
    {
        // Nobody dies while we measure.
        Change("Monster", "PRO_MAX_HP", "100000000");
        Change("GuideBattleHero", "PRO_MAX_HP", "100000000");
        Change("ZoneMonster", "GenCount", "46");
        crowd = Start();
        // Until the first of them have met.
        for (var i = 0; i < 150; i++)
            crowd.Step(Frame);
    }

    [IterationCleanup(Target = nameof(Crowd))]
    public void EndCrowd() => crowd.Dispose();

    [Benchmark(OperationsPerInvoke = Steps)]
    public void Crowd()
    {
        for (var i = 0; i < Steps; i++)
            crowd.Step(Frame);
    }

    /// <summary>A whole battle of 20 or 65 seconds, with its set-up. No full collection may happen in it.</summary>
    [Benchmark]
    [Arguments(Sample)]
    [Arguments(9002)]
    public float SampleBattle(int dungeon)
    {
        using var battle = Start(dungeon);
        while (battle.Result == null)
            battle.Step(Frame);
        return battle.Time;
    }

    static BareBattle Start(int dungeon = Sample)
    {
        var battle = new BareBattle(dungeon, 7);
        battle.Start();
        return battle;
    }

    void Change(string table, string column, string value)
    {
        var text = File.ReadAllText(Path.Combine(content, "XML/Client", table + ".xml"));
        DataListManager.Inst.Parse(null, Regex.Replace(text, $" {column}=\"\\d+\"", $" {column}=\"{value}\""));
    }
}
