using System.Net.Sockets;
using System.Threading;
using System.Threading.Tasks;
using SocketShared;

namespace HomeServer;

/// <summary>Frames on their way to one client. All that gathers before <see cref="Flush"/> leaves in one write.</summary>
sealed class Outbox(Socket socket)
{
    /// <summary>Bytes that a slow client may leave waiting.</summary>
    const int MostWaiting = 1 << 20;

    readonly Lock gate = new();
    byte[] waiting = new byte[1024], leaving = new byte[1024];
    // Bytes that wait, and how many of them may leave.
    int length, released;
    bool isLeaving;

    public bool IsFull => length > MostWaiting;

    public void Add(uint id, IMessage record)
    {
        var size = record.CalculateSize();
        if (size > RequestReader.MostBody) throw new InvalidOperationException($"{record.Descriptor.Name} has {size} bytes: cut it");
        lock (gate) record.WriteTo(Frame(id, size));
    }

    /// <summary>Adds a record that is encoded already, in two pieces.</summary>
    public void Add(uint id, ReadOnlySpan<byte> first, ReadOnlySpan<byte> second)
    {
        lock (gate)
        {
            var body = Frame(id, first.Length + second.Length);
            first.CopyTo(body);
            second.CopyTo(body[first.Length..]);
        }
    }

    public void Flush()
    {
        lock (gate)
        {
            released = length;
            if (isLeaving || length == 0) return;
            isLeaving = true;
        }
        _ = Send();
    }

    Span<byte> Frame(uint id, int size)
    {
        var needed = length + SocketHeader.Size + size;
        if (needed > waiting.Length) Array.Resize(ref waiting, Math.Max(needed, 2 * waiting.Length));
        FrameFormat.WriteMessageHead(waiting.AsSpan(length), id, (ushort)size);
        var body = waiting.AsSpan(length + SocketHeader.Size, size);
        length = needed;
        return body;
    }

    async Task Send()
    {
        try
        {
            while (true)
            {
                int count;
                lock (gate)
                {
                    isLeaving = released > 0;
                    if (!isLeaving) return;
                    (waiting, leaving) = (leaving, waiting);
                    (count, length, released) = (released, length - released, 0);
                    if (waiting.Length < length) waiting = new byte[leaving.Length];
                    leaving.AsSpan(count, length).CopyTo(waiting);
                }
                for (var sent = 0; sent < count;) sent += await socket.SendAsync(leaving.AsMemory(sent, count - sent), SocketFlags.None);
            }
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // The link's own receive hears of it, too, and says goodbye.
        }
    }
}
