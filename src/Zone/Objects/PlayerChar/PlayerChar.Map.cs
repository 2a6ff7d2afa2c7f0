namespace ZoneServerLib;

public partial class PlayerChar
{
    /// <summary>Builds the dungeon and moves the player into it, which calls the heroes and starts the battle.</summary>
    /// <returns>None when there is no such dungeon.</returns>
    public DungeonMap? CreateDungeon(int dungeonId) => throw new NotImplementedException();

    public void OnMoveMap(FieldMap? destMap, bool fromOffline) => throw new NotImplementedException();

    public void EnterMap(FieldMap map) => throw new NotImplementedException();

    public void LeaveMap(bool cache) => throw new NotImplementedException();

    public void LeaveWorld(bool cache) => throw new NotImplementedException();

    public void StopDungeon() => throw new NotImplementedException();

    /// <returns>The value it had.</returns>
    public bool SetReEnterDungeon(bool value) => throw new NotImplementedException();

    public bool GetReEnterDungeon() => reEnterDungeon;

    public void SetIsMapLoadingDone(bool value) => IsMapLoadingDone = value;

    public void LoadingDone(bool offlinePlayer) => throw new NotImplementedException();

    public bool NeedSyncAoiInfo() => !isLeavingMap;

    public bool NotStableInMap() => currentMap == null || isLeavingMap;

    public ErrorCode CanCreateDungeon(int dungeonId) => ErrorCode.Success;

    public bool CheckSex(int typeId) => throw new NotImplementedException();

    public bool CheckJobPermission(DungeonModel model) => throw new NotImplementedException();

    // A hosting server does something here.
    public void LeaveDungeon() { }
    public void NotifyRelationEnterDungeon() { }
    public void NotifyRelationLeaveDungeon() { }
    public void SendEnterWorldInfo() { }
    public void SendEnterWorldMsg() { }
}
