/*
 * Logs in to a server that it runs itself and draws the town from the messages that come back.
 * Process runs each frame and drives the network and the login; incoming messages reach Read,
 * which updates the map, the player's own id and the log. The steps in Build press the same
 * buttons a person would: they walk, cut the link, and stop and start the server, waiting each
 * time for the result.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using DataProperty;
using Gallery.Basics;
using Gallery.Interface;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using NetWork;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;
using Platform.Text;
using static NetProtocol;

namespace Gallery.Net;

/// <summary>The whole road to a home server and into its town, seen from above, beside what the server says.</summary>
public sealed class HomeTown : InterfaceScene
{
    const int Lines = 24;

    readonly Queue<string> said = [];
    OwnServer server = null!;
    LoginRoad road = null!;
    TownMap map = null!;
    Label log = null!, state = null!, startText = null!;
    /// <summary>
    /// The player's instance id from the last zone entered, and the result of the last attempt to
    /// take up the session.
    /// </summary>
    int own, resumed;
    /// <summary>
    /// Holds until the server names the player's speed on entering the world.
    /// </summary>
    float speed = 4;

    public override string Title => "人间小镇 · the town from above, from records alone";

    /// <summary>
    /// Null until the map holds someone with the player's own id.
    /// </summary>
    Person? Me => map.Find(own);

    protected override void Build()
    {
        base.Build();
        // A few managers that the login asks live there.
        _ = new SceneObject("Managers", new SceneObject("GameManager").Transform);
        new ContentFolder(App.ContentFolder).ServeTables();
        map = new(Picture(Root, "Sheet", 20, 20, 790, 680, Skin.Sheet()).Object, "town");
        var side = Picture(Root, "Side", 830, 20, 430, 680, Skin.Sheet()).Object;
        state = Text(side, "", 25, 15, 380, 30);
        log = Text(side, "", 25, 55, 380, 520, 15, TextAlign.UpperLeft);
        Button walk = Button(side, "走 walk", 25, 615), cut = Button(side, "断线 cut", 155, 615), start = Button(side, "", 285, 615);
        startText = start.Object.GetInChildren<Label>()!;
        walk.OnClick.Add(Walk);
        cut.OnClick.Add(NET.Reconnect);
        start.OnClick.Add(StopOrStart);

        server = Root.Add<OwnServer>();
        // Must come before Process is hung on the frames, because Process uses the road and the
        // protocol made here.
        Connect();
        Root.Add<EachFrame>().Show = Process;

        WaitForOutside("the town is full of people", () => map.Count > 8 && Me != null);
        Do("walk", () => Hand.Click(walk));
        WaitUntil("one arrives", () => Me!.Position == Me.Goal, 20);
        Do("cut the link", () => Hand.Click(cut));
        // The map alone would not show a new link, as it may still hold the people from before;
        // the result 1 does.
        WaitForOutside("the session is taken up again", () => resumed == 1 && map.Count > 8);
        Do("stop the server", () => Hand.Click(start));
        WaitForOutside("the client notices", () => NET.Protocol!.curConnectType != ConnectType.CONNECTED_GATE);
        Do("start it again", () => Hand.Click(start));
        WaitForOutside("one stands in town again", () => map.Count > 8 && Me != null);
    }

    /// <summary>
    /// Called once. Starting the server again goes through Enter only, so the protocol stays and
    /// Read is not subscribed a second time.
    /// </summary>
    void Connect()
    {
        LoginRoad.TakeAccount("墨台");
        NET.mProtocol = new();
        NET.mProtocol.Initialize();
        NET.GAME_RES.BindSession();
        NET.Register();
        NET.mProtocol.Received += Read;
        road = new(NET.mProtocol);
        Enter();
    }

    /// <summary>
    /// The server opens first, so that there is something to connect to, and the player's data is
    /// cleared before the new login.
    /// </summary>
    void Enter()
    {
        server.Begin();
        PLAYER.Clear();
        NET.StartConnectBarrack();
    }

    /// <summary>
    /// Stopping tells the client nothing here; it has to notice the lost link by itself.
    /// </summary>
    void StopOrStart()
    {
        if (server.IsOpen) server.End();
        else Enter();
    }

    void Process()
    {
        // Unscaled time keeps the network running at its own pace when the game's time is slowed
        // or stopped.
        NET.Process(Time.UnscaledDelta);
        road.Process();
        state.Text = $"{NET.Protocol!.curConnectType} · {map.Count}";
        startText.Text = server.IsOpen ? "停 stop" : "开 start";
    }

    void Walk()
    {
        var me = Me;
        if (me == null) return;
        // Cells more than 3 and less than 6 away: from (10, 10) the cell (14, 10) will do, (12,
        // 10) is too near.
        var near = map.Cells.Where(cell => Vector2.Distance(new(cell.x, cell.y), me.Position) is > 3 and < 6).ToList();
        var goal = near[Chance.Below(near.Count)];
        NET.Protocol!.Send(new MSG_CG_CHARACTER_MOVE { X = goal.x, Y = goal.y });
        // The map moves the player at once, at the speed the server gave, without waiting for an
        // answer.
        me.Walk(new(goal.x, goal.y), speed);
    }

    /// <summary>
    /// Every message is logged, also one that no branch handles. The ids are values set at run time
    /// and not constants, hence the chain of comparisons instead of a switch.
    /// </summary>
    void Read(uint id, BodyReader body)
    {
        Say(id, body.GetBuffSize());
        if (id == Id<MSG_GC_ENTER_WORLD>.Value)
        {
            var world = body.Read<MSG_GC_ENTER_WORLD>();
            (PLAYER.offlineToken, speed) = (world.Token, world.MyselfInfo.Speed);
        }
        else if (id == Id<MSG_GC_ENTER_ZONE>.Value) Arrive(body.Read<MSG_GC_ENTER_ZONE>());
        else if (id == Id<MSG_GC_RECONNECT_LOGIN>.Value) resumed = body.Read<MSG_GC_RECONNECT_LOGIN>().Result;
        else if (id == Id<MSG_GC_CHARACTER_ENTER_LIST>.Value)
            foreach (var one in body.Read<MSG_GC_CHARACTER_ENTER_LIST>().CharacterList) map.Show(one);
        else if (id == Id<MSG_GC_INSTANCES_REMOVE>.Value)
            foreach (var one in body.Read<MSG_GC_INSTANCES_REMOVE>().InstanceIdList) map.Remove(one);
        else if (id == Id<MSG_GC_BROADCAST_LIST>.Value)
            foreach (var one in body.Read<MSG_GC_BROADCAST_LIST>().List) map.Show(one);
    }

    void Arrive(MSG_GC_ENTER_ZONE zone)
    {
        // People of the former zone go first, then the player is added under the new id. The map
        // here has nothing more to load, so the server is told at once that loading is done.
        map.Clear();
        own = zone.InstanceId;
        map.Add(own, PLAYER.accountName, new(zone.PosX, zone.PosY), Skin.Vermilion);
        NET.GAME_REQ.ReqMapLoadingDone(zone.MapId, zone.Channel);
    }

    void Say(uint id, int size)
    {
        said.Enqueue($"{AnswerNames.Find(id)}  {size} B");
        // One line goes in and at most one comes out, so the log never holds more than 24.
        if (said.Count > Lines) said.Dequeue();
        log.Text = string.Join('\n', said);
    }
}
