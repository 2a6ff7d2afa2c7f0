using System.IO;
using System.Runtime.CompilerServices;
using CustomEventSystem;
using Gallery.Net;
using Helpers;
using HomeServer;
using HomeServer.Tests;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using NetWork;
using static NetProtocol;

namespace Client.Tests;

/// <summary>The game's session without a window, beside a home server. The test turns both clocks, and this class plays the screens' part.</summary>
sealed class HeadlessGame : IDisposable
{
    readonly EmptyWorld world = new();
    readonly string folderBefore = App.DataFolder;
    readonly string data = Directory.CreateTempSubdirectory("game").FullName;
    MSG_GC_ENTER_ZONE? arriving;
    LoginRoad road;

    /// <param name="prepare">Makes what must be there before the game's managers.</param>
    public HeadlessGame(string name = "Anna", Action? prepare = null)
    {
        App.DataFolder = data;
        new ContentFolder(EmptyWorld.Content).ServeTables();
        Invite();
        prepare?.Invoke();
        // As in the game, it starts the session. Born later, it would take the link from under it.
        _ = GameManager.Inst;
        LoginRoad.TakeAccount(name);
        road = Listen();
        EventManager.AddListener(EventConst.DISCONNECT_TIPS, _ => Tips++);
        EventManager.AddListener(EventConst.ON_WAIT_ENTER_GAME, _ => GateFound());
    }

    public TestHome Home { get; } = new();

    /// <summary>How often the player was told that the connection is gone.</summary>
    public int Tips { get; private set; }
    public int Rewards { get; private set; }
    public int Town { get; private set; }

    /// <summary>Everybody else in sight, by instance id.</summary>
    public Dictionary<int, string> People { get; } = [];

    /// <summary>Off for a map that is still loading.</summary>
    public bool LoadsMaps { get; set; } = true;

    public bool LogsIn { set => road.IsWanted = value; }
    public Action GateFound { get; set; } = () => { };

    public ConnectType State => NET.Protocol!.curConnectType;
    public bool IsInTown => People.Count > 0 && !PLAYER.mapTransforming;

    /// <summary>Hands over what the program asks of the server before the login scene.</summary>
    public void Invite()
    {
        var invitation = Invitation.Ask(new Uri(Home.Address).Authority).Result!;
        foreach (var table in invitation.Tables) DataListManager.Inst.Parse(null, table);
        NET.GAME_RES.PublicKey = invitation.PublicKey;
        ServerManager.Instance.Init();
    }

    /// <summary>Frames without time, until the network has done something.</summary>
    public void Until(Func<bool> holds, [CallerArgumentExpression(nameof(holds))] string wish = "") =>
        Patience.Until(holds, () => Step(0), state: () => $"{State}, tips {Tips}, uid {PLAYER.uid}", wish: wish);

    /// <summary>Until the player is told that the connection is gone.</summary>
    public void PassUntilTip() => Patience.Until(() => Tips > 0, () => Pass(1), 300);

    public void Pass(float seconds)
    {
        for (var steps = (int)MathF.Round(seconds * 10); steps > 0; steps--)
        {
            Home.Pass(0.1);
            Step(0.1f);
        }
    }

    /// <summary>Lets a long time pass without getting ahead of the network.</summary>
    public void Live(int seconds)
    {
        for (var rest = seconds; rest > 0; rest -= 5)
        {
            Pass(5);
            var isAnswered = false;
            void Answer(uint id, BodyReader body) => isAnswered |= id == Id<MSG_ZGC_PHOTO_LIST>.Value;
            NET.Protocol!.Received += Answer;
            NET.Protocol.Send(new MSG_CG_PHOTO_LIST());
            Until(() => isAnswered);
            NET.Protocol.Received -= Answer;
        }
    }

    public void ToLoginServer()
    {
        Until(() => State == ConnectType.CONNECTING_BARRACK);
        Pass(1.1f);
        Until(() => State != ConnectType.CONNECTING_BARRACK);
    }

    public void ToGate()
    {
        Until(() => State == ConnectType.CONNECTING_GATE);
        Pass(1.1f);
        Until(() => State != ConnectType.CONNECTING_GATE);
    }

    public void ToTown()
    {
        NET.StartConnectBarrack();
        ToLoginServer();
        ToGate();
        Until(() => IsInTown);
    }

    /// <summary>Breaks the link, and comes back as far as the server lets it.</summary>
    public void CutAndReturn()
    {
        var (answered, tips) = (0, Tips);
        void Count(uint id, BodyReader body)
        {
            if (id == Id<MSG_GC_RECONNECT_LOGIN>.Value) answered = body.Read<MSG_GC_RECONNECT_LOGIN>().Result;
        }
        NET.Protocol!.Received += Count;
        NET.Reconnect();
        ToGate();
        Until(() => NET.Protocol.blowFishInst != null);
        do
        {
            answered = 0;
            Pass(1.1f);
            Until(() => answered != 0 || Tips > tips);
        }
        while (answered == (int)ErrorCode.NotClosed);
        NET.Protocol.Received -= Count;
    }

    /// <summary>What the screens' "back to the login" does.</summary>
    public void RestartLogin()
    {
        NET.StartConnectBarrack();
        // The server lets nobody in a second time before it has noticed.
        Home.AwaitLoss(PLAYER.uid);
        PLAYER.Clear();
        People.Clear();
        Invite();
        ToTown();
    }

    /// <summary>The game is killed, and begins anew with what it has left on the disk. <see cref="RestartLogin"/> follows.</summary>
    public void StartAnew()
    {
        StoredSettings.IsKept = false;
        NET.Terminate();
        StoredSettings.IsKept = true;
        NET.Init();
        road = Listen();
    }

    public void Dispose()
    {
        world.Dispose();
        Home.Dispose();
        App.DataFolder = folderBefore;
        Directory.Delete(data, true);
    }

    LoginRoad Listen()
    {
        NET.Protocol!.Received += Read;
        return new(NET.Protocol);
    }

    void Step(float time)
    {
        NET.Process(time);
        NET.GAME_REQ.Process(time);
        road.Process();
        if (arriving == null || !LoadsMaps) return;
        Town = arriving.MapId;
        PLAYER.mapTransforming = false;
        NET.GAME_REQ.ReqMapLoadingDone(arriving.MapId, PLAYER.channelId);
        arriving = null;
    }

    void Read(uint id, BodyReader body)
    {
        if (id == Id<MSG_GC_ENTER_ZONE>.Value)
        {
            People.Clear();
            arriving = body.Read<MSG_GC_ENTER_ZONE>();
        }
        else if (id == Id<MSG_ZGC_DUNGEON_REWARD>.Value) Rewards++;
        else if (id == Id<MSG_GC_CHARACTER_ENTER_LIST>.Value)
            foreach (var one in body.Read<MSG_GC_CHARACTER_ENTER_LIST>().CharacterList) People[one.InstanceId] = one.Name;
        else if (id == Id<MSG_GC_INSTANCES_REMOVE>.Value)
            foreach (var one in body.Read<MSG_GC_INSTANCES_REMOVE>().InstanceIdList) People.Remove(one);
        else if (id == Id<MSG_GC_BROADCAST_LIST>.Value)
            foreach (var one in body.Read<MSG_GC_BROADCAST_LIST>().List)
            {
                if (one.CharSimpleInfo is { } come) People[come.InstanceId] = come.Name;
                foreach (var gone in one.CharLeave?.InstanceIdList ?? []) People.Remove(gone);
            }
    }
}
