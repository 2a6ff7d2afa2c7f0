using System;
using System.Buffers.Binary;
using System.IO;
using System.Security.Cryptography;
using Google.Protobuf;

namespace Battle;

/// <summary>Keeps what a battle sent: always its hash, on demand the records, or the first one that differs from an earlier log.</summary>
public sealed class RecordLog(Stream? kept = null, Stream? expected = null) : IDisposable
{
    readonly IncrementalHash hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
    readonly byte[] head = new byte[8];
    byte[] buffer = new byte[4096], other = new byte[4096];
    string? difference;

    public int Count { get; private set; }

    /// <summary>The first record that is not as in the earlier log. Ask at the end: one that never came counts, too.</summary>
    public string? Difference => difference ?? (expected != null && expected.Position < expected.Length ? $"record {Count}, which is missing" : null);

    public void Add(uint id, IMessage record)
    {
        var size = record.CalculateSize();
        if (size > buffer.Length) buffer = new byte[size * 2];
        record.WriteTo(buffer.AsSpan(0, size));
        BinaryPrimitives.WriteUInt32LittleEndian(head, id);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(4), size);
        hash.AppendData(head);
        hash.AppendData(buffer, 0, size);
        kept?.Write(head);
        kept?.Write(buffer, 0, size);
        if (expected != null && difference == null && !IsExpected(size)) difference = $"record {Count}, {record.Descriptor.Name}: {record}";
        Count++;
    }

    public string Hash() => Convert.ToHexString(hash.GetCurrentHash().AsSpan(0, 8)).ToLowerInvariant();

    public void Dispose()
    {
        hash.Dispose();
        kept?.Dispose();
        expected?.Dispose();
    }

    bool IsExpected(int size)
    {
        Span<byte> otherHead = stackalloc byte[8];
        if (expected!.ReadAtLeast(otherHead, 8, false) < 8 || !otherHead.SequenceEqual(head)) return false;
        if (size > other.Length) other = new byte[size * 2];
        return expected.ReadAtLeast(other.AsSpan(0, size), size, false) == size && other.AsSpan(0, size).SequenceEqual(buffer.AsSpan(0, size));
    }
}
