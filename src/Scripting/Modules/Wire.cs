/*
 * Reads and writes varints, fixed-size values and length-prefixed blocks. The reader moves a
 * position through a borrowed span, and its slices point into the same bytes. The writer appends
 * to a buffer it keeps between uses, and a block is written first and given its length by
 * CloseBlock.
 */
using System;

namespace Scripting.Modules;

/// <summary>Reads the wire format of protocol records. Throws where the bytes end too early.</summary>
ref struct WireReader(ReadOnlySpan<byte> bytes)
{
    readonly ReadOnlySpan<byte> bytes = bytes;
    int at;

    public readonly bool AtEnd => at >= bytes.Length;

    /// <summary>
    /// Seven bits per byte, lowest first: AC 02 is 44 + (2 &lt;&lt; 7) = 300. More than ten bytes
    /// is an error.
    /// </summary>
    public ulong Varint()
    {
        // Most numbers take one byte.
        if (at < bytes.Length && bytes[at] < 0x80) return bytes[at++];
        ulong value = 0;
        for (var shift = 0; shift < 70; shift += 7)
        {
            if (at >= bytes.Length) throw Truncated();
            var part = bytes[at++];
            value |= (ulong)(part & 0x7F) << shift;
            if (part < 0x80) return value;
        }
        throw new ScriptArgumentException("the record holds a malformed number");
    }

    public ReadOnlySpan<byte> Take(int count)
    {
        // Compares with what is left, as adding count to the position could overflow.
        if (count < 0 || count > bytes.Length - at) throw Truncated();
        at += count;
        return bytes.Slice(at - count, count);
    }

    /// <summary>
    /// A huge length is capped before the cast, which could otherwise turn it negative or small;
    /// Take then rejects it.
    /// </summary>
    public ReadOnlySpan<byte> Block() => Take((int)Math.Min(Varint(), int.MaxValue));

    public void Skip(int wireType)
    {
        switch (wireType)
        {
            case 0: Varint(); break;
            case 1: Take(8); break;
            case 2: Block(); break;
            case 5: Take(4); break;
            default: throw new ScriptArgumentException($"the record holds an unknown wire type {wireType}");
        }
    }

    static ScriptArgumentException Truncated() => new("the record is cut short");
}

/// <summary>Writes the wire format into one growing buffer.</summary>
sealed class WireWriter
{
    byte[] bytes = new byte[1024];

    public int Length { get; private set; }
    /// <summary>
    /// A view of the buffer, to be used before the next write or Clear.
    /// </summary>
    public ReadOnlySpan<byte> Written => bytes.AsSpan(0, Length);

    public void Clear() => Length = 0;

    public void Varint(ulong value)
    {
        // Ten bytes hold 64 bits at seven per byte.
        var room = Room(10);
        var count = 0;
        for (; value >= 0x80; value >>= 7) room[count++] = (byte)(value | 0x80);
        room[count++] = (byte)value;
        Length += count;
    }

    public void Raw(ReadOnlySpan<byte> value)
    {
        value.CopyTo(Room(value.Length));
        Length += value.Length;
    }

    /// <summary>Puts the length of what was written since then in front of it.</summary>
    public void CloseBlock(int start)
    {
        var size = Length - start;
        Varint((ulong)size);
        var prefix = Length - start - size;
        // Varint appended the length after the body. It is saved here because moving the body
        // right overwrites it: a 300-byte body moves by two.
        Span<byte> head = stackalloc byte[prefix];
        bytes.AsSpan(start + size, prefix).CopyTo(head);
        bytes.AsSpan(start, size).CopyTo(bytes.AsSpan(start + prefix));
        head.CopyTo(bytes.AsSpan(start));
    }

    /// <summary>
    /// Does not advance Length; callers do so after writing.
    /// </summary>
    Span<byte> Room(int count)
    {
        if (Length + count > bytes.Length) Array.Resize(ref bytes, Math.Max(bytes.Length * 2, Length + count));
        return bytes.AsSpan(Length, count);
    }
}
