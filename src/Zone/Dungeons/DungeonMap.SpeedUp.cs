/*
 * Holds messages back while the dungeon is simulated ahead of its display, and sends them when
 * their frame is shown. CachePlayerMessage files a message under SpeedUpFsmIndex and the player's
 * uid; BroadcastPlayerCachedMessage later looks up the same pair with the frame as index. Messages
 * that come as raw bytes have a store of their own, read through GetPlayerOtherMessages.
 * SetSpeedUp also puts off the kick of the players until the display has caught up.
 */
using Google.Protobuf;
using Message.IdGenerator;

namespace ZoneServerLib;

// Runs ahead of the display: a frame simulates several steps and shows the records of one.
public partial class DungeonMap
{
    // By step, then by player. What was sent stays.
    readonly DoubleDeapthListMap<int, int, CachedMessageWithId> cachedPlayerMessage = new();
    readonly DoubleDeapthListMap<int, int, CachedMessageInfo> cachedPlayerMessageOther = new();
    bool setedKickPlayerTime;

    /// <summary>The last one that was held back.</summary>
    protected MSG_ZGC_DUNGEON_REWARD? battleResultMessage;

    public bool IsSpeedUpDungeon { get; protected set; }
    public bool HadSpeedUp { get; protected set; }

    /// <summary>The step that is being simulated while the dungeon runs ahead; 0 before.</summary>
    public int SpeedUpFsmIndex { get; protected set; }

    public virtual void SetSpeedUp(bool value)
    {
        // HadSpeedUp stays true once set, even after a call with false. The long delay applies to
        // either value and keeps players from being kicked while frames are still to be shown.
        IsSpeedUpDungeon = value;
        HadSpeedUp |= value;
        kickDelayTime = NoKickDelay;
    }

    /// <summary>
    /// The flag alone is not enough: with a factor of 1 nothing is held back.
    /// </summary>
    public bool IsRealSpeedUp() => IsSpeedUpDungeon && DungeonLibrary.SkipBattleSpeedUp > 1;

    public virtual bool IsNeedCacheMessage() => IsRealSpeedUp() && State > DungeonState.Open;

    public bool CheckSpeedUp() => GetMapType() is ServerModels.Map.MapType.Arena or ServerModels.Map.MapType.CampDefense;

    public void CachePlayerMessage<T>(T msg, PlayerChar player) where T : class, IMessage<T>
    {
        cachedPlayerMessage.Add(SpeedUpFsmIndex, player.Uid, new CachedMessageWithId(msg, Id<T>.Value));
        if (msg is MSG_ZGC_DUNGEON_REWARD reward) battleResultMessage = reward;
    }

    public void CachePlayerMessage(
        PlayerChar player, byte[] array1, int offset1, int count1, byte[] array2, int offset2, int count2) =>
        cachedPlayerMessageOther.Add(
            SpeedUpFsmIndex, player.Uid, new CachedMessageInfo(array1, offset1, count1, array2, offset2, count2));

    public List<CachedMessageWithId>? GetPlayerMessages(int index, int uid) => cachedPlayerMessage[index, uid];

    public List<CachedMessageInfo>? GetPlayerOtherMessages(int index, int uid) => cachedPlayerMessageOther[index, uid];

    public void BroadcastPlayerCachedMessage(int frame)
    {
        foreach (var player in PcList.Values)
            BroadcastPlayerCachedMessage(player, frame);
    }

    public void BroadcastPlayerCachedMessage(PlayerChar player, int frame)
    {
        // The display has caught up with the simulation.
        if (SpeedUpFsmIndex > 0 && SpeedUpFsmIndex < frame && !setedKickPlayerTime)
        {
            setedKickPlayerTime = true;
            kickDelayTime = KickDelay;
        }
        // A frame without messages gives null, which counts as an empty list.
        foreach (var cached in GetPlayerMessages(frame, player.Uid) ?? [])
            ZoneHost.Inst.Write(cached.Id, cached.Message);
    }

    public void NotifySpeedUpEnd(PlayerChar player) => ZoneHost.Write(new MSG_ZGC_DUNGEON_SPEEDUP_END());

    public bool CanSkipBattle() => Model?.CanSkipBattle() ?? false;

    public void SkipBattle(PlayerChar player)
    {
        // Drops what was held for all players, not just this one; the reward in
        // battleResultMessage is kept.
        cachedPlayerMessage.Clear();
        cachedPlayerMessageOther.Clear();
    }
}
