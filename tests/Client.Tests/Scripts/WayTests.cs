/*
 * Plays the town's Lua scripts in a simulated field and checks what the figure does and what the
 * client sends. Run starts a script, field.Step lets time pass, Deliver hands in an answer of the
 * server, and server.Read takes out the messages sent since the last reading. The constructor must
 * bring up UI, Lua, the peer and the entered world before the player and the digger are bound.
 * GoTo replaces a walk by setting the figure down beside somebody, so most waits are short. Open
 * and Press work the digging panel through its event and its buttons.
 */
using CustomEventSystem;
using Google.Protobuf;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using Platform.Files;
using static Client.Tests.Scripts.ScriptTest;

namespace Client.Tests.Scripts;

/// <summary>The figure is led through the town to somebody, and then goes on with what it came for.</summary>
public sealed class WayTests : IDisposable
{
    const string Digging = "Panel_Digging", Talk = "Panel_Talk";
    /// <summary>
    /// Digger is a row of the ZoneNPC table, bound in the constructor; tests look up his actor by
    /// this id. Soot is given both to NextGood and to Gather, which must agree.
    /// </summary>
    const int Digger = 103, Soot = 1;

    /// <summary>
    /// Made before the constructor's body runs, so the field is there when the UI and the player
    /// are set up.
    /// </summary>
    readonly Field field = new(Field.Town);
    readonly Peer server;

    /// <summary>
    /// The peer is made only after UIManager and LuaManager, and the world is entered only after
    /// the peer. The message goes through as bytes in a LuaByteBuffer, the form in which it is
    /// dispatched here.
    /// </summary>
    public WayTests()
    {
        GateCIdGenerator.GenerateId();
        CGateIdGenerator.GenerateId();
        Objects.Copy(Resources.Load<SceneObject>("UI/RootOverlay")!);
        UI.InitScene();
        UIManager.Inst.Init();
        _ = LuaManager.Inst;
        server = new();
        var world = new MSG_GC_ENTER_WORLD { MyselfInfo = new() { Uid = 7, HeroId = 1001 }, Currencies = new() };
        EventManager.Dispatch(EventConst.ON_ENTER_WORLD, new LuaByteBuffer(world.ToByteArray()));
        // The one thing the player owns: its Id 22 comes back as UidLow, and Num 1 is used up, in
        // the message that the first test expects.
        Run("require 'Game.Me'.things[22] = { Id = 22, PileNum = 1 }");
        Field.Registry.BindPlayer(PLAYER.CurrentActorInfo);
        Field.Registry.BindNPC(DataListManager.Inst.GetData("ZoneNPC", Digger)!);
        field.Step(1);
    }

    public void Dispose()
    {
        field.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// Confirm closes the panel and sends the use of the item, but the panel returns only when the
    /// figure stands beside the digger. Only the second Confirm, pressed there, starts the game.
    /// </summary>
    [Fact]
    public void Who_is_far_away_is_led_there_first()
    {
        var (me, digger) = (PLAYER.CurrentActor!, Field.Registry.GetNPCActor(Digger)!);
        Open();
        Press("Confirm");
        Assert.False(UIManager.Inst.IsShowPanel(Digging));
        Assert.Equal(["{ \"UidHigh\": 2, \"UidLow\": 22, \"Num\": 1 }"], server.Read(MSG_CG_ITEM_USE.Parser));
        // Time alone must not open the panel: two seconds pass while the figure is still away.
        field.Step(2);
        Assert.False(UIManager.Inst.IsShowPanel(Digging));
        // 1.5 units is the distance at which a figure that finds the way itself stops before
        // somebody, as a later test measures.
        me.Transform.Position = digger.Transform.Position + new Vector3(1.5f, 0, 0);
        field.Step(0.5f);
        Assert.True(UIManager.Inst.IsShowPanel(Digging));
        // The reopened panel gets the same 0.8 seconds that Open grants before a button is
        // pressed.
        field.Step(0.8f);
        Press("Confirm");
        Assert.Equal(SGDungeonController.GameState.START, UIManager.Inst.GetPanel(Digging)!.Object.GetInChildren<SGDungeonController>()!.curGameState);
    }

    /// <summary>
    /// A place is reported only when it differs from what the server knows, and only after a full
    /// second of it. Told passes the seconds and takes out whatever was sent in them.
    /// </summary>
    [Fact]
    public void Who_stands_where_the_server_has_not_heard_of_says_so()
    {
        List<string> Told(float seconds)
        {
            NET.GAME_REQ.TellPlace(seconds);
            return server.Read(MSG_CG_CHARACTER_MOVE.Parser);
        }
        Assert.Empty(Told(2));
        var place = PLAYER.CurrentActor!.LastPosition;
        // The change has to reach the actor itself, for the report expected below carries this
        // moved x.
        place.x += 3;
        // On the way to another place it means nothing.
        PLAYER.mapTransforming = true;
        Assert.Empty(Told(2));
        PLAYER.mapTransforming = false;
        // The two seconds during the change of map do not count: 0.5 is still too little, and only
        // 0.5 + 0.5 = 1 sends the place, once.
        Assert.Empty(Told(0.5f));
        Assert.Equal([$"{{ \"x\": {place.x}, \"y\": {place.y} }}"], Told(0.5f));
        Assert.Empty(Told(2));
        // Led on by the server, and held back here.
        NET.GAME_REQ.OnLed(place.x, place.y + 5);
        // The server now believes the figure to be 5 further along y, while it has not moved, so
        // the difference is reported again.
        Assert.Single(Told(2));
    }

    /// <summary>
    /// The move is 0.9 seconds old when the way is asked for, too young for a report of its own.
    /// The request must therefore push the report out first, or the server would reckon from a
    /// stale place. The next 0.9 seconds would make 1.8, yet nothing more may follow.
    /// </summary>
    [Theory]
    [InlineData("People'.Visit(104)")]
    [InlineData("Way'.Through(4)")]
    public void Where_one_stands_is_told_before_a_way_is_asked_for_and_not_after(string way)
    {
        NET.GAME_REQ.TellPlace(2);
        PLAYER.CurrentActor!.LastPosition.x += 3;
        NET.GAME_REQ.TellPlace(0.9f);
        // The row completes the quoted module name that is opened here, and adds the call.
        Run("require 'UI.Town." + way);
        NET.GAME_REQ.TellPlace(0.9f);
        Assert.Equal([$"{Id<MSG_CG_CHARACTER_MOVE>.Value}", $"{Id<MSG_CG_AUTOPATHFINDING>.Value}"], server.Read());
    }

    /// <summary>
    /// The figure runs from 1.5 beside the digger to a point 4 beside him when the visit is asked
    /// for. The last point of that run has to reach the server before the request, and nothing may
    /// be sent after it.
    /// </summary>
    [Fact]
    public void Whoever_runs_past_somebody_is_led_back_and_tells_the_last_step_before()
    {
        var (me, digger) = (PLAYER.CurrentActor!, Field.Registry.GetNPCActor(Digger)!);
        me.Info.speed = 3.6f;
        (me.Position.x, me.Position.y) = (digger.Position.x + 1.5f, digger.Position.y);
        var (x, y) = (digger.Position.x + 4, digger.Position.y);
        me.SetupMovementClient(x, y);
        PLAYER.isFindPathInServer = false;
        field.Step(0.1f);
        NET.GAME_REQ.UpdateBattleMoveLastPoint(x, y);
        // Empties the peer, so that the list below holds only what the visit itself causes.
        server.Read();
        Run($"require 'UI.Town.People'.Visit({Digger})");
        field.Step(2);
        // A further second, in which a report still pending would show up as a third message.
        NET.GAME_REQ.Process(1);
        Assert.Equal([$"{Id<MSG_CG_CHARACTER_MOVE>.Value}", $"{Id<MSG_CG_AUTOPATHFINDING>.Value}"], server.Read());
    }

    /// <summary>
    /// The figure is set down beside the digger in each row, so only the script run on the way
    /// decides whether talk opens.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_Settings')", false)]
    [InlineData("LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_Cards')", false)]
    // The first frame of a touch: nothing is dragged yet.
    [InlineData("LuaEventManager.Dispatch(Event.TASK_CLEAR_FINDING_DATA)", false)]
    public void Whoever_turns_to_something_else_on_the_way_is_spoken_to_by_nobody(string change, bool isSpokenTo)
    {
        Run($"require 'UI.Town.People'.Visit({Digger})");
        field.Step(0.5f);
        Run(change);
        field.Step(0.5f);
        GoTo(Field.Registry.GetNPCActor(Digger)!);
        Assert.Equal(isSpokenTo, UIManager.Inst.IsShowPanel(Talk));
    }

    /// <summary>
    /// Three units are near enough for the key and nine are not. A panel over the town or a flight
    /// blocks the key even at three.
    /// </summary>
    [Theory]
    [InlineData(3, "", true)]
    [InlineData(9, "", false)]
    [InlineData(3, "LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_Quit')", false)]
    [InlineData(3, "PLAYER.SetTaskFlying(true, false)", false)]
    public void A_key_talks_to_whoever_is_near_if_nothing_lies_over_the_town(float distance, string change, bool isSpokenTo)
    {
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Town");
        Run(change);
        PLAYER.CurrentActor!.Info.speed = 3.6f;
        PLAYER.CurrentActor.Transform.Position = Field.Registry.GetNPCActor(Digger)!.Transform.Position + new Vector3(distance, 0, 0);
        field.Step(0.5f);
        // The key is down for one frame and up in the next; Next supplies the input of the coming
        // step only, so it is set anew for each.
        foreach (var isDown in (bool[])[true, false])
        {
            ((NullWindow)Screen.Window).Next = input => input.Set(Key.E, isDown);
            field.Step();
        }
        // Long enough for the figure to give up waiting for the server, which takes less than
        // three seconds in the test of walking by oneself, and then to arrive.
        field.Step(8);
        Assert.Equal(isSpokenTo, UIManager.Inst.IsShowPanel(Talk));
    }

    /// <summary>
    /// The figure stands beside the digger all the time, so distance is no reason for silence. Talk
    /// is held back from the flight's answer until the flight is ended and the loading panel has
    /// closed.
    /// </summary>
    [Fact]
    public void Whoever_is_about_to_rise_is_spoken_to_when_he_has_landed()
    {
        GoTo(Field.Registry.GetNPCActor(Digger)!);
        Run($"require 'UI.Town.Way'.ToGood(101) require 'UI.Town.People'.Visit({Digger})");
        // The way to the good and the visit each ask the server, though both are started in one
        // script.
        Assert.Equal(2, server.Read(MSG_CG_AUTOPATHFINDING.Parser).Count);
        field.Step(1);
        Deliver(new MSG_ZGC_USE_TASKFLY_ANSWER { HasAnim = true });
        field.Step(4);
        Assert.False(UIManager.Inst.IsShowPanel(Talk));
        // Landing is played by hand: first the flight state is cleared, then the event tells that
        // loading is over.
        PLAYER.SetTaskFlying(false, false);
        EventManager.Dispatch(EventConst.PANEL_LOADING_CLOSE);
        field.Step(4);
        Assert.True(UIManager.Inst.IsShowPanel(Talk));
    }

    /// <summary>
    /// The map is open before the digger's task changes, so his mark has to go without the panel
    /// being opened again: one child fewer under Marks.
    /// </summary>
    [Fact]
    public void Whoever_a_task_hides_leaves_the_open_map()
    {
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Map");
        field.Step(0.5f);
        int Marks() => UIManager.Inst.GetPanel("Panel_Map")!.Transform.Find("Window/Map/Scroll/RawImage_MiniMap/Marks")!.ChildCount;
        var before = Marks();
        Field.Registry.GetNPCActor(Digger)!.mNPCInfo!.SetAllTask("77");
        field.Step(0.5f);
        Assert.Equal(before - 1, Marks());
    }

    /// <summary>
    /// The reminder comes while a visit is under way. Each call of Arrives closes the loading
    /// panel, an occasion at which a waiting letter may show; it does so only once the visit has
    /// ended in talk.
    /// </summary>
    [Fact]
    public void A_letter_waits_for_whoever_is_on_the_way_to_somebody()
    {
        Run($"require 'UI.Town.People'.Visit({Digger})");
        Deliver(new MSG_ZGC_EMAIL_REMIND());
        bool Arrives()
        {
            EventManager.Dispatch(EventConst.PANEL_LOADING_CLOSE);
            return UIManager.Inst.IsShowPanel("Panel_Letter");
        }
        Assert.False(Arrives());
        GoTo(Field.Registry.GetNPCActor(Digger)!);
        // The left side is evaluated first, so talk is checked before Arrives dispatches its event
        // and brings the letter.
        Assert.True(UIManager.Inst.IsShowPanel(Talk) && Arrives());
    }

    /// <summary>
    /// The counterpart of the first test: the same Confirm, but the server answers with an error.
    /// Arriving at the digger must then no longer open the panel.
    /// </summary>
    [Fact]
    public void A_map_that_is_refused_leads_nowhere()
    {
        Open();
        Press("Confirm");
        Deliver(new MSG_ZGC_ITEM_USE { Result = (int)ErrorCode.NoSuchItem });
        GoTo(Field.Registry.GetNPCActor(Digger)!);
        Assert.False(UIManager.Inst.IsShowPanel(Digging));
    }

    [Fact]
    public void A_figure_that_finds_the_way_itself_stops_before_whom_it_seeks_and_the_server_hears_of_it()
    {
        var (me, digger) = (PLAYER.CurrentActor!, Field.Registry.GetNPCActor(Digger)!);
        me.Info.speed = 3.6f;
        Run($"require 'UI.Town.People'.Visit({Digger})");
        // The server leads nobody: after a while the figure goes by itself.
        field.Step(12);
        // The figure is to stop 1.5 units away, give or take 0.1, and not on top of the digger.
        Assert.Equal(1.5f, Vector3.Distance(me.Transform.Position, digger.Transform.Position), 0.1f);
        NET.GAME_REQ.Process(1);
        // Contains is enough, for places passed on the way may have been reported too; the one
        // where the figure rests must be among them.
        Assert.Contains($"{{ \"x\": {me.Info.dPos.x}, \"y\": {me.Info.dPos.y} }}", server.Read(MSG_CG_CHARACTER_MOVE.Parser));
        Assert.True(UIManager.Inst.IsShowPanel(Talk));
        // Both look at each other.
        field.Step(2);
        var way = Vector3.Normalize(digger.Transform.Position - me.Transform.Position);
        // For unit vectors a dot product above 0.9 means less than about 26 degrees apart. The
        // figure looks along the way to the digger, and the digger against it, hence the negative
        // sign.
        Assert.True(Vector3.Dot(way, me.Transform.Forward) > 0.9f && Vector3.Dot(way, digger.Transform.Forward) < -0.9f);
    }

    /// <summary>
    /// The server's Stop names a place that the figure has not reached yet. It must walk on to just
    /// there, and talk must open although the place is not the usual 1.5 from the digger.
    /// </summary>
    [Theory]
    [InlineData(4)]
    // Straight ahead.
    [InlineData(1)]
    public void A_figure_that_the_server_has_overtaken_walks_on_to_its_own_place_beside_a_friend(float aside)
    {
        var (me, digger) = (PLAYER.CurrentActor!, Field.Registry.GetNPCActor(Digger)!);
        me.Info.speed = 3.6f;
        (me.Position.x, me.Position.y) = (digger.Position.x + aside, digger.Position.y + 6);
        me.BroadCastMove();
        field.Step(0.1f);
        Run($"require 'UI.Town.People'.Visit({Digger})");
        // This is about 1.8 from the digger, the root of 1 + 2.25. With aside 1 the x is the same
        // as at the start, leaving 4.5 units along y alone; with 4 the way runs aslant.
        var (x, y) = (digger.Position.x + 1, digger.Position.y + 1.5f);
        Deliver(new MSG_GC_BROADCAST_LIST { List = { new MSG_GC_BROADCAST_INFO { Stop = new() { InstanceId = me.GetId(), PoxX = x, PoxY = y } } } });
        field.Step(12);
        Assert.Equal(0, Vector2.Distance(new(x, y), new(me.Position.x, me.Position.y)), 0.1f);
        Assert.True(UIManager.Inst.IsShowPanel(Talk));
    }

    /// <summary>
    /// A Stop that comes before the visit belongs to no way. Were it taken for the end of the new
    /// one, the figure would set off by itself within the second.
    /// </summary>
    [Fact]
    public void Where_the_server_had_the_figure_before_it_was_asked_leads_nobody()
    {
        var me = PLAYER.CurrentActor!;
        Deliver(new MSG_GC_BROADCAST_LIST { List = { new MSG_GC_BROADCAST_INFO { Stop = new() { InstanceId = me.GetId(), PoxX = me.Position.x + 0.7f, PoxY = me.Position.y } } } });
        Run($"require 'UI.Town.People'.Visit({Digger})");
        field.Step(1);
        Assert.False(PLAYER.isFindPathInClient);
    }

    /// <summary>
    /// After three seconds without the server the figure walks by itself. No step lies between the
    /// new request and the check, so the request itself must end that walk.
    /// </summary>
    [Theory]
    [InlineData("People'.Visit(104)")]
    [InlineData("Way'.Through(4)")]
    public void Who_walks_by_himself_is_led_elsewhere_by_the_server_at_once(string elsewhere)
    {
        PLAYER.CurrentActor!.Info.speed = 3.6f;
        Run($"require 'UI.Town.People'.Visit({Digger})");
        field.Step(3);
        Assert.True(PLAYER.isFindPathInClient);
        Run("require 'UI.Town." + elsewhere);
        Assert.False(PLAYER.isFindPathInClient);
    }

    /// <summary>
    /// The answer comes before the gathering would be over or long after it; either way the figure
    /// must bend down for the same time and stand idle at the end.
    /// </summary>
    [Theory]
    [InlineData(0.5f)]
    [InlineData(3)]
    public void Whoever_gathers_bends_down_and_rises_however_soon_the_answer_comes(float answer)
    {
        var me = PLAYER.CurrentActor!;
        // NextGood is replaced, so that the task asks for the soot whatever its state.
        Run($"require 'Game.Tasks'.NextGood = function() return {Soot} end require 'UI.Town.People'.Gather({Soot})");
        me.Transform.Position = new(18, 0, 19);
        List<BattleClientLib.FsmStateType> states = [];
        for (var t = 0f; t < 5; t += 0.1f)
        {
            // Adding up 0.1 never hits the moment exactly; a window of half a step on either side
            // delivers the answer once.
            if (MathF.Abs(t - answer) < 0.05f) Deliver(new MSG_ZGC_TASK_COLLECT());
            field.Step(0.1f);
            states.Add(me.FsmManager.CurFsmState.FsmStateType);
        }
        // One state is noted every 0.1 seconds, so 12 to 17 of them mean bending for 1.2 to 1.7
        // seconds.
        Assert.InRange(states.Count(static state => state == BattleClientLib.FsmStateType.COLLECT), 12, 17);
        Assert.Equal(BattleClientLib.FsmStateType.IDLE, states[^1]);
    }

    /// <summary>
    /// Bows are ordered at steps 0, 4 and 8, for ranks 1, 2 and 3, only 0.4 seconds apart. Each
    /// takes longer than that, so they have to wait for one another instead of merging or being
    /// lost.
    /// </summary>
    [Fact]
    public void Who_bows_to_three_leaders_in_a_row_bows_three_times()
    {
        var me = PLAYER.CurrentActor!;
        var (bows, bent, before) = (0, 0, BattleClientLib.FsmStateType.IDLE);
        for (var step = 0; step < 80; step++)
        {
            if (step % 4 == 0 && step < 12) Run($"local L = require 'UI.Team.Leaders' L.Bow {{ Camp = L.own, Rank = {step / 4 + 1}, Name = '' }}");
            field.Step(0.1f);
            var state = me.FsmManager.CurFsmState.FsmStateType;
            if (state == BattleClientLib.FsmStateType.COLLECT) bent++;
            // A bow is counted when the state is entered, so the figure must be seen in another
            // state between two bows.
            if (state == BattleClientLib.FsmStateType.COLLECT && before != state) bows++;
            before = state;
        }
        Assert.Equal((3, BattleClientLib.FsmStateType.IDLE), (bows, before));
        // 39 to 48 steps over three bows are 13 to 16 each, that is 1.3 to 1.6 seconds, none of
        // them cut short.
        Assert.InRange(bent, 39, 48);
    }

    /// <summary>
    /// The scribe is bound in another map, and the task is set as known but unfinished, 0 of 1,
    /// before the zone is entered; the mark is read after that event.
    /// </summary>
    [Fact]
    public void Who_waits_for_a_newcomer_bears_a_mark()
    {
        const int newcomers = 1002, scribe = 111;
        MapManager.Inst.LoadMap(newcomers);
        Field.Registry.BindNPC(DataListManager.Inst.GetData("ZoneNPC", scribe)!);
        Run("local T = require 'Game.Tasks' T.now, T.isKnown = { Id = 1, CurNum = 0, ParamNum = 1 }, true");
        EventManager.Dispatch(EventConst.ON_ENTER_ZONE);
        field.Step(1);
        Assert.Equal(TaskTipState.DOING_TASK, Field.Registry.GetNPCActor(scribe)!.mNPCInfo!.GetCurTaskTip());
    }

    [Theory]
    // Soot lies at the ferry; then the digger waits for it.
    [InlineData(0, "Door")]
    [InlineData(3, "Person")]
    public void The_map_shows_where_the_task_leads(int gathered, string wanted)
    {
        Run($"local T = require 'Game.Tasks' T.now, T.isKnown = {{ Id = 5, CurNum = {gathered}, ParamNum = 3 }}, true");
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Map");
        field.Step(0.5f);
        var marks = UIManager.Inst.GetPanel("Panel_Map")!.Transform.Find("Window/Map/Scroll/RawImage_MiniMap/Marks")!;
        // Exactly one mark may bear the seal. Single fails on none or on several, and hands back
        // the seal whose picture is then checked.
        var seal = Assert.Single(Enumerable.Range(0, marks.ChildCount).Select(marks.Child), static mark => mark.Find("Wanted")!.Object.ActiveSelf);
        Assert.True(seal.Find(wanted)!.Object.ActiveSelf);
    }

    /// <summary>
    /// The same mark is first dragged, then tapped: the drag moves the picture and leaves the map
    /// open, while the tap closes the map. This tells a drag from a choice.
    /// </summary>
    [Fact]
    public void A_drag_that_begins_on_somebody_moves_the_zoomed_map_and_leads_nowhere()
    {
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Map");
        field.Step(1);
        var picture = (RectTransform)UIManager.Inst.GetPanel("Panel_Map")!.Transform.Find("Window/Map/Scroll/RawImage_MiniMap")!;
        picture.LocalScale = new(1.5f);
        field.Step(1);
        // The first is the ferryman, far at the edge.
        var mark = picture.Find("Marks")!.Child(1);
        var from = UGUIRoot.Inst.UICamera.WorldToScreen(mark.Position);
        var before = picture.LocalPosition;
        // Ten touches move 3 pixels to the left each time, and the eleventh lifts the finger, 30
        // pixels from the start.
        for (var i = 0; i <= 10; i++) Touch(new(from.X - 3 * i, from.Y), i < 10);
        Assert.InRange(before.X - picture.LocalPosition.X, 20, 100);
        Assert.True(UIManager.Inst.IsShowPanel("Panel_Map"));
        field.Step(2);
        // The mark has moved with the picture, so its pixel is worked out anew before the tap.
        var now = UGUIRoot.Inst.UICamera.WorldToScreen(mark.Position);
        Touch(new(now.X, now.Y), true);
        Touch(new(now.X, now.Y), false);
        Assert.False(UIManager.Inst.IsShowPanel("Panel_Map"));
    }

    /// <summary>
    /// Sets the mouse and its button for the next frame and runs that frame, so a tap takes two
    /// calls, down and up.
    /// </summary>
    void Touch(Vector2 pixel, bool isDown)
    {
        ((NullWindow)Screen.Window).Next = input =>
        {
            input.Mouse = pixel;
            input.Set(0, isDown);
        };
        field.Step();
    }

    /// <summary>
    /// Sets the figure down within talking distance instead of walking, then gives the scripts half
    /// a second to notice.
    /// </summary>
    void GoTo(Actor target)
    {
        PLAYER.CurrentActor!.Transform.Position = target.Transform.Position + new Vector3(1.5f, 0, 0);
        field.Step(0.5f);
    }

    static void Run(string script) => LuaManager.GetMainState()!.DoText(script, "test");

    void Open()
    {
        EventManager.Dispatch(EventConst.OPEN_UI, Digging);
        field.Step(0.8f);
    }

    /// <summary>
    /// Calls the button's handler directly, without a hit test, so what lies over the button plays
    /// no part. The handler gets null as its argument.
    /// </summary>
    void Press(string button)
    {
        UIEventListener.Get(UI.GetButtonElement(UIManager.Inst.GetPanel(Digging)!.Transform)[button].Object).onClick!(null!);
        field.Step(0.5f);
    }
}
