/*
 * Keeps memory streams for reuse. Initialize has to run before Get, as it supplies the factory,
 * the reset on return and the disposal in ClearPool.
 */
namespace NetWork;

public sealed class NetMsgMemoryStream : IDisposable
{
    static readonly MsgPool<NetMsgMemoryStream> Pool = new();

    public MemoryStream memoryStream { get; } = new();

    public static void Initialize()
    {
        Pool.SetCreateAction(static () => new NetMsgMemoryStream());
        // Moves the position back to 0 as well, while the capacity stays for the next taker.
        Pool.SetRecycleAction(static s => s.memoryStream.SetLength(0));
        Pool.SetDisposeAction(static s => s.Dispose());
    }

    /// <returns>None before <see cref="Initialize"/>.</returns>
    public static NetMsgMemoryStream? Get() => Pool.Get();

    public static void Recycle(NetMsgMemoryStream? obj) => Pool.Recycle(obj, true);

    public static void ClearPool() => Pool.ClearPool();

    public void Dispose() => memoryStream.Dispose();
}
