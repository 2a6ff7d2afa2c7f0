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
        if (IsNeedCacheMessage())
            CurDungeon?.CachePlayerMessage(msg, this);
        else
            ZoneHost.Write(msg);
    }

    public void SendErrorCodeMsg(ErrorCode errorType) => throw new NotImplementedException();

    public void SendErrorCodeMsg(int errorType) => throw new NotImplementedException();

    public void SendStartFightingMsg(bool first) => throw new NotImplementedException();

    public void NotifyRevived() => throw new NotImplementedException();

    public void Request_BattleDungeonData() => throw new NotImplementedException();

    public void SendCatchedBroadcastPacket() => throw new NotImplementedException();

    public void GetSimpleInfo(MSG_GC_CHAR_SIMPLE_INFO info) => throw new NotImplementedException();

    public override void BroadcastSimpleInfo() => throw new NotImplementedException();

    public void NotifyMyselfFieldObjectIn(IFieldObjectContainer container, bool isBorn) => throw new NotImplementedException();

    public Hero_Nature GetNature(HeroInfo heroInfo) => throw new NotImplementedException();
}
