using System.Threading.Tasks;
using CustomEventSystem;

public partial class NetProtocol
{
    /// <summary>What the list's choice was, copied.</summary>
    ServerItem? listed;

    static Func<string, int, Task<bool>>? IsHomeAt => PlayedServer.Address == "" ? PlayedServer.IsHomeAt : null;

    public void StartConnectBarrack()
    {
        Begin(ConnectType.CONNECTING_BARRACK);
        // An answer that came while the title was loading would lead into a world without a link.
        messages.Clear();
    }

    public void StartConnectGate()
    {
        Begin(ConnectType.CONNECTING_GATE);
        ShowReconnectWait();
    }

    public void ConnectToGate(ServerConnected? callback)
    {
        Begin(ConnectType.CONNECTING_GATE);
        if (callback != null) OnGateConnected = callback;
        ShowReconnectWait();
    }

    public void ResetTryConnectTime() => connector.ResetTime();

    public void ShowReconnectWait() => UI.Wait(DataListManager.Inst.GetData("GameConfig", "WaitingTime")?.GetInt("time") ?? 0);

    public void TryConnectBarrack(float deltaTime)
    {
        // Values, not the object: whoever changes the server may write into it. A list that was read anew counts, too.
        if ((string.IsNullOrEmpty(serverInfo?.ip) || serverInfo == listed) && ServerManager.Instance.curServerItem is { } chosen
            && (chosen.ip, chosen.port) != (listed?.ip, listed?.port))
            serverInfo = listed = new(chosen.serverId, chosen.ip, chosen.port);
        // What it hears opens the player's characters, and another server may have taken the address since.
        TryConnect(deltaTime, serverInfo, PlayedServer.Typed == null ? PlayedServer.IsHomeAt : null);
    }

    /// <summary>At home the login is asked for first: with another window its server may have ended, and begins anew in this game.</summary>
    public void TryConnectGate(float deltaTime) => TryConnect(deltaTime, ServerManager.Instance.curGateServerItem,
        IsHomeAt is { } isHomeAt && serverInfo is { } login ? (_, _) => isHomeAt(login.ip, login.port) : null);

    public void TryConnectTimeOut()
    {
        // First: a listener may begin anew at once.
        curConnectType = ConnectType.NOT_CONNECT;
        reconnect.Settle();
        UI.CloseWait();
        EventManager.Dispatch(EventConst.DISCONNECT_TIPS);
    }

    public void Disconnect()
    {
        lock (this) tcp.Disconnect();
    }

    public bool IsConnected() => tcp.IsConnected();

    public void OnConnect(Tcp tcp, bool ret) => onConnectFlag |= ret;

    public void OnDisconnect()
    {
        lock (this)
        {
            blowFishInst = null;
            onConnectFlag = false;
            requests.Clear();
            reconnect.Cancel();
            switch (curConnectType)
            {
                case ConnectType.CONNECTED_BARRACK:
                    curConnectType = ConnectType.WAIT_CONNECTING_BARRACK;
                    ResetTryConnectTime();
                    break;
                case ConnectType.CONNECTED_GATE:
                    ResetTryConnectTime();
                    goto case ConnectType.CONNECTING_GATE;
                case ConnectType.CONNECTING_GATE:
                    // The time goes on: failed tries use it up.
                    curConnectType = ConnectType.RECONNECTING_GATE;
                    OnGateConnected = ReturnToGate;
                    break;
            }
        }
    }

    internal void Reconnect() => reconnect.Send();

    /// <summary>To be called for whatever the gate says of a lost session.</summary>
    internal void OnReturnAnswered() => reconnect.Settle();

    /// <summary>To be called once the server has taken the lost session up again.</summary>
    internal void OnResumed()
    {
        SendAgain(false);
        if (requests.Deeds.IsDoneOnce) LuaManager.Inst.Call("CShapeInterface.AskAgain");
    }

    /// <summary>Whatever the player has done here and the server hasn't answered.</summary>
    internal void SendAgain(bool isNewLogin) => requests.Deeds.SendAgain(this, isNewLogin);

    internal void TellBattleAgain() => requests.Deeds.SendBattleAgain(this);

    void ReturnToGate()
    {
        // Of a login the scripts keep the time.
        if (PLAYER.uid > 0) reconnect.Expect();
        if (NeedsKey) NET.GAME_REQ.RequestBlowFishKey();
        else NET.GAME_REQ.LoginOrReturn();
    }

    void Begin(ConnectType state)
    {
        lock (this)
        {
            Disconnect();
            curConnectType = state;
            // Before the link is there: scripts talk as soon as they see it.
            requests.IsEnciphered = useEncrypt && state == ConnectType.CONNECTING_GATE;
            reconnect.Settle();
            isTryConnectForever = state == ConnectType.CONNECTING_BARRACK;
            connector.Begin();
        }
    }

    void OnConnected()
    {
        onConnectFlag = false;
        // A key that was still waiting to be handled when its link broke opens nothing here.
        blowFishInst = null;
        connector.OnConnected();
        UI.CloseWait();
        if (curConnectType == ConnectType.CONNECTING_BARRACK) curConnectType = ConnectType.CONNECTED_BARRACK;
        if (curConnectType != ConnectType.CONNECTING_GATE) return;
        curConnectType = ConnectType.CONNECTED_GATE;
        // Forgotten first: when the link breaks meanwhile, another step takes its place.
        var step = OnGateConnected;
        OnGateConnected = null;
        step?.Invoke();
    }

    void TryConnect(float deltaTime, ServerItem? target, Func<string, int, Task<bool>>? isThere)
    {
        if (!connector.Try(deltaTime, target, isThere) && !isTryConnectForever) TryConnectTimeOut();
    }
}
