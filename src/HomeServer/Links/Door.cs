using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;

namespace HomeServer;

/// <summary>A port at which connections arrive.</summary>
sealed class Door : IDisposable
{
    /// <summary>From a taken port to the next one that is tried: a server needs three in a row.</summary>
    const int Step = 3;
    const int Tries = 10;

    readonly Socket listener;
    volatile bool isClosed;

    /// <param name="port">When somebody else has it, the next free one is taken, so that friends find the server there again. 0: any.</param>
    public Door(bool isOpen, int port, Action<Socket> welcome)
    {
        listener = Bind(isOpen, port);
        // Not on the thread that opens it, which may wait for a turn while a guest has it.
        Task.Run(() => Listen(welcome));
    }

    public int Port => ((IPEndPoint)listener.LocalEndPoint!).Port;

    public void Dispose()
    {
        isClosed = true;
        listener.Dispose();
    }

    /// <inheritdoc cref="Door(bool, int, Action{Socket})"/>
    public static Socket Bind(bool isOpen, int port)
    {
        var address = isOpen ? IPAddress.Any : IPAddress.Loopback;
        for (var i = 0; port > 0 && i < Tries && port + i * Step <= IPEndPoint.MaxPort; i++)
            if (TryListen(address, port + i * Step) is { } socket) return socket;
        return TryListen(address, 0) ?? throw new IOException("no free port");
    }

    static Socket? TryListen(IPAddress address, int port)
    {
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        try
        {
            socket.Bind(new IPEndPoint(address, port));
            socket.Listen(512);
            return socket;
        }
        catch (SocketException)
        {
            socket.Dispose();
            return null;
        }
    }

    async Task Listen(Action<Socket> welcome)
    {
        while (!isClosed)
        {
            Socket? guest = null;
            try
            {
                guest = await listener.AcceptAsync();
                welcome(guest);
            }
            catch (Exception error) when (error is SocketException or ObjectDisposedException)
            {
                // This one left again, or too many are here; others follow.
                guest?.Dispose();
                if (guest == null) await Task.Delay(20);
            }
        }
    }
}
