namespace NetWork;

/// <summary>The body of one received record, ready for its responder.</summary>
public sealed class NetMsgInStream
{
    static readonly MsgPool<NetMsgInStream> Pool = new();

    bool isInPool;

    NetMsgInStream() { }

    public BodyReader codedStream { get; } = new();

    public static void Initialize()
    {
        Pool.SetCreateAction(static () => new NetMsgInStream());
        Pool.SetRecycleAction(static s => s.Reset([], 0, 0));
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

    /// <summary>Points to a body, so that the next parse reads just that. The bytes must stay until then.</summary>
    public void Reset(byte[] data, int offset, int length) => codedStream.Reset(data, offset, length);
}
