using NetWork;
using SocketShared;

/// <summary>Cuts what a server sends into frames.</summary>
public sealed class FrameReader
{
    readonly byte[] transferred = new byte[BufferSizes.Receive];

    /// <summary>Bytes of a frame that isn't complete yet.</summary>
    int offset;

    /// <summary>Where the next bytes belong.</summary>
    public Memory<byte> Free => transferred.AsMemory(offset);

    /// <summary>Takes the bytes just written to <see cref="Free"/>.</summary>
    /// <exception cref="ArgumentException">A frame is too long; nothing after it can be read.</exception>
    public void ParsePacket(int received_length, Action<SocketData> onMessage)
    {
        ReadOnlySpan<byte> data = transferred.AsSpan(0, offset + received_length);
        while (FrameFormat.TryReadMessageHead(data, out var msg, out var length))
        {
            var size = SocketHeader.Size + length;
            if (length > BufferSizes.Body || size > transferred.Length) throw new ArgumentException($"message {msg} has {length} bytes, more than {BufferSizes.Body}");
            if (data.Length < size) break;
            onMessage(SocketData.Get(msg, data[SocketHeader.Size..size], 0));
            data = data[size..];
        }
        data.CopyTo(transferred);
        offset = data.Length;
    }
}
