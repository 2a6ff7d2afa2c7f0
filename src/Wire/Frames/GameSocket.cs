using System.Net.Sockets;

/// <summary>How the sockets of both sides are set.</summary>
public static class GameSocket
{
    const int KeepAliveSeconds = 10, SilentSeconds = 20;

    /// <summary>Sends at once, and notices within half a minute when the other side has vanished.</summary>
    public static Socket Prepare(Socket socket)
    {
        socket.NoDelay = true;
        socket.SetSocketOption(SocketOptionLevel.Socket, SocketOptionName.KeepAlive, true);
        socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveTime, KeepAliveSeconds);
        socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveInterval, KeepAliveSeconds / 2);
        socket.SetSocketOption(SocketOptionLevel.Tcp, SocketOptionName.TcpKeepAliveRetryCount, 2);
        // Keep-alive rests while sent bytes wait for their receipt; TCP_USER_TIMEOUT, in milliseconds, does not.
        if (OperatingSystem.IsLinux()) socket.SetRawSocketOption(6, 18, BitConverter.GetBytes(SilentSeconds * 1000));
        return socket;
    }
}
