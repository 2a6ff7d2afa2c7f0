using SocketShared;

/// <summary>One connection to a server, cut into frames. Once closed it stays closed: take a new one.</summary>
public class Tcp
{
    public enum TCPState
    {
        IDLE = 0,
        WAIT = 1,
        RUN = 2,
        CLOSE = 3,
    }

    /// <summary>Whether connecting is told to the log.</summary>
    public static Func<bool> IsLogEnabled { get; set; } = () => true;

    public ITcpOwner? protocol { get; set; }
    public TCPState state { get; private set; }
    public int Port { get; private set; }

    /// <summary>A write counts as under way for a tenth of a second of frame time at most.</summary>
    [Unbuilt] public bool IsSending => false;

    /// <returns>Whether an attempt has begun; the owner hears when the connection is up.</returns>
    [Unbuilt] public bool Connect(string address, int port, bool isDomain) => false;

    /// <summary>Writes one frame, which the caller may recycle at once.</summary>
    /// <returns>False when another one is still being written, or without a connection.</returns>
    [Unbuilt] public bool Write(SocketData socketData) => false;

    [Unbuilt] public bool Disconnect() => true;

    public bool IsConnected() => state == TCPState.RUN;

    public bool IsClosed() => state is TCPState.IDLE or TCPState.CLOSE;

    [Unbuilt] public bool CanSend() => false;

    [Unbuilt] public void ResetTCP() { }

    /// <param name="deltaTime">Seconds.</param>
    [Unbuilt] public void UpdateTime(float deltaTime) { }

    [Unbuilt] public static string ByteToHexStr(byte[]? bytes, int start, int length) => "";
}
