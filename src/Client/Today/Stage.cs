using System.Linq;
using Logger;
using ServerShared;
using global::Battle;

namespace Today;

/// <summary>Runs a battle; its figures follow what it sends.</summary>
sealed partial class Stage : Script
{
    /// <summary>Seconds between the end of a battle and the next one.</summary>
    const float Pause = 6;
    /// <summary>Seconds in which both sides look at each other.</summary>
    const float Greeting = 1.2f;
    // The boss falls slowly.
    const float Slowed = 0.35f, SlowTime = 1;
    const float StepLength = 1f / 30, LongestStep = 0.05f;

    public readonly Dictionary<int, Fighter> Fighters = [];
    public Signs Signs = null!;
    public Spells Spells = null!;
    public Voices Voices = null!;

    readonly Action<string> sink = PlatformLog.Sink;
    readonly Crowd crowd = new();
    SoloBattle? battle;
    bool stepping, isOver;
    int dungeon, seed;
    float greeting, slowUntil;

    /// <summary>Counts the battles, from 1.</summary>
    public int Round { get; private set; }
    /// <summary>Seconds until the next battle, once this one is decided.</summary>
    public float Rest { get; private set; } = float.MaxValue;
    /// <summary>While one is there.</summary>
    public Fighter? Boss { get; private set; }
    /// <summary>Counts the groups of foes, from 1.</summary>
    public int Wave { get; private set; }
    public DungeonResult? Result => battle?.Result;
    public float Seconds => battle?.Time ?? 0;
    public string Clock => $"{(int)Seconds / 60:00}:{(int)Seconds % 60:00}";
    /// <summary>The heroes who still fight.</summary>
    public IEnumerable<Fighter> Standing => Fighters.Values.Where(static f => !f.IsFoe && !f.IsDead);
    public bool IsPaused { get; set; }
    public float Speed { get; set; } = 1;
    public bool Auto
    {
        get;
        set
        {
            field = value;
            if (battle is not null) battle.Auto = value;
        }
    } = true;

    public void Open(int dungeon, int seed)
    {
        Close();
        (this.dungeon, this.seed) = (dungeon, seed);
        Log.enable = true;
        PlatformLog.Sink = static _ => { };
        PlatformLog.WarnSink = EngineLog.Warning;
        PlatformLog.ErrorSink = EngineLog.Error;
        Tables.Load(App.ContentFolder);
        battle = new SoloBattle(dungeon, seed) { Auto = Auto, Written = (_, record) => Hear(record) };
        battle.Start();
        Round++;
        (greeting, Rest) = (Greeting, float.MaxValue);
        if (DataListManager.Inst.GetData("Zone", dungeon)?.GetString("BGM") is { Length: > 0 } music) Voices.PlayMusic(music);
    }

    /// <summary>A thirtieth of a second, then all stands still again.</summary>
    public void Step() => (IsPaused, stepping) = (true, true);

    public void CastSkill(int hero, int skill)
    {
        if (battle is not null && SkillsOf(hero)[skill] >= 1) SoloBattle.Cast(hero, skill);
    }

    /// <summary>Everything that is charged.</summary>
    public void CastAll()
    {
        foreach (var (hero, skills) in skillSets)
            foreach (var skill in skills.Ids) CastSkill(hero, skill);
    }

    protected override void OnUpdate()
    {
        if (battle is null) return;
        if (IsPaused)
        {
            if (stepping) battle.Step(StepLength);
        }
        else if (Wave > 0 && greeting > 0) greeting -= Time.Delta;
        // Few pictures and a hurried clock must not change who wins.
        else for (var left = Time.Delta; left > 0; left -= LongestStep) battle.Step(Math.Min(left, LongestStep));
        Time.Scale = IsPaused ? 0 : Time.RealNow < slowUntil ? Speed * Slowed : Speed;
        stepping = false;
        crowd.Part(Fighters.Values);
        if (Result is not null) End();
    }

    void End()
    {
        if (!isOver)
        {
            (isOver, Rest) = (true, Pause);
            foreach (var hero in Standing) hero.Win();
        }
        Rest -= Time.UnscaledDelta;
        if (Rest <= 0) Open(dungeon, seed + 1);
    }

    protected override void OnDestroy() => Close();

    void Close()
    {
        battle?.Dispose();
        battle = null;
        Boss = null;
        (Wave, isOver) = (0, false);
        Time.Scale = 1;
        foreach (var fighter in Fighters.Values) Objects.Destroy(fighter.Object);
        Fighters.Clear();
        skillSets.Clear();
        Log.enable = false;
        (PlatformLog.Sink, PlatformLog.WarnSink, PlatformLog.ErrorSink) = (sink, null, null);
    }
}
