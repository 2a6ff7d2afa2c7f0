using CryptoUtility;
using Google.Protobuf;
using Message;
using SocketShared;

/// <summary>Keeps the connection to the login server, then to the gate; sends requests and hands messages to their responders.</summary>
public class NetProtocol : ITcpOwner
{
    readonly Dictionary<uint, Responser> mResponsers = [];
    ConnectType curConnectType;

    /// <summary>Gets the stream at the start of a record's body, and must keep nothing of it.</summary>
    public delegate bool Responser(CodedInputStream stream);

    public delegate void ServerConnected();

    public enum ConnectType
    {
        NOT_CONNECT = 0,
        WAIT_CONNECTING_BARRACK = 1,
        CONNECTING_BARRACK = 2,
        CONNECTED_BARRACK = 3,
        WAIT_CONNECTING_GATE = 4,
        CONNECTING_GATE = 5,
        CONNECTED_GATE = 6,
        RECONNECTING_GATE = 7,
        CONNECTING_TIME_OUT = 8,
    }

    /// <summary>The login server to connect to.</summary>
    public ServerItem? serverInfo { get; set; } = new();

    /// <summary>Runs once, as soon as the gate is reached.</summary>
    public ServerConnected? OnGateConnected { get; set; }

    public string IP { get; set; } = "";
    public int Port { get; set; }

    /// <summary>Encrypts requests while it is there; every lost connection drops it.</summary>
    public BlowFish? blowFishInst { get; set; }

    [Unbuilt] public void Initialize() { }

    [Unbuilt] public void StartConnectBarrack() => curConnectType = ConnectType.CONNECTING_BARRACK;

    [Unbuilt] public void StartConnectGate() => curConnectType = ConnectType.CONNECTING_GATE;

    [Unbuilt] public void ConnectToGate(ServerConnected? callback) { }

    [Unbuilt] public void ResetTryConnectTime() { }

    [Unbuilt] public void ShowReconnectWait() { }

    /// <param name="deltaTime">Seconds.</param>
    [Unbuilt] public void Process(float deltaTime) { }

    [Unbuilt] public void ProcessResponse() { }

    [Unbuilt] public void Disconnect() { }

    [Unbuilt] public bool IsConnected() => curConnectType is ConnectType.CONNECTED_BARRACK or ConnectType.CONNECTED_GATE;

    /// <returns>Whether a local battle has taken the record; else the caller keeps it.</returns>
    [Unbuilt] public bool Send<T>(T pks) where T : class, IRecord<T> => false;

    [Unbuilt] public void Send(uint id, byte[] value) { }

    /// <summary>An id has one responder: a second one is an error, and the first stays.</summary>
    public void AddResponser(uint id, Responser responser) => mResponsers.Add(id, responser);

    /// <returns>Whether the id has a responder.</returns>
    public bool OnParseServerMsg(uint id, CodedInputStream stream)
    {
        if (!mResponsers.TryGetValue(id, out var responser)) return false;
        responser(stream);
        return true;
    }

    /// <summary>Holds back what arrives before the client has entered the world.</summary>
    [Unbuilt] public void SetLoginCacheState(bool isCache) { }

    [Unbuilt] public void FlushCacheMsg() { }

    [Unbuilt] public void OnConnect(Tcp tcp, bool ret) { }

    [Unbuilt] public void OnMessage(SocketData msg) { }

    [Unbuilt] public void OnDisconnect() { }

    [Unbuilt] public void OnSendComplete() { }
}
