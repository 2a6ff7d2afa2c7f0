using System.Buffers.Binary;
using System.IO;

/// <summary>A kept battle: one record after the other, each as length (2 bytes), message id (4) and body. All numbers begin with their low byte.</summary>
static class ReplayFile
{
    public const int Head = 6, LongestBody = ushort.MaxValue;

    /// <summary>A shorter file is damaged.</summary>
    public const int Shortest = 100;

    /// <summary>A single byte at the end belongs to nothing.</summary>
    public static bool HasMore(Stream file) => file.Position < file.Length - 1;

    /// <exception cref="EndOfStreamException">The file is cut off.</exception>
    public static (uint Id, byte[] Body) Read(Stream file)
    {
        Span<byte> head = stackalloc byte[Head];
        file.ReadExactly(head);
        var body = new byte[BinaryPrimitives.ReadUInt16LittleEndian(head)];
        file.ReadExactly(body);
        return (BinaryPrimitives.ReadUInt32LittleEndian(head[2..]), body);
    }

    public static void Write(Stream file, uint id, ReadOnlySpan<byte> body)
    {
        Span<byte> head = stackalloc byte[Head];
        BinaryPrimitives.WriteUInt16LittleEndian(head, checked((ushort)body.Length));
        BinaryPrimitives.WriteUInt32LittleEndian(head[2..], id);
        file.Write(head);
        file.Write(body);
    }
}
