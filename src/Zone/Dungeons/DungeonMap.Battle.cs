namespace ZoneServerLib;

public partial class DungeonMap
{
    /// <summary>Fighters whose battle has begun, by uid.</summary>
    public HashSet<int> StartedPlayerList { get; } = [];
    public HashSet<int> FirstStartedPlayer { get; } = [];

    public virtual void Start() => throw new NotImplementedException();

    public void StartHeros(PlayerChar player) => throw new NotImplementedException();

    /// <summary>Stops every fighter and reports the result. The state stays as it is, so it can be called again.</summary>
    public virtual void Stop(DungeonResult result) => throw new NotImplementedException();

    /// <summary>Whether a result went out: no handler may report another one.</summary>
    public bool Reported { get; protected set; }

    /// <summary>The timer of a delayed success; it goes with the dungeon.</summary>
    public long SuccessTimer { get; set; }

    public virtual void OnStopFighting() => throw new NotImplementedException();

    public virtual void OnStopBattle(PlayerChar player) => throw new NotImplementedException();

    public void NotifyIsFirstStart(PlayerChar player) => throw new NotImplementedException();
}
