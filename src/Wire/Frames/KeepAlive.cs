using System.Net.Sockets;
using System.Threading;
using Logger;

namespace SocketShared;

/// <summary>Lets either side of a connection notice within half a minute that it died silently.</summary>
public static class KeepAlive
{
    const int Idle = 10, Patience = 20_000;

    static readonly Action<Socket>[] options =
    [
        static socket => socket.NoDelay = true,
        static socket => socket.SetSocketOption(SocketOptionLevel.Socket, SocketOptionName.KeepAlive, true),
        static socket => socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveTime, Idle),
        static socket => socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveInterval, Idle / 2),
        static socket => socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveRetryCount, 2),
        static socket =>
        {
            // Keep-alive rests while sent bytes wait for their receipt; Linux has TCP_USER_TIMEOUT (ms) for that.
            if (OperatingSystem.IsLinux()) socket.SetRawSocketOption(6, 18, BitConverter.GetBytes(Patience));
        },
    ];

    static int isTold;

    public static void Prepare(Socket socket)
    {
        foreach (var set in options)
            try
            {
                set(socket);
            }
            catch (SocketException e)
            {
                // Not every system knows each of them, and the connection works without. Said once: guests could fill the log.
                if (Interlocked.Exchange(ref isTold, 1) == 0) PlatformLog.Write("socket option: " + e.Message);
            }
    }
}
