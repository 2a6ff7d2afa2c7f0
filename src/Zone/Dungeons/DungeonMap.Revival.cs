namespace ZoneServerLib;

public partial class DungeonMap
{
    public bool CanRevive { get; protected set; } = true;
    public DateTime LastReviveTime { get; protected set; }
    public int ReviveCount { get; set; }

    /// <summary>Revivals left; not checked here.</summary>
    public int EnergyCanCount { get; set; }

    public void RevivePlayer(PlayerChar player) => throw new NotImplementedException();

    public void ReviveHero(Hero hero) => throw new NotImplementedException();

    public void OnReviveFieldObject() => throw new NotImplementedException();

    public void UpdateReviveCanValue(int value) => throw new NotImplementedException();

    public void AddReviveEnergy() { }

    public MSG_ZGC_TEAM_DUNGEON_ENERGY_INFO GenerateReliveMedicineSyncMsg() => throw new NotImplementedException();

    public void NotifyEnrgyCanInfo(PlayerChar player) => throw new NotImplementedException();

    public void NotifyEnrgyCanInfo() => throw new NotImplementedException();

    public void SyncReEnterDungeonInfo(PlayerChar player) => throw new NotImplementedException();
}
