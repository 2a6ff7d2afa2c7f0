/*
 * Brings players into the dungeon, gives them a place, starts the battle and sends them out after
 * it. OnPlayerEnter places a new player and makes it an observer; OnPlayerMapLoadingDone then
 * starts the battle or joins it. Once the state is Stopped, CheckKickPlayer counts kickDelayTime
 * down and calls KickPlayer, which works only once.
 */
namespace ZoneServerLib;

public partial class DungeonMap
{
    const float KickDelay = 30;
    const float NoKickDelay = 99999;

    readonly Queue<Vec2> beginPosQueue = [];
    bool kickedPlayer;
    float kickDelayTime = KickDelay;

    public override void OnPlayerEnter(PlayerChar? player, bool reEnter)
    {
        if (player == null) return;
        if (!reEnter)
        {
            // Only on a first entry: who comes back keeps its position and its count.
            player.SetPosition(CalcBeginPos());
            player.PcCountWhenEnter = PlayerCount + 1;
        }
        // The player watches; its heroes fight.
        player.IsObserver = true;
        player.IsVisable = false;
        if (!IsDungeon) player.ClearAllBattleState();
        base.OnPlayerEnter(player, reEnter);
        player.NotifyRelationEnterDungeon();
    }

    /// <summary>The player stays registered.</summary>
    public override void OnPlayerLeave(PlayerChar player, bool cache)
    {
        player.IsObserver = false;
        player.IsVisable = true;
        FirstStartedPlayer.Clear();
    }

    public override bool CanEnter() => base.CanEnter() && State < DungeonState.Stopped;

    public override void OnPlayerMapLoadingDone(PlayerChar player)
    {
        player.Write(new MSG_ZGC_DUNGEON_STOPTIME
        {
            StartTime = LocalTimestamp.GetUnixTimeStampSeconds(StartTime),
            StopTime = GetStopTimeStamp(),
        });
        NotifyEnrgyCanInfo(player);
        // The first player to finish loading starts the whole dungeon; later ones start only
        // themselves and their heroes.
        if (State == DungeonState.Started)
        {
            player.StartFighting();
            StartHeros(player);
        }
        else if (State == DungeonState.Open) Start();
    }

    /// <summary>
    /// With a PlayerCount of 0 it looks up place 1; a place without a position takes the next one
    /// in turn.
    /// </summary>
    public virtual Vec2 CalcBeginPos() => DungeonModel.PlayerPos.GetValueOrDefault(PlayerCount + 1) ?? OldCalcBeginPos();

    /// <summary>The start positions in turn.</summary>
    public Vec2 OldCalcBeginPos()
    {
        // What is taken goes back to the end: A and B queued give A, B, A.
        if (!beginPosQueue.TryDequeue(out var position)) return BeginPosition ?? new();
        beginPosQueue.Enqueue(position);
        return position;
    }

    public void KickPlayer()
    {
        if (kickedPlayer) return;
        foreach (var player in PcList.Values)
            if (player.IsOnline()) Try(player, 0, static (it, _) => it.LeaveDungeon());
        kickedPlayer = true;
        Log.Debug("Kick player after dungeon stoped 30s");
    }

    public void SetKickPlayerDelayTime(float seconds) => kickDelayTime = seconds;

    void CheckKickPlayer(float dt)
    {
        if (State != DungeonState.Stopped || kickedPlayer) return;
        kickDelayTime -= dt;
        if (kickDelayTime <= 0) KickPlayer();
    }
}
