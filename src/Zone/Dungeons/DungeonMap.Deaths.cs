namespace ZoneServerLib;

public partial class DungeonMap
{
    public void DispatchFieldObjectDeadMsg(FieldObject dead) => throw new NotImplementedException();

    public void OnFieldObjectDead(FieldObject? dead) => throw new NotImplementedException();

    public bool CheckPlayerStartedFighting(int uid) => StartedPlayerList.Contains(uid);

    public void RecordPlayerStartedFighting(int uid) => StartedPlayerList.Add(uid);

    public void RemovePlayerStartedFighting(int uid) => StartedPlayerList.Remove(uid);

    public void SetAliveMonsterDeadAndGiveRewardOnDungeonEnd() => throw new NotImplementedException();
}
