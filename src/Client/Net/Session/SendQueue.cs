using System.IO;
using CryptoUtility;
using Google.Protobuf;
using SocketShared;

namespace NetWork;

/// <summary>Encodes requests and writes them in their order.</summary>
/// <remarks>Under its lock nobody may want the connection's.</remarks>
sealed class SendQueue
{
    /// <summary>Far more than anybody sends until a dead link is noticed.</summary>
    const int Most = 5_000;

    readonly Queue<SocketData> mSendQueue = [];
    int unsaid;
    volatile bool isFull;

    /// <summary>A server that takes nothing has asked for more than there is room for.</summary>
    public bool IsFull => isFull;

    /// <summary>The server hangs up on whoever says anything in the clear. What is said before the key is there is dropped.</summary>
    public bool IsEnciphered { get; set; }

    public UnansweredDeeds Deeds { get; } = new();

    public void Send(Tcp tcp, BlowFish? cipher, uint id, IMessage record)
    {
        var stream = NetMsgOutStream.Get();
        try
        {
            record.WriteTo(stream.codedStream);
            stream.codedStream.Flush();
            var plain = stream.memoryStream;
            Add(tcp, id, plain.GetBuffer().AsSpan(0, (int)plain.Length), plain.Length == 0 ? null : cipher?.Encrypt_CBC(plain));
        }
        catch (Exception e)
        {
            EngineLog.Error("[Protocol Send] message： " + e.Message);
        }
        finally
        {
            NetMsgOutStream.Recycle(stream);
        }
    }

    public void Send(Tcp tcp, BlowFish? cipher, uint id, byte[] record)
    {
        try
        {
            Add(tcp, id, record, record.Length == 0 ? null : cipher?.Encrypt_CBC_BTM(record));
        }
        catch (Exception e)
        {
            EngineLog.Error($"[Protocol Send] request {id} of {record.Length} bytes: {e.Message}");
        }
    }

    /// <summary>Writes what waits, as far as the connection takes it.</summary>
    public void Flush(Tcp tcp)
    {
        lock (mSendQueue)
            while (mSendQueue.TryPeek(out var block) && tcp.Write(block)) SocketData.Recycle(mSendQueue.Dequeue());
    }

    /// <summary>What is left was meant for a lost connection, and perhaps encrypted for it.</summary>
    public void Clear()
    {
        lock (mSendQueue)
        {
            while (mSendQueue.TryDequeue(out var block)) SocketData.Recycle(block);
            (unsaid, isFull) = (0, false);
        }
    }

    void Add(Tcp tcp, uint id, ReadOnlySpan<byte> plain, MemoryStream? encrypted)
    {
        using (encrypted)
        {
            Deeds.OnRequest(id, plain, tcp.IsConnected());
            var body = encrypted == null ? plain : encrypted.GetBuffer().AsSpan(0, (int)encrypted.Length);
            var block = SocketData.Get(id, body, (ushort)plain.Length);
            var isClear = IsEnciphered && encrypted == null && plain.Length > 0;
            lock (mSendQueue)
            {
                if (isClear) unsaid++;
                isFull |= mSendQueue.Count + unsaid >= Most;
                // Without a connection it is dropped.
                if (tcp.IsConnected() && !isFull && !isClear) mSendQueue.Enqueue(block);
                else SocketData.Recycle(block);
                Flush(tcp);
            }
        }
    }
}
