using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;
using CryptoUtility;
using Message.IdGenerator;
using SocketShared;

namespace HomeServer;

/// <summary>One connection. Each request waits for its turn, and the next one for its answer, so who sends too much waits.</summary>
sealed class Link : IListener
{
    /// <summary>Seconds without any frame; a client that loads a place answers nothing. Where a login is needed, nothing counts before it.</summary>
    const double MostSilence = 60;
    const double BeatEvery = 10;
    /// <summary>Tokens that opened nothing. Whoever tries on must come again, and wait for another key.</summary>
    const int MostMisses = 3;

    readonly Socket socket;
    readonly Desk desk;
    readonly Turns turns;
    readonly HomeClock clock;
    readonly RequestReader reader;
    readonly Outbox outbox;
    BlowFish? cipher;
    double heardAt, beatAt;
    int beats, misses;
    bool hasComplained;

    public Link(Socket socket, Desk desk, Turns turns, HomeClock clock)
    {
        (this.socket, this.desk, this.turns, this.clock) = (socket, desk, turns, clock);
        reader = new(desk.IsEnciphered);
        outbox = new(socket);
        heardAt = beatAt = clock.Now;
        Address = ((IPEndPoint)socket.LocalEndPoint!).Address;
        Guest = ((IPEndPoint)socket.RemoteEndPoint!).Address;
        KeepAlive.Prepare(socket);
    }

    /// <summary>Of this machine, as far as it knows.</summary>
    public IPAddress Address { get; }

    /// <summary>From where the client comes; others may share it.</summary>
    public IPAddress Guest { get; }
    public bool HasAskedForKey { get; set; }

    /// <summary>Whose it is, once logged in at the gate.</summary>
    public Account? Account { get; set; }
    public IPlayer? Player { get; set; }
    public int Echoes { get; set; }
    public bool IsClosed { get; private set; }

    public async Task Listen()
    {
        try
        {
            while (await socket.ReceiveAsync(reader.Room, SocketFlags.None) is > 0 and var count)
            {
                reader.Add(count);
                FrameState last;
                do
                {
                    using (await turns.Take(Guest)) last = Take();
                    // To the back of all that waits for a thread: who never stops sending would keep this one.
                    await Task.Yield();
                }
                while (last == FrameState.Whole);
                if (last == FrameState.Broken) break;
            }
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // The client is gone, as after an empty receive.
        }
        finally
        {
            using (await turns.Take(Guest)) Close();
        }
    }

    /// <summary>Tells the client its key, by which all that it sends from then on is read.</summary>
    public async Task Encipher(BlowFish key, MSG_GC_BLOWFISHKEY record)
    {
        using (await turns.Take(Guest))
        {
            cipher = key;
            Send(record);
            outbox.Flush();
        }
    }

    public void Send<T>(T record) where T : IMessage<T>
    {
        if (!IsClosed) outbox.Add(Id<T>.Value, record);
    }

    public void Send(uint id, ReadOnlySpan<byte> first, ReadOnlySpan<byte> second)
    {
        if (!IsClosed) outbox.Add(id, first, second);
    }

    /// <summary>Lets go what was sent, keeps the connection awake and ends it when it is dead.</summary>
    public void Step()
    {
        var now = clock.Now;
        if (now - heardAt > MostSilence || outbox.IsFull)
        {
            Close();
            return;
        }
        if (now - beatAt >= BeatEvery)
        {
            beatAt = now;
            Beat();
        }
        outbox.Flush();
    }

    /// <summary>Sends a sign of life, which the client echoes.</summary>
    /// <returns>Once so many <see cref="Echoes"/> came, all that was sent before has arrived.</returns>
    public int Beat()
    {
        desk.Beat(this);
        return ++beats;
    }

    public void Close()
    {
        if (IsClosed) return;
        IsClosed = true;
        socket.Dispose();
        desk.Leave(this);
    }

    /// <summary>A token opened nothing.</summary>
    public void Miss()
    {
        if (++misses >= MostMisses) Close();
    }

    /// <summary>One line for each connection: whoever sends nonsense sends a lot of it.</summary>
    public void Complain(string text)
    {
        if (!hasComplained) desk.Log(text);
        hasComplained = true;
    }

    FrameState Take()
    {
        if (IsClosed) return FrameState.Broken;
        var state = reader.Next(cipher, out var id, out var record);
        if (state == FrameState.Broken) Complain($"[HomeServer] a broken frame, request {id:x}: connection closed");
        else if (state == FrameState.Partial) outbox.Flush();
        else
        {
            if (Account != null || !desk.NeedsLogin) heardAt = clock.Now;
            desk.Take(this, id, record);
        }
        return state;
    }
}
