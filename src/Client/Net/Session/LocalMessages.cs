using Google.Protobuf;

namespace NetWork;

/// <summary>Records that this machine makes itself, on their way to the client by the door of a server's.</summary>
sealed class LocalMessages
{
    readonly Queue<(uint Id, NetMsgInStream Stream)> queue = [];
    readonly Action<uint, NetMsgInStream> deliver;

    /// <param name="deliver">Takes the stream back.</param>
    public LocalMessages(Action<uint, NetMsgInStream> deliver)
    {
        this.deliver = deliver;
        // There may be no session that has done it.
        NetMsgInStream.Initialize();
        NetMsgOutStream.Initialize();
    }

    /// <summary>Encodes the record at once: it may be filled anew right afterwards.</summary>
    public void Write(uint id, IMessage record)
    {
        var encoded = NetMsgOutStream.Get();
        try
        {
            record.WriteTo(encoded.codedStream);
            encoded.codedStream.Flush();
            var body = encoded.memoryStream.ToArray();
            var stream = NetMsgInStream.Get();
            stream.Reset(body, 0, body.Length);
            queue.Enqueue((id, stream));
        }
        finally
        {
            NetMsgOutStream.Recycle(encoded);
        }
    }

    /// <summary>Also what is written meanwhile.</summary>
    public void Deliver()
    {
        while (queue.TryDequeue(out var message))
            try
            {
                deliver(message.Id, message.Stream);
            }
            catch (Exception e)
            {
                EngineLog.Error($"message {message.Id:x8} of this machine: {e}");
            }
    }

    public void Clear()
    {
        while (queue.TryDequeue(out var message)) NetMsgInStream.Recycle(message.Stream);
    }
}
