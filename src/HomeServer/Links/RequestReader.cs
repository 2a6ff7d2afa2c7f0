using CryptoUtility;
using SocketShared;

namespace HomeServer;

public enum FrameState
{
    /// <summary>Its rest is still on its way.</summary>
    Partial,
    Whole,
    /// <summary>What follows can't be trusted either.</summary>
    Broken,
}

/// <summary>Cuts what a client sends into requests.</summary>
/// <param name="isEnciphered">Refuse plain requests, but for empty ones.</param>
public sealed class RequestReader(bool isEnciphered)
{
    public const int MostBody = 4096;

    readonly byte[] buffer = new byte[2 * (SocketHeader.ClientSize + MostBody)];
    int start, end;

    /// <summary>Where the next bytes go. It always has room for the rest of a frame.</summary>
    public Memory<byte> Room
    {
        get
        {
            buffer.AsSpan(start, end - start).CopyTo(buffer);
            (start, end) = (0, end - start);
            return buffer.AsMemory(end);
        }
    }

    public void Add(int count) => end += count;

    /// <param name="record">Holds until <see cref="Room"/> is asked for again.</param>
    public FrameState Next(BlowFish? cipher, out uint id, out ReadOnlySpan<byte> record)
    {
        record = default;
        var rest = buffer.AsSpan(start, end - start);
        if (!FrameFormat.TryReadRequestHead(rest, out id, out var length, out var plainLength)) return FrameState.Partial;
        if (length > MostBody) return FrameState.Broken;
        if (rest.Length < SocketHeader.ClientSize + length) return FrameState.Partial;
        var body = rest.Slice(SocketHeader.ClientSize, length);
        start += SocketHeader.ClientSize + length;
        if (!isEnciphered || length == 0)
        {
            record = body;
            return length == plainLength ? FrameState.Whole : FrameState.Broken;
        }
        if (cipher == null || !cipher.TryDecrypt(body, plainLength, out var plain)) return FrameState.Broken;
        record = plain;
        return FrameState.Whole;
    }
}
