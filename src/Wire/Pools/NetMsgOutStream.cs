using Google.Protobuf;

namespace NetWork;

/// <summary>Takes one encoded record: write it to the coded stream, flush that, read the memory stream.</summary>
public sealed class NetMsgOutStream
{
    static readonly MsgPool<NetMsgOutStream> Pool = new();

    bool isInPool;

    NetMsgOutStream() => codedStream = new(memoryStream, true);

    public MemoryStream memoryStream { get; } = new();
    public CodedOutputStream codedStream { get; }

    public static void Initialize()
    {
        Pool.SetCreateAction(static () => new NetMsgOutStream());
        Pool.SetRecycleAction(static s => s.Reset());
        Pool.SetDisposeAction(static s => s.memoryStream.Dispose());
    }

    public static NetMsgOutStream Get()
    {
        var stream = Pool.Get() ?? new NetMsgOutStream();
        stream.isInPool = false;
        return stream;
    }

    public static void Recycle(NetMsgOutStream? obj)
    {
        if (obj == null || obj.isInPool) return;
        obj.isInPool = true;
        Pool.Recycle(obj, false);
    }

    public static void ClearPool() => Pool.ClearPool();

    // Flushing empties the coded stream's own buffer, also of a record that broke off.
    void Reset()
    {
        codedStream.Flush();
        memoryStream.SetLength(0);
    }
}
