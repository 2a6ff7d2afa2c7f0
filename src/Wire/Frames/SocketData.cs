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
    public static SocketData Get(uint id, byte[] packet_data, ushort length, ushort protobufLen)
    {
        if (length > BufferSizes.Body) throw new ArgumentException($"a body of {length} bytes is longer than {BufferSizes.Body}", nameof(length));
        SocketData? block;
        lock (objectStack)
            if (!objectStack.TryPop(out block)) block = new SocketData();
        block.header.msg = id;
        block.header.length = length;
        block.header.protobufLen = protobufLen;
        Array.Copy(packet_data, block.data, length);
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
