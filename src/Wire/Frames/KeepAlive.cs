using System.Net.Sockets;

namespace SocketShared;

/// <summary>Lets either side of a connection notice within half a minute that it died silently.</summary>
public static class KeepAlive
{
    const int Idle = 10, Patience = 20_000;

    public static void Prepare(Socket socket)
    {
        socket.NoDelay = true;
        socket.SetSocketOption(SocketOptionLevel.Socket, SocketOptionName.KeepAlive, true);
        socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveTime, Idle);
        socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveInterval, Idle / 2);
        socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveRetryCount, 2);
        // Keep-alive rests while sent bytes wait for their receipt; Linux has TCP_USER_TIMEOUT (ms) for that.
        if (OperatingSystem.IsLinux()) socket.SetRawSocketOption(6, 18, BitConverter.GetBytes(Patience));
    }
}
