using System.IO;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using SocketShared;

namespace NetWork;

/// <summary>Messages between the connection's thread and the frame that handles them.</summary>
sealed class ReceivedMessages
{
    /// <summary>Minutes of a crowded town; each takes 4 KB until a frame handles it.</summary>
    const int Most = 50_000;

    readonly Queue<SocketData> messageQueue = [], loginMsgCacheQueue = [];
    bool isCacheLoginMsg;
    volatile bool isFlooded;

    /// <summary>Too many came.</summary>
    public bool IsFlooded => isFlooded;

    /// <summary>Called by the connection's thread.</summary>
    /// <exception cref="InvalidDataException">Too many wait; the connection ends with it.</exception>
    public void Add(SocketData msg)
    {
        lock (loginMsgCacheQueue)
            if (isCacheLoginMsg && msg.header.msg != Id<MSG_GC_ENTER_WORLD>.Value)
            {
                Enqueue(loginMsgCacheQueue, msg);
                return;
            }
        lock (messageQueue) Enqueue(messageQueue, msg);
    }

    /// <summary>Forgets all, and holds nothing back any more: the server that said it is left.</summary>
    public void Clear()
    {
        // Not back into their pool, which would keep the memory of a flood.
        lock (loginMsgCacheQueue)
        {
            isCacheLoginMsg = false;
            loginMsgCacheQueue.Clear();
        }
        lock (messageQueue) messageQueue.Clear();
        isFlooded = false;
    }

    /// <summary>Holds back what arrives from now on, but for the entry into the world.</summary>
    public void Hold(bool isCache)
    {
        lock (loginMsgCacheQueue) isCacheLoginMsg = isCache;
    }

    /// <summary>Hands on what was held back, unless it still has to wait.</summary>
    public void FlushHeld()
    {
        lock (loginMsgCacheQueue)
        {
            if (isCacheLoginMsg) return;
            while (loginMsgCacheQueue.TryDequeue(out var msg))
                lock (messageQueue) messageQueue.Enqueue(msg);
        }
    }

    /// <summary>Handles all that has arrived; after a failure the rest waits for the next frame.</summary>
    public void Drain(Func<uint, BodyReader, bool> handle)
    {
        // What arrives meanwhile waits, so a flood can't hold the frame for ever.
        lock (messageQueue)
        {
            while (messageQueue.TryDequeue(out var msg))
            {
                var stream = NetMsgInStream.Get();
                try
                {
                    stream.Reset(msg.data, 0, msg.header.length);
                    handle(msg.header.msg, stream.codedStream);
                }
                catch (Exception e)
                {
                    EngineLog.Error("[Network] To String: " + e);
                    return;
                }
                finally
                {
                    NetMsgInStream.Recycle(stream);
                    SocketData.Recycle(msg);
                }
            }
        }
    }

    void Enqueue(Queue<SocketData> queue, SocketData msg)
    {
        if (queue.Count >= Most)
        {
            isFlooded = true;
            throw new InvalidDataException($"more than {Most} messages wait");
        }
        queue.Enqueue(msg);
    }
}
