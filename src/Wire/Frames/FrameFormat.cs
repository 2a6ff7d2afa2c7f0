using System.Buffers.Binary;

namespace SocketShared;

/// <summary>The heads of frames, as both sides write and read them. The body follows at once.</summary>
public static class FrameFormat
{
    /// <param name="protobufLen">Length of the record before encryption.</param>
    public static void WriteRequestHead(Span<byte> target, uint msg, ushort length, ushort protobufLen)
    {
        BinaryPrimitives.WriteUInt16LittleEndian(target, length);
        BinaryPrimitives.WriteUInt16LittleEndian(target[2..], protobufLen);
        BinaryPrimitives.WriteUInt32LittleEndian(target[4..], msg);
    }

    /// <returns>Whether the head is there in full; the body may still be on its way.</returns>
    public static bool TryReadRequestHead(ReadOnlySpan<byte> data, out uint msg, out ushort length, out ushort protobufLen)
    {
        (msg, length, protobufLen) = (0, 0, 0);
        if (data.Length < SocketHeader.ClientSize) return false;
        length = BinaryPrimitives.ReadUInt16LittleEndian(data);
        protobufLen = BinaryPrimitives.ReadUInt16LittleEndian(data[2..]);
        msg = BinaryPrimitives.ReadUInt32LittleEndian(data[4..]);
        return true;
    }

    /// <summary>Of what the server sends.</summary>
    public static void WriteMessageHead(Span<byte> target, uint msg, ushort length)
    {
        BinaryPrimitives.WriteUInt16LittleEndian(target, length);
        BinaryPrimitives.WriteUInt32LittleEndian(target[2..], msg);
    }

    /// <inheritdoc cref="TryReadRequestHead"/>
    public static bool TryReadMessageHead(ReadOnlySpan<byte> data, out uint msg, out ushort length)
    {
        (msg, length) = (0, 0);
        if (data.Length < SocketHeader.Size) return false;
        length = BinaryPrimitives.ReadUInt16LittleEndian(data);
        msg = BinaryPrimitives.ReadUInt32LittleEndian(data[2..]);
        return true;
    }
}
