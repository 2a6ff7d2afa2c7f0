namespace ZoneServerLib;

/// <summary>A map with a battle: its clock, its start, its own triggers and its end.</summary>
/// <remarks>Fields need initialisers: the base constructor calls members of this class before its own has run.</remarks>
public partial class DungeonMap : FieldMap, IDisposable
{
    bool alarmed;

    public DungeonState State { get; protected set; } = DungeonState.Open;
    public DungeonResult DungeonResult { get; protected set; }

    /// <summary>Without a row the dungeon cannot be used; its creator refuses it.</summary>
    public DungeonModel DungeonModel { get; protected set; } = null!;

    /// <summary>The time of the simulation, which runs ahead of the display at speed-up.</summary>
    public DateTime CurrTime { get; protected set; }
    public DateTime OpenTime { get; protected set; }

    /// <summary>The planned start, from the start on the real one.</summary>
    public DateTime StartTime { get; protected set; }

    /// <summary>Seconds left; keeps falling below 0.</summary>
    public float StopTime { get; protected set; }
    public DateTime CloseTime { get; protected set; }
    public DateTime AlarmTime { get; protected set; }

    /// <summary>Frames completed, each of one or more steps.</summary>
    public int FpsNum { get; protected set; }
    public bool IsGuideDungeon { get; set; }

    public DungeonMap(int dungeonId, int channel) : base(dungeonId, channel)
    {
        CurrTime = OpenTime = LastReviveTime = BaseApi.now;
        if (DungeonLibrary.GetDungeon(dungeonId) is not { } dungeonModel)
        {
            Log.Warn("create dungeon map {0} channel {1} failed, no such dungeon model!", dungeonId, channel);
            return;
        }
        DungeonModel = dungeonModel;
        SetStartTime(OpenTime.AddSeconds(dungeonModel.ReadyTime));
        foreach (var position in dungeonModel.BeginPosList)
            beginPosQueue.Enqueue(position);
        InitMixSkillManager();
        InitBattleDataManaget();
    }

    /// <summary>One frame.</summary>
    public override void Update(float dt)
    {
        var steps = 1;
        var runsAhead = IsNeedCacheMessage();
        if (runsAhead)
        {
            if (SpeedUpFsmIndex == 0) SpeedUpFsmIndex = FpsNum;
            dt = DungeonLibrary.SpeedUpPerFpsAddTime;
            steps = DungeonLibrary.SkipBattleSpeedUp;
        }
        for (var i = 0; i < steps; i++)
        {
            Try(this, dt, static (map, time) => map.UpdateStep(time));
            if (runsAhead) SpeedUpFsmIndex++;
        }
        BroadcastPlayerCachedMessage(FpsNum);
        FpsNum++;
    }

    public virtual void UpdateState(float dt)
    {
        StopTime -= dt;
        switch (State)
        {
            case DungeonState.Open when CurrTime >= StartTime:
                Start();
                break;
            case DungeonState.Started or DungeonState.Stopped:
                CheckAndAlarmDungeonStop();
                break;
        }
    }

    public void SetStartTime(DateTime time)
    {
        StartTime = time;
        StopTime = DungeonModel.StopTime;
        CloseTime = time.AddSeconds(DungeonModel.CloseTime);
        AlarmTime = time.AddSeconds(DungeonModel.AlarmTime - 1);
    }

    public bool CheckNeedAlarm() => AlarmTime <= BaseApi.now;

    /// <summary>Whole seconds since the start; before it, those of the ready time that have passed.</summary>
    public int GetFinishTime()
    {
        var seconds = (BaseApi.now - StartTime).TotalSeconds;
        return (int)(seconds > 0 ? seconds : seconds + DungeonModel.ReadyTime);
    }

    public virtual void Dispose()
    {
        TimerManager.Instance.Remove(SuccessTimer);
        ReleaseMonsterResource();
        Log.Debug("Dispose dungeonmap {0} type {1}", DungeonModel?.Id, DungeonModel?.Type);
        GC.SuppressFinalize(this);
    }

    public void ReleaseResource() => ReleaseMonsterResource();

    void UpdateStep(float dt)
    {
        CurrTime = CurrTime.AddSeconds(dt);
        base.Update(dt);
        UpdateTriggers(dt);
        UpdateState(dt);
        UpdateMixSkill(dt);
        CheckKickPlayer(dt);
        CheckBroadCastMonsterGeneratedWalk(dt);
    }

    // The alarm follows the clock of the display, the time it tells that of the simulation.
    void CheckAndAlarmDungeonStop()
    {
        if (alarmed || !CheckNeedAlarm()) return;
        alarmed = true;
        BroadCast(new MSG_ZGC_BATTLE_END_TIME { Time = (int)(StopTime * 1000) });
    }
}
