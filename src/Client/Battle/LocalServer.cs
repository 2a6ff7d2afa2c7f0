using Google.Protobuf;
using Message.Client.Protocol.CGate;
using Message.IdGenerator;
using NetWork;

namespace Battle;

/// <summary>Stands in for the gate server in a local battle: brings requests to the simulation, and its records back.</summary>
public class LocalServer
{
    static LocalServer? mIntance;

    static LocalServer() => Statics.Reset(typeof(LocalServer));

    readonly Dictionary<uint, Responser> serverResponsers = [];

    public delegate void Responser(object msg);

    LocalServer() => BindServerResponser();

    public static LocalServer Inst => mIntance ??= new();

    /// <summary>Whether requests go to the simulation.</summary>
    public bool IsStart { get; set; }

    [Unbuilt] public void SetLocalServerStart(bool start) => IsStart = start;

    /// <returns>Whether the request goes to the real server also during a local battle.</returns>
    public bool NeedSendServer(uint id) => !serverResponsers.ContainsKey(id);

    /// <summary>Takes a request for the next step; the record is this server's from now on.</summary>
    [Unbuilt] public void Send(uint id, object msg) { }

    [Unbuilt] public void Send(uint id, byte[] data) { }

    /// <summary>Encodes a record for the player at once. Name it by its own type: the id comes from there.</summary>
    public void Write<T>(T? msg) where T : class, IMessage<T>
    {
        if (msg != null) Write(Id<T>.Value, msg);
    }

    [Unbuilt] public void Write(uint id, IMessage msg) { }

    public void Process()
    {
        OnProcessProtocol();
        OnClientProtocol();
    }

    [Unbuilt] public void OnProcessProtocol() { }

    [Unbuilt] public void OnClientProtocol() { }

    public void OnServerResponse(uint id, object payload)
    {
        if (serverResponsers.TryGetValue(id, out var responser)) responser(payload);
    }

    public void OnClientResponse(uint id, NetMsgInStream stream) => NET.ParseServerMsg(id, stream);

    [Unbuilt] public void StopDungeon(object? param) { }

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

    [Unbuilt] void OnResponse_MapLoadingDone(object msg) { }

    [Unbuilt] void OnResponse_CastSkill(object msg) { }

    [Unbuilt] void OnResponse_CastHeroSkill(object msg) { }

    [Unbuilt] void OnResponse_CharacterMove(object msg) { }

    [Unbuilt] void OnResponse_DungeonBattleData(object msg) { }

    [Unbuilt] void OnResponse_DungeonSkipBattle(object msg) { }
}
