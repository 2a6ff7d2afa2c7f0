using System;
using System.Collections.Generic;

namespace Scripting;

/// <summary>Bytes that cross to scripts as a byte string: the first Count of Array.</summary>
public struct LuaByteBuffer(byte[] array, int count)
{
    public const int PooledSize = 4096;
    static readonly Stack<LuaByteBuffer> free = [];

    public bool InPool;
    public byte[] Array = array;
    public int Count = count;

    public LuaByteBuffer(byte[] array) : this(array, array.Length) { }

    public readonly ReadOnlySpan<byte> Span => Array.AsSpan(0, Count);

    /// <summary>A copy in a reused buffer; one that does not fit gets a buffer of its own size.</summary>
    public static LuaByteBuffer Take(ReadOnlySpan<byte> bytes)
    {
        var buffer = bytes.Length > PooledSize ? new(new byte[bytes.Length])
            : free.TryPop(out var reused) ? reused : new(new byte[PooledSize]);
        bytes.CopyTo(buffer.Array);
        buffer.InPool = false;
        buffer.Count = bytes.Length;
        return buffer;
    }

    public static void Return(LuaByteBuffer buffer)
    {
        if (buffer.InPool || buffer.Array.Length != PooledSize) return;
        buffer.Array.AsSpan(0, buffer.Count).Clear();
        free.Push(new(buffer.Array, 0) { InPool = true });
    }
}
