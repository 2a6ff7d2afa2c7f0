/*
 * Owns one battle at a time and feeds it with time. Open closes the previous battle, prepares
 * logs, tables and the replay seed, and starts a new one whose records go to Hear. OnUpdate
 * advances it in short steps, or by a single one while paused, and sets the global time scale to
 * match. Close gives everything back and can be called when nothing is open.
 */
namespace Gallery.Battles;

using System;
using System.Collections.Generic;
using CommonUtility;
using global::Battle;
using Logger;
using Platform.Devices;
using Platform.Objects;
using ServerShared;

/// <summary>Runs a battle; its figures follow what it sends.</summary>
sealed partial class Stage : Script
{
    const float StepLength = 1f / 30, LongestStep = 0.05f;
    static readonly DateTime start = new(2026, 1, 1);

    public readonly Dictionary<int, Fighter> Fighters = [];
    public Signs Signs = null!;
    public Spells Spells = null!;

    SoloBattle? battle;
    /// <summary>
    /// Holds a requested single step until the next update, which uses it up.
    /// </summary>
    bool stepping;

    /// <summary>While one is there.</summary>
    public Fighter? Boss { get; private set; }
    public DungeonResult? Result => battle?.Result;
    public float Seconds => battle?.Time ?? 0;
    public bool IsPaused { get; set; }
    public float Speed { get; set; } = 1;
    public bool Auto
    {
        get;
        set
        {
            field = value;
            // The property keeps the choice while no battle runs; Open hands it to the next one.
            if (battle is not null) battle.Auto = value;
        }
    } = true;

    public void Open(int dungeon, int seed)
    {
        Close();
        Log.enable = true;
        PlatformLog.Sink = static _ => { };
        PlatformLog.WarnSink = EngineLog.Warning;
        PlatformLog.ErrorSink = EngineLog.Error;
        Tables.Load(App.ContentFolder);
        // Seed and start must be set before the battle is made; the start is fixed, so it doesn't
        // depend on the clock of the machine.
        Replay.Reset(seed, start);
        // Written is connected before Start, so that records sent while starting are heard.
        battle = new SoloBattle(dungeon) { Auto = Auto, Written = (_, record) => Hear(record) };
        battle.Start();
    }

    /// <summary>A thirtieth of a second, then all stands still again.</summary>
    public void Step() => (IsPaused, stepping) = (true, true);

    public void CastSkill(int hero, int skill)
    {
        // A skill can be cast from a charge of 1; calls without a battle or with less are ignored.
        if (battle is not null && SkillsOf(hero)[skill] >= 1) SoloBattle.Cast(hero, skill);
    }

    /// <summary>Everything that is charged.</summary>
    public void CastAll()
    {
        foreach (var (hero, skills) in skillSets)
            foreach (int skill in skills.Ids) CastSkill(hero, skill);
    }

    protected override void OnUpdate()
    {
        if (battle is null) return;
        // Few pictures and a hurried clock must not change who wins.
        if (!IsPaused)
            for (float left = Time.Delta; left > 0; left -= LongestStep) battle.Step(Math.Min(left, LongestStep));
        else if (stepping) battle.Step(StepLength);
        // Set after the steps, so a new speed tells from the next delta on. Within the loop above,
        // a delta of 0.12 becomes steps of 0.05, 0.05 and 0.02.
        Time.Scale = IsPaused ? 0 : Speed;
        stepping = false;
    }

    protected override void OnDestroy() => Close();

    void Close()
    {
        battle?.Dispose();
        battle = null;
        Boss = null;
        // The scale is global: closing a paused battle would otherwise leave time standing still.
        Time.Scale = 1;
        // The figures are destroyed before the dictionary is emptied, as it is the way to reach
        // them.
        foreach (Fighter fighter in Fighters.Values) Objects.Destroy(fighter.Object);
        Fighters.Clear();
        skillSets.Clear();
        Log.enable = false;
    }
}
