using Google.Protobuf;

namespace ZoneServerLib;

public partial class DungeonMap
{
    public bool IsSpeedUpDungeon { get; protected set; }
    public bool HadSpeedUp { get; protected set; }

    /// <summary>The step that is being simulated while the dungeon runs ahead; 0 before.</summary>
    public int SpeedUpFsmIndex { get; protected set; }

    public virtual void SetSpeedUp(bool value) => throw new NotImplementedException();

    public bool IsRealSpeedUp() => throw new NotImplementedException();

    public virtual bool IsNeedCacheMessage() => throw new NotImplementedException();

    public bool CheckSpeedUp() => throw new NotImplementedException();

    public void CachePlayerMessage<T>(T msg, PlayerChar player) where T : class, IMessage<T> => throw new NotImplementedException();

    public void CachePlayerMessage(
        PlayerChar player, byte[] array1, int offset1, int count1, byte[] array2, int offset2, int count2) => throw new NotImplementedException();

    public List<CachedMessageWithId>? GetPlayerMessages(int index, int uid) => throw new NotImplementedException();

    public List<CachedMessageInfo>? GetPlayerOtherMessages(int index, int uid) => throw new NotImplementedException();

    public void BroadcastPlayerCachedMessage(int frame) => throw new NotImplementedException();

    public void BroadcastPlayerCachedMessage(PlayerChar player, int frame) => throw new NotImplementedException();

    public void NotifySpeedUpEnd(PlayerChar player) => throw new NotImplementedException();

    public bool CanSkipBattle() => throw new NotImplementedException();

    public void SkipBattle(PlayerChar player) => throw new NotImplementedException();
}
