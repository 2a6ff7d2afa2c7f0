/*
 * Reports a loaded map and its channel with a record borrowed from a pool.
 */
namespace NetWork;

static class MapLoadingDoneRequest
{
    public static void Send(int mapId, int channel)
    {
        var record = NetMsgPoolManager.REQ_MapLoadingDonePool.Get();
        (record.MapId, record.Channel) = (mapId, channel);
        // True means that a local battle has kept the record; recycled then, it could be handed
        // out again while still in use.
        if (!NET.Send(record)) NetMsgPoolManager.REQ_MapLoadingDonePool.Recycle(record);
    }
}
