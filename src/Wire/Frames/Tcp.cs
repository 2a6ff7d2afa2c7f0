using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;
using Logger;
using NetWork;
using SocketShared;

/// <summary>One connection to a server, cut into frames. Once closed it stays closed: take a new one.</summary>
public class Tcp
{
    const float mSendTick = 0.1f;

    readonly object writing = new();
    Socket? socket;
    SocketData? mSocketData;
    byte[] mSendBuffer = new byte[SocketHeader.ClientSize + BufferSizes.Body];
    bool mIsSending;
    float mElapsedSendTime = 10;
    volatile TCPState mState;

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
    public TCPState state { get => mState; private set => mState = value; }
    public int Port { get; private set; }

    /// <summary>A write counts as under way for a tenth of a second of frame time at most.</summary>
    public bool IsSending => mIsSending && mElapsedSendTime < mSendTick;

    /// <param name="isDomain">Whether the address may be a name, which is then looked up at once: that can take seconds.</param>
    /// <returns>Whether an attempt has begun; the owner hears when the connection is up.</returns>
    public bool Connect(string address, int port, bool isDomain)
    {
        Port = port;
        if (protocol is not { } owner) return false;
        lock (owner)
        {
            if (socket != null || state != TCPState.IDLE) return false;
            try
            {
                var ip = isDomain ? HostAddress.FindAsync(address).GetAwaiter().GetResult() : address;
                if (ip == null) throw new ArgumentException("no address");
                IPv6SupportMidleware.getIPType(ip, port.ToString(), out var serverIp, out var family);
                if (serverIp == "") serverIp = ip;
                var target = new IPEndPoint(IPAddress.Parse(serverIp), port);
                socket = new(family, SocketType.Stream, ProtocolType.Tcp);
                KeepAlive.Prepare(socket);
                if (IsLogEnabled()) PlatformLog.Write($"Socket AddressFamily :{family} Host:{address} ServerIp:{serverIp} port {port}");
                state = TCPState.WAIT;
                // Beside the caller: a connection that is up at once would be read on its thread.
                var opened = socket;
                _ = Task.Run(() => Run(opened, target, owner));
                return true;
            }
            catch (Exception e)
            {
                PlatformLog.Write("TryConnect Exception : " + e.Message);
                Disconnect();
                return false;
            }
        }
    }

    /// <summary>Writes one frame, which the caller may recycle at once.</summary>
    /// <returns>False when another one is still being written, or without a connection.</returns>
    public bool Write(SocketData socketData)
    {
        lock (writing)
        {
            if (mSocketData != null || !IsConnected() || socket is not { } open) return false;
            (mElapsedSendTime, mIsSending, mSocketData) = (0, true, socketData);
            try
            {
                var (header, size) = (socketData.header, SocketHeader.ClientSize + socketData.header.length);
                if (mSendBuffer.Length < size) mSendBuffer = new byte[size];
                FrameFormat.WriteRequestHead(mSendBuffer, header.msg, header.length, header.protobufLen);
                socketData.data.AsSpan(0, header.length).CopyTo(mSendBuffer.AsSpan(SocketHeader.ClientSize));
                var sent = open.SendAsync(mSendBuffer.AsMemory(0, size));
                if (!sent.IsCompletedSuccessfully)
                {
                    _ = SendComplete(sent);
                    return true;
                }
                // Asking for it gives it back to the socket.
                _ = sent.Result;
                EndWrite();
                return true;
            }
            catch (Exception e) when (e is SocketException or ObjectDisposedException)
            {
                // The connection is gone, as its reading side will notice.
                EndWrite();
                return false;
            }
        }
    }

    public bool Disconnect()
    {
        if (protocol is not { } owner) return true;
        lock (owner)
        {
            if (IsClosed() || socket is not { } open || protocol == null) return true;
            state = TCPState.CLOSE;
            owner.OnDisconnect();
            try
            {
                if (open.Connected) open.Shutdown(SocketShutdown.Both);
            }
            catch (SocketException e)
            {
                PlatformLog.Write("Disconnect Exception : " + e.Message);
            }
            open.Close();
            socket = null;
            protocol = null;
        }
        return true;
    }

    public bool IsConnected() => state == TCPState.RUN;

    public bool IsClosed() => state is TCPState.IDLE or TCPState.CLOSE;

    public bool CanSend()
    {
        if (protocol is not { } owner) return mSocketData == null;
        lock (owner) return mSocketData == null;
    }

    public void ResetTCP()
    {
        state = TCPState.IDLE;
        socket?.Close();
        socket = null;
    }

    /// <param name="deltaTime">Seconds.</param>
    public void UpdateTime(float deltaTime) => mElapsedSendTime += deltaTime;

    public static string ByteToHexStr(byte[]? bytes, int start, int length)
    {
        if (bytes == null) return "";
        var text = new System.Text.StringBuilder(length * 3);
        foreach (var b in bytes.AsSpan(start, length)) text.Append($"{b:X2} ");
        return text.ToString();
    }

    async Task Run(Socket open, IPEndPoint target, ITcpOwner owner)
    {
        // Without an error when nobody is there: the owner tries again.
        await open.ConnectAsync(target).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        if (IsLogEnabled()) PlatformLog.Write("OnConnectComplete");
        if (!open.Connected)
        {
            Disconnect();
            return;
        }
        lock (owner)
        {
            if (socket != open) return;
            state = TCPState.RUN;
            owner.OnConnect(this, true);
        }
        await Receive(open, owner).ConfigureAwait(false);
        Disconnect();
    }

    // Frames go out without the connection lock: their responders hold another one and may want it.
    async Task Receive(Socket open, ITcpOwner owner)
    {
        try
        {
            FrameReader reader = new();
            Action<SocketData> onMessage = owner.OnMessage;
            while (true)
            {
                var received = await open.ReceiveAsync(reader.Free).ConfigureAwait(false);
                if (!IsConnected()) return;
                if (received == 0)
                {
                    PlatformLog.Write("RecvComplete len = 0 - Call Disconnect");
                    return;
                }
                reader.ParsePacket(received, onMessage);
            }
        }
        catch (Exception e)
        {
            if (IsConnected() && e is not ObjectDisposedException) PlatformLog.Write($"RecvComplete {Kind(e)} : {e}");
        }
    }

    static string Kind(Exception e) => e switch
    {
        SocketException => nameof(SocketException),
        ArgumentNullException => nameof(ArgumentNullException),
        ArgumentException => nameof(ArgumentException),
        InvalidOperationException => nameof(InvalidOperationException),
        _ => nameof(Exception),
    };

    // Always later than the write, which its caller hasn't noted yet.
    async Task SendComplete(ValueTask<int> sent)
    {
        // An error is left to the reading side, which notices it too.
        await ((Task)sent.AsTask()).ConfigureAwait(ConfigureAwaitOptions.ForceYielding | ConfigureAwaitOptions.SuppressThrowing);
        lock (writing) EndWrite();
        protocol?.OnSendComplete();
    }

    void EndWrite() => (mIsSending, mSocketData) = (false, null);
}
