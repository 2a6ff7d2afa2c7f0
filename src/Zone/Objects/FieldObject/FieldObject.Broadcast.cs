using System.Diagnostics.CodeAnalysis;
using Google.Protobuf;

namespace ZoneServerLib;

public partial class FieldObject
{
    public virtual void BroadCast<T>(T msg) where T : class, IMessage<T> => throw new NotImplementedException();

    public void BroadCastAll<T>(T msg) where T : class, IMessage<T> => throw new NotImplementedException();

    public virtual void BroadCastRegionList<T>(T msg, Dictionary<int, Region> regions) where T : class, IMessage<T> => throw new NotImplementedException();

    /// <summary>Whether the record travels in the list that goes out once a frame; if so, wrapped for it.</summary>
    public bool CacheBroadcastMessage<T>(T msg, [NotNullWhen(true)] out MSG_GC_BROADCAST_INFO? info)
        where T : class, IMessage<T> => throw new NotImplementedException();

    /// <summary>The dungeon runs ahead of the display and holds this object's records back.</summary>
    public bool IsNeedCacheMessage() => throw new NotImplementedException();
}
