/*
 * Runs a battle on the client by stepping a BareBattle from OnUpdate and passing each record it
 * writes through Hear to the network parser. Open closes what went before, starts a battle and
 * resets the counters. OnUpdate then steps it, lets the characters process and sets the time
 * scale. Once there is a Result, End counts Rest down and opens the next battle with the seed
 * raised by one. Event listeners keep skillSets and Wave up to date, and CastSkill reads those
 * charges.
 */
using System.Linq;
using CustomEventSystem;
using Google.Protobuf;
using Logger;
using NetWork;
using global::Battle;

namespace Today;

/// <summary>Runs a battle and hands its records in where the network's arrive.</summary>
sealed class Stage : Script
{
    /// <summary>Seconds between the end of a battle and the next one.</summary>
    const float Pause = 6;
    /// <summary>Seconds in which both sides look at each other.</summary>
    const float Greeting = 1.2f;
    // The boss falls slowly.
    const float Slowed = 0.35f, SlowTime = 1;
    /// <summary>
    /// LongestStep cuts a long frame into pieces: 0.12 s becomes steps of 0.05, 0.05 and 0.02.
    /// StepLength is used for a single step while paused.
    /// </summary>
    const float StepLength = 1f / 30, LongestStep = 0.05f;

    /// <summary>
    /// Keyed by the hero's base id, not by the instance id; OnEnergy translates before it looks
    /// here.
    /// </summary>
    readonly Dictionary<int, SkillSet> skillSets = [];
    BareBattle? battle;
    /// <summary>
    /// Each acts once: stepping for one frame, isOver for the first call of End, bossFell for one
    /// slow motion per battle.
    /// </summary>
    bool stepping, isOver, bossFell;
    int dungeon, seed;
    /// <summary>
    /// greeting is the time left, but slowUntil is a moment on Time.RealNow, so the slowed scale
    /// does not stretch the slow motion itself.
    /// </summary>
    float greeting, slowUntil;

    /// <summary>Counts the battles, from 1.</summary>
    public int Round { get; private set; }
    /// <summary>Seconds until the next battle, once this one is decided.</summary>
    public float Rest { get; private set; } = float.MaxValue;
    /// <summary>Counts the groups of foes, from 1.</summary>
    public int Wave { get; private set; }
    public DungeonResult? Result => battle?.Result;
    public float Seconds => battle?.Time ?? 0;
    /// <summary>
    /// The cast binds before the division, so both parts work on whole seconds: 75.9 gives 01:15.
    /// </summary>
    public string Clock => $"{(int)Seconds / 60:00}:{(int)Seconds % 60:00}";
    public Dictionary<int, Actor>.ValueCollection Actors => CharacterManager.Inst.ActorList.Values;
    public IEnumerable<HeroActor> Heroes => Actors.OfType<HeroActor>();
    /// <summary>The heroes who still fight.</summary>
    public IEnumerable<HeroActor> Standing => Heroes.Where(static hero => !hero.Info.IsDead);
    /// <summary>While one is there.</summary>
    public MonsterActor? Boss => Actors.OfType<MonsterActor>().FirstOrDefault(static monster => monster.IsBoss());
    public bool IsPaused { get; set; }
    public float Speed { get; set; } = 1;
    /// <summary>
    /// Kept here as well as in the battle, so that the choice carries over when Open makes a new
    /// one.
    /// </summary>
    public bool Auto
    {
        get;
        set
        {
            field = value;
            if (battle is not null) battle.Auto = value;
        }
    } = true;

    public SkillSet SkillsOf(int hero) => skillSets.TryGetValue(hero, out var known) ? known : skillSets[hero] = new();

    public void Open(int dungeon, int seed)
    {
        // Must come first: it disposes the old battle and resets the time scale and the log
        // switch, which is turned on again below.
        Close();
        (Wave, isOver, bossFell) = (0, false, false);
        skillSets.Clear();
        CharacterManager.Inst.OnLeaveZone();
        CharacterManager.Inst.ClearQueue();
        UI.ClearTitle();
        (this.dungeon, this.seed) = (dungeon, seed);
        Log.enable = true;
        // Written is set before Start, so that records written during Start are heard too.
        battle = new BareBattle(dungeon, seed) { Auto = Auto, Written = Hear };
        battle.Start();
        CharacterManager.Inst.OnEnterZone();
        Round++;
        (greeting, Rest) = (Greeting, float.MaxValue);
        if (DataListManager.Inst.GetData("Zone", dungeon)?.GetString("BGM") is { Length: > 0 } music) SoundManager.Inst.PlayBGM(music);
    }

    /// <summary>A thirtieth of a second, then all stands still again.</summary>
    public void Step() => (IsPaused, stepping) = (true, true);

    public void CastSkill(int hero, int skill)
    {
        if (battle is not null && SkillsOf(hero)[skill] >= 1) FixedBattle.Cast(hero, skill);
    }

    /// <summary>Everything that is charged.</summary>
    public void CastAll()
    {
        foreach (var (hero, skills) in skillSets)
            foreach (var skill in skills.Ids) CastSkill(hero, skill);
    }

    protected override void OnCreate()
    {
        EventManager.AddListener(EventConst.UI_BATTLE_HERO_INIT_SKILL, OnSkill);
        EventManager.AddListener(EventConst.UI_BATTLE_HERO_ADD_SKILL_EMERGY, OnEnergy);
        EventManager.AddListener(EventConst.UPDATE_UI_CREATE_MONSTER, OnMonster);
    }

    protected override void OnUpdate()
    {
        if (battle is null) return;
        // The greeting runs down only after the first wave has come; until then the battle is
        // stepped, or no foe could appear.
        if (IsPaused)
        {
            if (stepping) battle.Step(StepLength);
        }
        else if (Wave > 0 && greeting > 0) greeting -= Time.Delta;
        // Few pictures and a hurried clock must not change who wins.
        else for (var left = Time.Delta; left > 0; left -= LongestStep) battle.Step(Math.Min(left, LongestStep));
        // Comes after the steps, so the characters process with this frame's records already
        // handed in. It also runs during the greeting.
        CharacterManager.Inst.OnProcess(Time.Delta);
        if (!bossFell && Boss.OrNull() is { Info.IsDead: true }) (bossFell, slowUntil) = (true, Time.RealNow + SlowTime);
        // A pause outranks the slow motion. At Speed 2 the boss's fall runs at 0.7 for one real
        // second.
        Time.Scale = IsPaused ? 0 : Time.RealNow < slowUntil ? Speed * Slowed : Speed;
        stepping = false;
        if (Result is not null) End();
    }

    protected override void OnDestroy()
    {
        Close();
        EventManager.RemoveListener(EventConst.UI_BATTLE_HERO_INIT_SKILL, OnSkill);
        EventManager.RemoveListener(EventConst.UI_BATTLE_HERO_ADD_SKILL_EMERGY, OnEnergy);
        EventManager.RemoveListener(EventConst.UPDATE_UI_CREATE_MONSTER, OnMonster);
    }

    static void Hear(uint id, IMessage record)
    {
        // The record is turned into bytes and read back, so that it takes the same way as a
        // message from the server.
        var (stream, body) = (NetMsgInStream.Get(), record.ToByteArray());
        stream.Reset(body, 0, body.Length);
        NET.ParseServerMsg(id, stream);
    }

    void End()
    {
        if (!isOver)
        {
            (isOver, Rest) = (true, Pause);
            foreach (var hero in Standing) hero.PlayAnim("win", false, true);
        }
        // Unscaled, so neither Speed nor a pause changes the length of the rest.
        Rest -= Time.UnscaledDelta;
        if (Rest <= 0) Open(dungeon, seed + 1);
    }

    void Close()
    {
        battle?.Dispose();
        battle = null;
        Time.Scale = 1;
        Log.enable = false;
    }

    // "hero|skill|energy|limit"
    void OnSkill(object? text)
    {
        if (text is string told && Array.ConvertAll(told.Split('|'), IMCUtil.ToInt) is [var hero, var skill, var energy, var limit])
            SkillsOf(hero).Charge(skill, energy, limit);
    }

    // "instance|skill|energy"
    void OnEnergy(object? text)
    {
        if (text is string told && Array.ConvertAll(told.Split('|'), IMCUtil.ToInt) is [var id, var skill, var energy] && CharacterManager.Inst.GetActorInfo(id) is { } hero)
            SkillsOf(hero.baseId).Charge(skill, energy);
    }

    void OnMonster(object? id)
    {
        // If three foes join one after the other, the living number 1, 2, 3 and only the first
        // raises Wave. Foes that join while an older one still lives belong to the same wave.
        if (Actors.Count(static actor => actor.Info is { IsMonster: true, IsDead: false }) == 1) Wave++;
    }
}
