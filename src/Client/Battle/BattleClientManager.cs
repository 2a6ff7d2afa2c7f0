using CustomEventSystem;
using ServerFrame;
using ServerModels;
using ServerShared;
using ZoneServerLib;
using Position = CShapeCustomExtend.Tuple<int, int, int>;

namespace Battle;

/// <summary>Sets up, steps, pauses and ends the simulated battle of a solo dungeon.</summary>
public class BattleClientManager
{
    /// <summary>What the simulation counts in one map unit a second.</summary>
    const float SpeedUnit = 10000;
    /// <summary>So many fight in a scripted battle.</summary>
    const int GuideHeroes = 4;
    /// <summary>Seconds.</summary>
    const float LongestStep = 0.05f;
    /// <summary>Map units: nearer to his place than this, an actor stands there.</summary>
    const float Near = 0.3f;

    static BattleClientManager? mInstance;

    BattleRecorder? recorder;
    bool isPause;
    // All have been told to stand still, in the first frame of a pause: the last step before it still sends some on their way.
    bool isStill;

    public static BattleClientManager Inst => mInstance ??= new();

    public static DungeonMap? CurDungeonMap { get; private set; }

    static BattleClientManager()
    {
        // First: without the manager nobody could close the file.
        FrameLoop.Resetting += static () => mInstance?.DropRecording();
        Statics.Reset(typeof(BattleClientManager));
    }

    /// <summary>Runs before each dungeon is made: whoever compares battles sets dice and clock here.</summary>
    public event Action? Creating;

    /// <summary>Whether battles are kept, to be seen again.</summary>
    public bool IsRecorded { get; set; } = true;

    /// <summary>Whether scripted battles have their plot, which waits for somebody who follows it.</summary>
    public bool HasPlot { get; set; } = true;

    /// <summary>The simulated character.</summary>
    public PlayerChar? Player { get; private set; }

    /// <param name="natureRatio">By number of the nature, in ten-thousandths.</param>
    /// <param name="heroPosList">0, hero and place in the formation.</param>
    public void Init(List<HeroInfo> heroInfoList, Dictionary<int, int> natureRatio, List<Position> heroPosList)
    {
        ZoneHost.Inst = new ClientZoneHost();
        BaseApi.ServerTime = ServerManager.Instance.GetServerTime;
        BaseApi.ResetNow();
        LocalServer.Inst.SetLocalServerStart(true);
        var zone = MapManager.Inst.ZoneID;
        BattleManager.Inst.InitBattle(zone);
        InitPlayer();
        if (DataListManager.Inst.GetData("GuideBattleConfig", zone) is { } guide && guide.GetBoolean("UseConfigHero")) InitHeroList(guide);
        else
        {
            InitHeroList(heroInfoList, natureRatio);
            Player!.HeroMng.InitHeroPos(heroPosList);
        }
        LocalGateServer.Inst.SetPlayer(Player);
    }

    public void InitPlayer()
    {
        var info = PLAYER.CurrentActorInfo;
        Player = new(PLAYER.uid) { Name = info.name, Sex = info.sex, Level = info.level, HeroId = info.baseId, Job = info.job };
        Player.AddNatureBaseValue(NatureType.PRO_SPD, (long)(info.speed * SpeedUnit));
    }

    public void InitHeroList(List<HeroInfo> heroInfoList, Dictionary<int, int>? natureRatio)
    {
        var player = Player!;
        player.HeroMng.NatureRatio = natureRatio;
        player.InitHero(heroInfoList);
        foreach (var hero in heroInfoList)
            foreach (var (id, ring) in hero.GetSoulRingInfo())
                player.SoulRingManager.AddSoulRing(hero.Id, id, ring.Item1, ring.Item2, ring.Item3);
    }

    /// <summary>Takes the heroes that the tables give to a scripted battle.</summary>
    public void InitHeroList(Data guideBattleData)
    {
        var heroes = GuideParty.Heroes(guideBattleData.ID, Player!.HeroId, GuideHeroes);
        InitHeroList(heroes, null);
        Player.HeroMng.InitHeroPos(heroes.ConvertAll(static hero => new Position(0, hero.Id, hero.Pos)));
    }

    public void CreateDungeon(int dungeonId)
    {
        // The client may report the loaded map twice.
        if (Player == null || CurDungeonMap != null) return;
        Creating?.Invoke();
        var hasHeroes = Player.HeroMng.GetHeroInfos().Count > 0;
        if (IsRecorded && hasHeroes) recorder = new(dungeonId);
        CurDungeonMap = DungeonLibrary.GetDungeon(dungeonId) == null ? null : Player.CreateDungeon(dungeonId);
        if (CurDungeonMap == null) recorder?.Dispose();
        else BeginDungeon(CurDungeonMap, Player);
        if (CurDungeonMap != null && hasHeroes) return;
        EngineLog.Error($"[BattleClientManager CreateDungeon] no heroes, or no row of Dungeon and Zone, for {dungeonId}");
        // The dungeon reports its end itself, and then no other.
        if (CurDungeonMap != null) CurDungeonMap.Stop(DungeonResult.Failed);
        else EventManager.Dispatch(EventConst.REQ_SOLO_DUNGEON_RESULT, (int)DungeonResult.Failed);
    }

    public void OnStartBattle()
    {
        if (IsGuided) BattleGuideManager.Inst.isStartBattle = true;
        isPause = false;
    }

    /// <summary>One frame: a single step, or several where pictures come slowly, for whoever acts seldom loses.</summary>
    /// <param name="dt">Scaled seconds.</param>
    internal void ProcessFrame(float dt)
    {
        if (isPause != isStill)
        {
            if (isPause) StopActors();
            else GoOn();
            isStill = isPause;
        }
        if (isPause) HoldAlarms(dt);
        var steps = Math.Max(1, (int)MathF.Ceiling(dt / LongestStep));
        for (var i = 0; i < steps; i++) Process(dt / steps);
    }

    public void Process(float dt)
    {
        if (isPause) return;
        BaseApi.Tick(dt);
        TimerManager.Instance.Update();
        CurDungeonMap?.Update(dt);
        recorder?.EndStep(dt);
    }

    /// <summary>Of a pause a kept battle shows what happens in it, as somebody's way, and not the waiting.</summary>
    internal void RecordPause(float dt) => recorder?.EndStep(dt);

    /// <summary>The heroes stand still; a cast that has begun goes on, for its energy is spent, and so does a stun.</summary>
    public void BattlePause(bool isPause)
    {
        this.isPause = isPause;
        if (isPause) StopHeroes();
        if (MapManager.Inst.IsSoloDungeon()) PlayerAutoAttack.Inst.IsStopClientDungeon = isPause;
        EventManager.Dispatch(EventConst.UI_BATTLE_PAUSE, isPause);
    }

    public bool IsBattlePause() => isPause;

    /// <summary>Ends a battle that has no scene, or none yet.</summary>
    internal void Abandon()
    {
        LocalServer.Inst.SetLocalServerStart(false);
        BattleManager.Inst.OrNull()?.EndBattle();
        OnLeaveBattle();
    }

    /// <summary>Nothing stays of a battle that has no result yet.</summary>
    internal void DropRecording()
    {
        recorder?.Dispose();
        recorder = null;
    }

    public void OnLeaveBattle()
    {
        if (Player == null) return;
        if (IsGuided) BattleGuideManager.Inst.OnLeaveBattle();
        DropRecording();
        Player.LeaveWorld(false);
        Player = null;
        LocalGateServer.Inst.SetPlayer(null);
        CurDungeonMap?.Dispose();
        CurDungeonMap = null;
        isPause = isStill = false;
        LocalServer.Inst.Clear();
    }

    bool IsGuided => Player?.CurDungeon is { IsGuideDungeon: true };

    void BeginDungeon(DungeonMap dungeon, PlayerChar player)
    {
        dungeon.Update(0);
        dungeon.NotifyIsFirstStart(player);
        recorder?.EndLoading(player);
        BaseApi.ResetNow();
        if (DataListManager.Inst.GetData("GuideBattleConfig", dungeon.DungeonModel.Id) is not { } guide) return;
        if (HasPlot) BattleGuideManager.Inst.InitBattleGuideConfig(guide);
        dungeon.IsGuideDungeon = true;
    }

    static void StopHeroes()
    {
        if (CurDungeonMap != null)
            foreach (var hero in CurDungeonMap.HeroList.Values)
                if (!hero.InSkillState && hero.CanCastSkill()) hero.FsmManager?.SetNextFsmStateType(EnumerateUtility.FsmStateType.HERO_IDLE);
        foreach (var actor in CharacterManager.Inst.GetMyHeroActors().Values)
            if (actor != null && actor.FsmManager.CurFsmState.FsmStateType != FsmStateType.SKILL) actor.FsmManager.SetNextFsmStateType(FsmStateType.IDLE, false, null);
    }

    // A warning waits with its blow.
    static void HoldAlarms(float dt)
    {
        foreach (var actor in CharacterManager.Inst.ActorList.Values)
            if (actor is MonsterActor monster) monster.ProlongSkillAlarm(dt);
    }

    static void StopActors()
    {
        foreach (var (id, actor) in CharacterManager.Inst.ActorList)
        {
            if (actor == null || actor.Info.IsPC || BattleGuideManager.Inst.IsWalking(id)) continue;
            var fsm = actor.FsmManager;
            var state = fsm.NextStateType == FsmStateType.RUN_IN_BATTLE ? FsmStateType.RUN_IN_BATTLE : fsm.CurFsmState.FsmStateType;
            if (state is FsmStateType.SKILL or FsmStateType.MONSTER_BORN) continue;
            // Who lags behind takes his last steps.
            if (CurDungeonMap?.GetFieldObject(id)?.Position is { } place && Vec2.GetDistance(place, actor.Position) > Near) actor.SetupMovementClient(place.x, place.y);
            else if (state != FsmStateType.IDLE) fsm.SetNextFsmStateType(FsmStateType.IDLE, true, null);
        }
    }

    // Heroes look for a foe anew; all others tell once more where they are and go.
    static void GoOn()
    {
        if (CurDungeonMap == null) return;
        foreach (var monster in CurDungeonMap.MonsterList.Values)
            if (monster.IsMoving) monster.BroadCastMove();
    }
}
