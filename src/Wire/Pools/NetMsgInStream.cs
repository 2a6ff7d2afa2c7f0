using Google.Protobuf;

namespace NetWork;

/// <summary>The body of one received record, ready for its parser.</summary>
public sealed class NetMsgInStream
{
    static readonly MsgPool<NetMsgInStream> Pool = new();

    bool isInPool;

    NetMsgInStream() => codedStream = new(memoryStream, true);

    public MemoryStream memoryStream { get; } = new();
    public CodedInputStream codedStream { get; private set; }

    public static void Initialize()
    {
        Pool.SetCreateAction(static () => new NetMsgInStream());
        Pool.SetRecycleAction(static s => s.memoryStream.SetLength(0));
        Pool.SetDisposeAction(static s => s.codedStream.Dispose());
    }

    public static NetMsgInStream Get()
    {
        var stream = Pool.Get() ?? new NetMsgInStream();
        stream.isInPool = false;
        return stream;
    }

    public static void Recycle(NetMsgInStream? obj)
    {
        if (obj == null || obj.isInPool) return;
        obj.isInPool = true;
        Pool.Recycle(obj, false);
    }

    public static void ClearPool() => Pool.ClearPool();

    /// <summary>Copies a body here, so that the next parse reads just that.</summary>
    public void Reset(byte[] data, int offset, int length)
    {
        memoryStream.SetLength(0);
        memoryStream.Write(data, offset, length);
        memoryStream.Position = 0;
        // A parser that failed or stopped early leaves its state behind.
        codedStream = new(memoryStream, true);
    }
}
