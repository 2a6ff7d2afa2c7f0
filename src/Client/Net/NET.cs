using CustomEventSystem;
using Message;
using NetWork;
using RazAderureru;

/// <summary>The client's one session with the servers.</summary>
public static partial class NET
{
    public static NetProtocol? mProtocol;

    static NET()
    {
        // First: without the protocol nobody could close its connection.
        FrameLoop.Resetting += Terminate;
        Statics.Reset(typeof(NET));
    }

    public static NetProtocol? Protocol => mProtocol;

    /// <summary>Bytes of a receive buffer.</summary>
    public static int MAX_RECV_BUFFER_SIZE { get => BufferSizes.Receive; set => BufferSizes.Receive = value; }

    /// <summary>Bytes of one frame's body.</summary>
    public static int MAX_BUFFER_SIZE { get => BufferSizes.Body; set => BufferSizes.Body = value; }

    /// <summary>Whichever server it is that the socket leads to.</summary>
    public static bool IsConnectedToGate => mProtocol?.IsConnected() ?? false;

    /// <inheritdoc cref="NetProtocol.IsReturning"/>
    public static bool IsReturning => mProtocol?.IsReturning ?? false;

    /// <inheritdoc cref="NetProtocol.OwesBattle"/>
    public static bool OwesBattle => mProtocol?.OwesBattle ?? false;

    /// <summary>For scripts: tells once more how a battle ended that the server could not write down.</summary>
    public static void TellBattleAgain() => mProtocol?.TellBattleAgain();

    public static void Init()
    {
        mProtocol = new NetProtocol();
        mProtocol.Initialize();
        GAME_RES.BindGateProtocol();
        BindLua();
        Register();
    }

    /// <summary>Lets the scripts bind their own responders anew.</summary>
    public static void BindLua()
    {
        LuaNetUtil.ClearAllLuaFunction();
        LuaNetUtil.ResetCurProtocol();
        LuaManager.Inst.Call("CShapeInterface.ReBindProtocol");
    }

    public static void Register()
    {
        EventManager.AddListener(EventConst.REQ_LOGIN, GAME_REQ.ReqLogin);
        EventManager.AddListener(EventConst.REQ_CREATE_CHARACTER, GAME_REQ.ReqCreateCharacter);
        EventManager.AddListener(EventConst.REQ_CONNECT_TO_ZONE, GAME_REQ.ReqConnectToZone);
        EventManager.AddListener(EventConst.REQ_CREATE_BATTLE, GAME_REQ.RequestCreateDungeon);
        EventManager.AddListener(EventConst.PLAYER_CASK_SKILL, GAME_REQ.RequestCastSkill);
        EventManager.AddListener(EventConst.REQ_SOLO_DUNGEON_RESULT, GAME_REQ.RequestSoloDungeonResult);
    }

    public static void UnRegister()
    {
        EventManager.RemoveListener(EventConst.REQ_LOGIN, GAME_REQ.ReqLogin);
        EventManager.RemoveListener(EventConst.REQ_CREATE_CHARACTER, GAME_REQ.ReqCreateCharacter);
        EventManager.RemoveListener(EventConst.REQ_CONNECT_TO_ZONE, GAME_REQ.ReqConnectToZone);
        EventManager.RemoveListener(EventConst.REQ_CREATE_BATTLE, GAME_REQ.RequestCreateDungeon);
        EventManager.RemoveListener(EventConst.PLAYER_CASK_SKILL, GAME_REQ.RequestCastSkill);
        EventManager.RemoveListener(EventConst.REQ_SOLO_DUNGEON_RESULT, GAME_REQ.RequestSoloDungeonResult);
    }

    public static void Terminate()
    {
        if (mProtocol == null) return;
        UnRegister();
        mProtocol.Disconnect();
        mProtocol = null;
    }

    /// <summary>Drops the connection; the protocol then comes back to the same server by itself.</summary>
    public static void Reconnect() => mProtocol?.Disconnect();

    /// <param name="deltaTime">Seconds.</param>
    public static void Process(float deltaTime) => mProtocol?.Process(deltaTime);

    public static NetProtocol? GetProtocol() => mProtocol;

    /// <summary>Only between <see cref="Init"/> and <see cref="Terminate"/>.</summary>
    public static void StartConnectBarrack() => mProtocol!.StartConnectBarrack();

    /// <summary>For scripts: looks for the lost gate once more, for half a minute.</summary>
    public static void StartConnectGate() => mProtocol?.StartConnectGate();

    /// <summary>Hands a message to its responder at once, as if it came from the server, and takes the stream back.</summary>
    /// <returns>Whether it has a responder.</returns>
    public static bool ParseServerMsg(uint id, NetMsgInStream stream)
    {
        try
        {
            return mProtocol!.OnParseServerMsg(id, stream.codedStream);
        }
        finally
        {
            NetMsgInStream.Recycle(stream);
        }
    }

    /// <summary>For scripts: asks for the characters of whoever has logged in.</summary>
    public static void ReqCharacterList() => GAME_REQ.ReqCharacterList(PLAYER.loginToken);

    /// <summary>For scripts: tells the server at once where the character stands, if it doesn't know yet.</summary>
    public static void TellPlace() => GAME_REQ.TellPlace();

    public static void SetLoginCacheState(bool isCache) => mProtocol?.SetLoginCacheState(isCache);

    public static void FlushCacheMsg() => mProtocol?.FlushCacheMsg();

    /// <returns>Whether a local battle has taken the record, which then isn't the caller's any more.</returns>
    internal static bool Send<T>(T record) where T : class, IRecord<T> => mProtocol?.Send(record) ?? false;
}
