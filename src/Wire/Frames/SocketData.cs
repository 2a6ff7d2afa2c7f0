using NetWork;

namespace SocketShared;

/// <summary>One frame in memory, from a pool.</summary>
public class SocketData
{
    static readonly Stack<SocketData> objectStack = [];

    SocketData() { }

    public readonly SocketHeader header = new(0, 0, 0);

    /// <summary>Only the first <see cref="SocketHeader.length"/> bytes count.</summary>
    public readonly byte[] data = new byte[BufferSizes.Body];

    /// <summary>Copies the body, so the caller may use its array again at once.</summary>
    public static SocketData Get(uint id, byte[] packet_data, ushort length, ushort protobufLen) =>
        Get(id, packet_data.AsSpan(0, length), protobufLen);

    /// <inheritdoc cref="Get(uint, byte[], ushort, ushort)"/>
    public static SocketData Get(uint id, ReadOnlySpan<byte> body, ushort protobufLen)
    {
        if (body.Length > BufferSizes.Body) throw new ArgumentException($"a body of {body.Length} bytes is longer than {BufferSizes.Body}");
        SocketData? block;
        lock (objectStack)
            if (!objectStack.TryPop(out block) || block.data.Length < body.Length) block = new SocketData();
        block.header.msg = id;
        block.header.length = checked((ushort)body.Length);
        block.header.protobufLen = protobufLen;
        body.CopyTo(block.data);
        return block;
    }

    public static void Recycle(SocketData? socketData)
    {
        if (socketData == null) return;
        Array.Clear(socketData.data, 0, socketData.header.length);
        socketData.header.ClearData();
        lock (objectStack) objectStack.Push(socketData);
    }
}
