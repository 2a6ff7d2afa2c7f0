using Google.Protobuf;

namespace ZoneServerLib;

public partial class PlayerChar
{
    /// <summary>Records of other objects, sent in one piece once a frame.</summary>
    public MSG_GC_BROADCAST_LIST BroadcastList { get; } = new();

    /// <summary>The one way to the player: to the client at once, or into the dungeon's keeping.</summary>
    /// <remarks>Name the record by its own type: its id comes from there.</remarks>
    public void Write<T>(T msg) where T : class, IMessage<T>
    {
        if (IsNeedCacheMessage()) CurDungeon?.CachePlayerMessage(msg, this);
        else
            ZoneHost.Write(msg);
    }

    public void SendErrorCodeMsg(ErrorCode errorType) => SendErrorCodeMsg((int)errorType);

    public void SendErrorCodeMsg(int errorType) => Write(new MSG_ZGC_ERROR_CODE { ErrorCode = errorType });

    public void SendStartFightingMsg(bool first) => Write(new MSG_ZGC_STARTFIGHTING { FirstStart = first });

    public void NotifyRevived() => Write(new MSG_ZGC_REVIVE());

    public void Request_BattleDungeonData()
    {
        if (CurDungeon?.BattleDataManager is { } battleData) Write(battleData.GenerateBattleDataMsg(uid));
    }

    public void SendCatchedBroadcastPacket()
    {
        var entries = BroadcastList.List;
        if (entries.Count == 0) return;
        var limit = GameConfig.BroadcastLimit;
        if (limit > 0 && entries.Count > limit)
            for (var first = 0; first < entries.Count; first += limit)
                Write(CopyBroadcasts(first, Math.Min(limit, entries.Count - first)));
        else
            // A dungeon that holds it back keeps the record itself, and this one is filled again.
            Write(IsNeedCacheMessage() ? CopyBroadcasts(0, entries.Count) : BroadcastList);
        entries.Clear();
    }

    public void GetSimpleInfo(MSG_GC_CHAR_SIMPLE_INFO info)
    {
        var position = Position;
        info.InstanceId = instanceId;
        info.Name = Name;
        info.Level = Level;
        info.HeroId = HeroId;
        info.PosX = position.x;
        info.PosY = position.y;
        info.Angle = GenAngle;
        info.Sex = Sex;
        info.IsVisable = IsVisable;
        info.Uid = uid;
        info.Hp = GetHp();
        info.MaxHp = GetMaxHp();
        info.InRealBody = InRealBody;
        if (!IsMoving) return;
        info.DestX = moveHandler.MoveToPosition.x;
        info.DestY = moveHandler.MoveToPosition.y;
        info.Speed = moveHandler.MoveSpeed;
    }

    public override void BroadcastSimpleInfo()
    {
        var info = new MSG_GC_CHAR_SIMPLE_INFO();
        GetSimpleInfo(info);
        BroadCast(info);
    }

    /// <summary>A player is no source of news for single regions.</summary>
    public override void BroadCastRegionList<T>(T msg, Dictionary<int, Region> regions) { }

    MSG_GC_BROADCAST_LIST CopyBroadcasts(int first, int count)
    {
        var copy = new MSG_GC_BROADCAST_LIST();
        for (var i = first; i < first + count; i++)
            copy.List.Add(BroadcastList.List[i]);
        return copy;
    }
}
