using SocketShared;

/// <summary>Who owns a connection and hears of it, on the connection's own threads. Its monitor is the connection lock.</summary>
public interface ITcpOwner
{
    void OnConnect(Tcp tcp, bool ret);
    void OnMessage(SocketData msg);
    void OnDisconnect();
    void OnSendComplete();
}
