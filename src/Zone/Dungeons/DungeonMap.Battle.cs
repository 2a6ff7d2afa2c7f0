namespace ZoneServerLib;

public partial class DungeonMap
{
    /// <summary>The player gave up.</summary>
    protected bool isStopBattle;

    /// <summary>Fighters whose battle has begun, by uid.</summary>
    public HashSet<int> StartedPlayerList { get; } = [];
    public HashSet<int> FirstStartedPlayer { get; } = [];

    /// <summary>Whether a result went out: no handler may report another one.</summary>
    public bool Reported { get; protected set; }

    /// <summary>The timer of a delayed success; it goes with the dungeon.</summary>
    public long SuccessTimer { get; set; }

    /// <summary>Whether a result is out or a success on its way.</summary>
    public bool IsDecided => Reported || SuccessTimer != 0;

    public virtual void Start()
    {
        SetStartTime(BaseApi.now);
        InitTriggers();
        BroadCast(new MSG_ZGC_DUNGEON_START { StopTime = GetStopTimeStamp() });
        var pending = monsterAddList.Count;
        State = DungeonState.Started;
        ForEachFighter(fighter => fighter.StartFighting());
        // Created before the start, but not registered yet.
        for (var i = 0; i < pending; i++)
            Try(monsterAddList[i], 0, static (it, _) => it.StartFighting());
        foreach (var hero in HeroList.Values)
            hero.DispatchHeroStartFightMsg(hero.HeroId);
    }

    public void StartHeros(PlayerChar player)
    {
        foreach (var hero in HeroList.Values)
            if (hero.Owner == player) hero.StartFighting();
    }

    /// <summary>Stops every fighter and reports the result. The state stays as it is, so it can be called again.</summary>
    public virtual void Stop(DungeonResult result)
    {
        OnStopFighting();
        Reported = true;
        ZoneHost.Inst.Dispatch("REQ_SOLO_DUNGEON_RESULT", (int)result);
    }

    public virtual void OnStopFighting() => ForEachFighter(fighter => fighter.StopFighting());

    public virtual void OnStopBattle(PlayerChar player)
    {
        isStopBattle = true;
        Stop(DungeonResult.Failed);
        player.LeaveDungeon();
    }

    public void NotifyIsFirstStart(PlayerChar player) => player.SendStartFightingMsg(FirstStartedPlayer.Add(player.Uid));

    /// <summary>Players, heroes, monsters; one that fails does not stop the others.</summary>
    protected void ForEachFighter(Action<FieldObject> action)
    {
        foreach (var player in PcList.Values)
            Try(player, action, static (it, step) => step(it));
        foreach (var hero in HeroList.Values)
            Try(hero, action, static (it, step) => step(it));
        foreach (var monster in MonsterList.Values)
            Try(monster, action, static (it, step) => step(it));
    }

    /// <summary>When the battle will be over, in Unix seconds.</summary>
    int GetStopTimeStamp() => LocalTimestamp.GetUnixTimeStampSeconds(CurrTime.AddSeconds(StopTime));
}
