using CustomEventSystem;
using Google.Protobuf;
using Message;
using Message.Client.Protocol.CGate;
using Message.IdGenerator;
using NetWork;
using ZoneServerLib;

namespace Battle;

/// <summary>Stands in for the gate server in a local battle: brings requests to the simulation, and its records back.</summary>
public class LocalServer
{
    static LocalServer? mIntance;

    static LocalServer() => Statics.Reset(typeof(LocalServer));

    readonly Dictionary<uint, Responser> serverResponsers = [];
    readonly Queue<(uint Id, object Payload)> msgServerQueue = [];
    readonly LocalMessages msgClientQueue;

    public delegate void Responser(object msg);

    LocalServer()
    {
        msgClientQueue = new(OnClientResponse);
        BindServerResponser();
    }

    public static LocalServer Inst => mIntance ??= new();

    /// <summary>For onlookers: each record of the simulation, which may be filled anew as soon as they return.</summary>
    public event Action<uint, IMessage>? Written;

    /// <summary>Whether requests go to the simulation.</summary>
    public bool IsStart { get; set; }

    public void SetLocalServerStart(bool start)
    {
        IsStart = start;
        EventManager.RemoveListener(EventConst.REQ_SOLO_DUNGEON_STOP, StopDungeon);
        if (start) EventManager.AddListener(EventConst.REQ_SOLO_DUNGEON_STOP, StopDungeon);
    }

    /// <returns>Whether the request goes to the real server also during a local battle.</returns>
    public bool NeedSendServer(uint id) => !serverResponsers.ContainsKey(id);

    /// <summary>Takes a request for the next step; the record is this server's from now on.</summary>
    public void Send(uint id, object msg) => msgServerQueue.Enqueue((id, msg));

    public void Send(uint id, byte[] data) => msgServerQueue.Enqueue((id, data));

    /// <summary>Encodes a record for the player at once. Name it by its own type: the id comes from there.</summary>
    public void Write<T>(T? msg) where T : class, IMessage<T>
    {
        if (msg != null) Write(Id<T>.Value, msg);
    }

    public void Write(uint id, IMessage msg)
    {
        msgClientQueue.Write(id, msg);
        Written?.Invoke(id, msg);
    }

    public void Process()
    {
        OnProcessProtocol();
        OnClientProtocol();
    }

    public void OnProcessProtocol()
    {
        while (msgServerQueue.TryDequeue(out var request))
            try
            {
                OnServerResponse(request.Id, request.Payload);
            }
            catch (Exception e)
            {
                EngineLog.Error($"[LocalServer] request {request.Id:x8}: {e}");
            }
    }

    public void OnClientProtocol() => msgClientQueue.Deliver();

    public void OnServerResponse(uint id, object payload)
    {
        if (serverResponsers.TryGetValue(id, out var responser)) responser(payload);
    }

    public void OnClientResponse(uint id, NetMsgInStream stream) => NET.ParseServerMsg(id, stream);

    /// <summary>Ends the fighting without a result.</summary>
    public void StopDungeon(object? param) => BattleClientManager.CurDungeonMap?.OnStopFighting();

    /// <summary>Forgets what is still under way, which belongs to a battle that is over.</summary>
    internal void Clear()
    {
        msgServerQueue.Clear();
        DropMessages();
    }

    /// <summary>For battles that nobody watches.</summary>
    internal void DropMessages() => msgClientQueue.Clear();

    void BindServerResponser()
    {
        // A scene may ask for this server before the session has numbered the messages.
        CGateIdGenerator.GenerateId();
        serverResponsers.Add(Id<MSG_CG_MAP_LOADING_DONE>.Value, OnResponse_MapLoadingDone);
        serverResponsers.Add(Id<MSG_CG_CAST_SKILL>.Value, OnResponse_CastSkill);
        serverResponsers.Add(Id<MSG_CG_CAST_HERO_SKILL>.Value, OnResponse_CastHeroSkill);
        serverResponsers.Add(Id<MSG_CG_CHARACTER_MOVE>.Value, OnResponse_CharacterMove);
        serverResponsers.Add(Id<MSG_CG_DUNGEON_BATTLE_DATA>.Value, OnResponse_DungeonBattleData);
        serverResponsers.Add(Id<MSG_CG_DUNGEON_SKIP_BATTLE>.Value, OnResponse_DungeonSkipBattle);
    }

    // What the client's own code sends comes as a record, what scripts send as bytes.

    static void OnResponse_MapLoadingDone(object msg)
    {
        var request = (MSG_CG_MAP_LOADING_DONE)msg;
        LocalGateServer.Inst.OnMapLoadingDone(request);
        NetMsgPoolManager.REQ_MapLoadingDonePool.Recycle(request);
    }

    static void OnResponse_CastSkill(object msg) => LocalGateServer.Inst.OnCastSkill((MSG_CG_CAST_SKILL)msg);

    static void OnResponse_CastHeroSkill(object msg) => LocalGateServer.Inst.OnCastHeroSkill(Read<MSG_CG_CAST_HERO_SKILL>(msg));

    static void OnResponse_CharacterMove(object msg)
    {
        var request = (MSG_CG_CHARACTER_MOVE)msg;
        LocalGateServer.Inst.OnCharacterMove(request);
        NetMsgPoolManager.REQ_MoveMsgPool.Recycle(request);
    }

    static void OnResponse_DungeonBattleData(object msg) => LocalGateServer.Inst.OnResponse_DungeonBattleData(Read<MSG_CG_DUNGEON_BATTLE_DATA>(msg));

    static void OnResponse_DungeonSkipBattle(object msg) => LocalGateServer.Inst.DungeonSkipBattle();

    static T Read<T>(object msg) where T : class, IRecord<T> => T.Parser.ParseFrom((byte[])msg);
}
