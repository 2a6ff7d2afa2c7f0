using Battle;
using CryptoUtility;
using Message;
using Message.IdGenerator;
using NetWork;
using SocketShared;

/// <summary>Keeps the connection to the login server, then to the gate; sends requests and hands messages to their responders.</summary>
/// <remarks>Its monitor is the connection lock: a loss must not come between the steps of a frame.</remarks>
public partial class NetProtocol : ITcpOwner
{
    readonly Dictionary<uint, Responser> mResponsers = [];
    readonly SendQueue requests = new();
    readonly ReceivedMessages messages = new();
    readonly ReconnectRequest reconnect = new();
    readonly Connector connector;
    readonly Func<uint, BodyReader, bool> handle;
    bool useEncrypt, isTryConnectForever, onConnectFlag;

    public NetProtocol()
    {
        connector = new(this);
        handle = Handle;
    }

    /// <summary>Gets the body of a record, and must keep nothing of it.</summary>
    public delegate bool Responser(BodyReader stream);

    public delegate void ServerConnected();

    /// <summary>For onlookers: each message from the server, before its responder gets it.</summary>
    public event Action<uint, BodyReader>? Received;

    /// <summary>Gets the requests in place of a gate; a record holds only until it returns.</summary>
    public Action<uint, object>? Gate { get; set; }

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

    public ConnectType curConnectType { get; private set; }

    /// <summary>The login server to connect to; without an address it is the one chosen from the list.</summary>
    public ServerItem? serverInfo { get; set; } = new();

    /// <summary>Runs once, as soon as the gate is reached.</summary>
    public ServerConnected? OnGateConnected { get; set; }

    public string IP { get => connector.IP; set => connector.IP = value; }
    public int Port { get => connector.Port; set => connector.Port = value; }

    /// <summary>Encrypts requests while it is there; every lost connection drops it.</summary>
    public BlowFish? blowFishInst { get; set; }

    /// <summary>Whether a key must be fetched before the gate is told anything.</summary>
    internal bool NeedsKey => useEncrypt && blowFishInst == null;

    /// <summary>A lost gate is looked for, or hasn't taken the session up again yet.</summary>
    public bool IsReturning => reconnect.IsUnanswered || curConnectType is ConnectType.WAIT_CONNECTING_GATE or ConnectType.CONNECTING_GATE or ConnectType.RECONNECTING_GATE;

    /// <summary>The server can't have heard yet how a battle ended: it will when the player is back.</summary>
    /// <remarks>With a link it has, whether it answers or no longer knows that battle.</remarks>
    public bool OwesBattle => requests.Deeds.HasBattle && (IsReturning || !IsConnected());

    Tcp tcp => connector.Tcp;

    public void Initialize()
    {
        useEncrypt = DataListManager.Inst.GetData("ConstConfig", 1)?.GetBoolean("BlowFishEncrypt") ?? false;
        curConnectType = ConnectType.NOT_CONNECT;
        onConnectFlag = false;
        Tcp.IsLogEnabled = CFG.IsTcpLogEnable;
        NetMsgInStream.Initialize();
        NetMsgOutStream.Initialize();
        NetMsgPoolManager.Initialize();
    }

    /// <param name="deltaTime">Seconds.</param>
    public void Process(float deltaTime)
    {
        tcp.UpdateTime(deltaTime);
        if (messages.IsFlooded || requests.IsFull)
        {
            Disconnect();
            messages.Clear();
            requests.Clear();
            TryConnectTimeOut();
        }
        ProcessResponse();
        lock (this)
        {
            if (onConnectFlag) OnConnected();
            if (!reconnect.Process(deltaTime))
            {
                Disconnect();
                TryConnectTimeOut();
            }
            switch (curConnectType)
            {
                case ConnectType.WAIT_CONNECTING_BARRACK:
                    ShowReconnectWait();
                    curConnectType = ConnectType.CONNECTING_BARRACK;
                    break;
                case ConnectType.CONNECTING_BARRACK:
                    TryConnectBarrack(deltaTime);
                    break;
                case ConnectType.WAIT_CONNECTING_GATE:
                    ShowReconnectWait();
                    curConnectType = ConnectType.CONNECTING_GATE;
                    break;
                case ConnectType.CONNECTING_GATE:
                    TryConnectGate(deltaTime);
                    break;
                case ConnectType.RECONNECTING_GATE:
                    // What is held back would hold the answers to come as well.
                    SetLoginCacheState(false);
                    FlushCacheMsg();
                    curConnectType = ConnectType.WAIT_CONNECTING_GATE;
                    break;
            }
        }
    }

    public void ProcessResponse() => messages.Drain(handle);

    /// <summary>An id has one responder: a second one is an error, and the first stays.</summary>
    public void AddResponser(uint id, Responser responser) => mResponsers.Add(id, responser);

    /// <returns>Whether the id has a responder.</returns>
    public bool OnParseServerMsg(uint id, BodyReader stream)
    {
        if (!mResponsers.TryGetValue(id, out var responser)) return false;
        responser(stream);
        return true;
    }

    /// <summary>Holds back what arrives before the client has entered the world.</summary>
    public void SetLoginCacheState(bool isCache) => messages.Hold(isCache);

    public void FlushCacheMsg() => messages.FlushHeld();

    public void OnMessage(SocketData msg) => messages.Add(msg);

    /// <returns>Whether a local battle has taken the record; else the caller keeps it.</returns>
    public bool Send<T>(T pks) where T : class, IRecord<T>
    {
        var id = Id<T>.Value;
        requests.Deeds.BeforeRequest(this, id);
        var isLocal = IsLocal(id);
        if (isLocal) LocalServer.Inst.Send(id, pks);
        else if (Gate != null) Gate(id, pks);
        else requests.Send(tcp, blowFishInst, id, pks);
        return isLocal;
    }

    /// <summary>Sends a record that is encoded already.</summary>
    public void Send(uint id, byte[] value)
    {
        requests.Deeds.BeforeRequest(this, id);
        if (IsLocal(id)) LocalServer.Inst.Send(id, value);
        else if (Gate != null) Gate(id, value);
        else requests.Send(tcp, blowFishInst, id, value);
    }

    public void OnSendComplete() => Flush();

    public void Flush() => requests.Flush(tcp);

    static bool IsLocal(uint id) => LocalServer.Inst.IsStart && !LocalServer.Inst.NeedSendServer(id);

    bool Handle(uint id, BodyReader stream)
    {
        requests.Deeds.OnMessage(id, stream);
        Received?.Invoke(id, stream);
        return OnParseServerMsg(id, stream);
    }
}
