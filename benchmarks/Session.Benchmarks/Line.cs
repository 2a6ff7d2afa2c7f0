using System;
using System.Net;
using System.Net.Sockets;
using System.Threading;

namespace Session.Benchmarks;

/// <summary>Two connected sockets on this machine.</summary>
sealed class Line : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public Line() => listener.Start();

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;
    public Socket Far { get; private set; } = null!;

    public void Accept()
    {
        Far = listener.AcceptSocket();
        Far.NoDelay = true;
    }

    public Socket Open()
    {
        Socket near = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        near.Connect(IPAddress.Loopback, Port);
        Accept();
        return near;
    }

    /// <summary>Throws away that many bytes beside the caller.</summary>
    public Thread Swallow(long count) => Start(() =>
    {
        var buffer = new byte[1 << 16];
        while (count > 0) count -= Far.Receive(buffer);
    });

    /// <param name="handled">How many the other side is through with; it never has more than five thousand before it.</param>
    public Thread Repeat(byte[] frame, int count, Func<int> handled) => Start(() =>
    {
        for (var i = 0; i < count; i++)
        {
            while (i - handled() > 5000) Thread.Yield();
            Far.Send(frame);
        }
    });

    public void Dispose()
    {
        Far.Dispose();
        listener.Dispose();
    }

    static Thread Start(Action work)
    {
        Thread thread = new(() => work());
        thread.Start();
        return thread;
    }
}
