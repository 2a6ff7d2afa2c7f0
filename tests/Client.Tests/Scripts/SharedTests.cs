/*
 * Checks the Lua modules behind the screens: news, belongings and their marks, tasks, questions to
 * the server, results told at home, and guides. The constructor starts the scripts, opens a
 * session without a server and makes four modules global, as each Run is a chunk of its own. Tests
 * then push messages in with Deliver or Hear, move time with Frames, and read the outcome back
 * through Run. Where it matters what the client sends, a Peer collects the requests. EnterWorld
 * plays a login and may be called again for the next one.
 */
using Battle;
using CustomEventSystem;
using Google.Protobuf;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using SocketShared;

namespace Client.Tests.Scripts;

/// <summary>The modules that all screens build on.</summary>
public sealed class SharedTests : ScriptTest
{
    /// <summary>
    /// The ids come first because sending and delivering look them up by message type. Reading Lua
    /// starts the scripts, so that Connect and the require calls find a running state.
    /// </summary>
    public SharedTests()
    {
        GateCIdGenerator.GenerateId();
        CGateIdGenerator.GenerateId();
        _ = Lua;
        Connect();
        Run("Me, Tasks, News, Guide = require 'Game.Me', require 'Game.Tasks', require 'Game.News', require 'Game.Guide'");
    }

    public override void Dispose()
    {
        // The session is static and would otherwise reach into the next test.
        NET.mProtocol = null;
        base.Dispose();
    }

    [Fact]
    public void Who_fails_keeps_nobody_else_from_hearing()
    {
        // The first Tell raises 'spilt' in one listener, yet the other still adds 3, and the error
        // reaches the caller afterwards. Once Off has removed the owner, the second Tell adds
        // nothing, so heard stays 3 and doesn't become 6.
        Run("""
            heard, owner = 0, {}
            News.On('Tea', function() error 'spilt' end)
            News.On('Tea', function(self, cups) heard = heard + cups end, owner)
            ok, problem = pcall(News.Tell, 'Tea', 3)
            News.Off(owner)
            pcall(News.Tell, 'Tea', 3)
            """);
        Assert.Equal(3, Run("return heard"));
        Assert.Contains("spilt", (string)Run("return problem")!);
    }

    [Fact]
    public void What_the_player_has_is_known_and_what_is_new_bears_a_mark_until_the_next_login()
    {
        EnterWorld();
        Deliver(new MSG_ZGC_HERO_LIST { List = { new MSG_ZGC_HERO_INFO { Id = 1001, Level = 3 } }, IsEnd = true });
        // Whatever came before this event counts as known, so hero 1001 bears no mark. Thing 7 and
        // hero 1004 come after it and do.
        EventManager.Dispatch(EventConst.ON_ENTER_ZONE);
        Deliver(new MSG_ZGC_BAG_UPDATE { Items = { new ITEM { Id = 7, PileNum = 2 } } });
        Deliver(new MSG_ZGC_HERO_CHANGE { AddList = { new MSG_ZGC_HERO_INFO { Id = 1004 } } });
        Assert.Equal("200 2 3 false true true", Run("return ('%d %d %d %s %s %s'):format(Me.Count(1, 502), Me.Count(2, 7), Me.heroes[1001].Level, Me.IsNew('hero', 1001), Me.IsNew('hero', 1004), Me.IsNew 'thing')"));
        // Hero 1004 is the only marked one, so looking at it also clears the question about heroes
        // as a whole. The next update leaves PileNum unset, which reads as 0, and the count of
        // thing 7 drops from 2 to 0.
        Run("Me.Look('hero', 1004)");
        Deliver(new MSG_ZGC_BAG_UPDATE { Items = { new ITEM { Id = 7 } } });
        Assert.Equal("false 0", Run("return ('%s %d'):format(Me.IsNew 'hero', Me.Count(2, 7))"));
        // A login replaces what was known: its message carries no heroes, so 1001 counts 0, and
        // the mark on things is gone.
        EnterWorld();
        Assert.Equal("0 false", Run("return ('%d %s'):format(Me.Count(7, 1001), Me.IsNew 'thing')"));
    }

    [Fact]
    public void A_completed_task_opens_what_it_names_and_tells_so()
    {
        EnterWorld();
        Run("News.On('TaskDone', function(id) done = id end)");
        Assert.Equal("false true", Run("return ('%s %s'):format(Tasks.IsOpen 'heroes', Tasks.IsOpen 'settings')"));
        // Progress 1 of 1 makes the task ready, but TaskDone isn't told yet: done stays nil until
        // the server removes the task.
        Deliver(new MSG_ZGC_TASK_CHANGE { UpdateList = { new MSG_ZGC_TASK_INFO { Id = 1, CurNum = 1, ParamNum = 1 } } });
        Assert.Equal("true nil", Run("return ('%s %s'):format(Tasks.IsReady(), done)"));
        // Removal is what completes task 1. The same message brings task 2, so 'heroes' opens with
        // a mark while 'cards' stays shut.
        Deliver(new MSG_ZGC_TASK_CHANGE { RemoveList = { 1 }, AddList = { new MSG_ZGC_TASK_INFO { Id = 2, ParamNum = 1 } } });
        Assert.Equal("1 true false true", Run("return ('%d %s %s %s'):format(done, Tasks.IsOpen 'heroes', Tasks.IsOpen 'cards', Me.IsNew('button', 'heroes'))"));
        Assert.Equal(2, PLAYER.mainTaskId);
        // With no successor there is no current task, and 'leaders' is open too.
        Deliver(new MSG_ZGC_TASK_CHANGE { RemoveList = { 2 } });
        Assert.Equal(true, Run("return Tasks.now == nil and Tasks.IsOpen 'leaders'"));
    }

    [Fact]
    public void The_towns_edge_calls_once_for_each_reason_until_somebody_looks_also_over_the_next_entries()
    {
        const string States = "return ('%s %s'):format(Me.IsNew('button', 'heroes'), Me.IsNew('button', 'cards'))";
        EnterWorld();
        // Completing task 1 marks 'heroes', while 'cards' is called for two reasons of its own.
        // Both marks must outlast the login that follows.
        Deliver(new MSG_ZGC_TASK_CHANGE { RemoveList = { 1 }, AddList = { new MSG_ZGC_TASK_INFO { Id = 2, ParamNum = 1 } } });
        Run("Me.Call('cards', { 1004, 'day 1' })");
        EnterWorld();
        Assert.Equal("true true", Run(States));
        Run("Me.Look('button', 'heroes') Me.Look('button', 'cards')");
        EnterWorld();
        // The same two reasons in another order call nobody, since they were seen before the look.
        // Only 'day 2' is new and brings the mark back.
        Run("Me.Call('cards', { 'day 1', 1004 })");
        Assert.Equal("false false", Run(States));
        Run("Me.Call('cards', { 'day 2' })");
        Assert.Equal("false true", Run(States));
        // Somebody else has the same number there.
        PlayedServer.Address = "friend:27180";
        EnterWorld();
        Assert.Equal("false false", Run(States));
        Run("Me.Call('heroes', { 1 })");
        // Back at the first address 'cards' still bears the mark of 'day 2', and the call made for
        // 'heroes' at the other address doesn't show here. Marks are kept apart by address.
        PlayedServer.Address = "";
        EnterWorld();
        Assert.Equal("false true", Run(States));
        // What there is to tell waits with the seal.
        Run("Me.MakeNew('button', 'arena', { OldRank = 7 })");
        EnterWorld();
        // Look hands back the data stored with the mark and takes the mark off, so IsNew,
        // evaluated after it, is false.
        Assert.Equal("7 false", Run("return ('%d %s'):format(Me.Look('button', 'arena').OldRank, Me.IsNew('button', 'arena'))"));
    }

    [Theory]
    [InlineData(1, "done")]
    [InlineData(25, "25")]
    [InlineData(0, "nil")]
    public void A_question_to_the_server_ends_with_its_answer_or_with_time(int result, string heard)
    {
        // The second call comes while the first is unanswered and is refused with false. Result 1
        // runs the first callback and 25 runs the other with the code. For 0 nothing is delivered:
        // time runs out within 45 frames and the callback gets no code, which tostring turns into
        // "nil". Had no callback run, heard would be null and the test would fail.
        Run("""
            Ask = require 'Game.Ask'
            function ask() return Ask('MSG_CG_DRAW_HERO', {}, 'MSG_ZGC_DRAW_HERO', function() heard = 'done' end, function(code) heard = tostring(code) end) end
            first, second = ask(), ask()
            """);
        Assert.Equal("true false", Run("return ('%s %s'):format(first, second)"));
        if (result != 0) Deliver(new MSG_ZGC_DRAW_HERO { Result = result });
        else Frames(45);
        Assert.Equal(heard, Run("return heard"));
        // However the question ended, it no longer blocks the next one.
        Assert.Equal(true, Run("return ask()"));
    }

    [Fact]
    public void An_answer_that_comes_late_is_still_heard()
    {
        using var peer = new Peer();
        Run("""
            require 'Game.Ask'('MSG_CG_DRAW_HERO', {}, 'MSG_ZGC_DRAW_HERO', function() heard = 'done' end, function(code) heard = tostring(code) end)
            """);
        // Lets the time run out, so the asker has already been told of the failure. The question
        // is still remembered: AskAgain sends it a second time, and the late answer turns heard
        // from "nil" into "done".
        Frames(45);
        Assert.Equal("nil", Run("return heard"));
        // A link may have been dead for long before anybody knew.
        Run("CShapeInterface.AskAgain()");
        Assert.Equal(2, peer.Read(MSG_CG_DRAW_HERO.Parser).Count);
        Deliver(new MSG_ZGC_DRAW_HERO { Result = 1 });
        Assert.Equal("done", Run("return heard"));
    }

    /// <summary>
    /// The link value picks what happens between the two questions: nothing, a spell in which the
    /// link is returning, a call of AskAgain, or both. 'ask meanwhile' puts the second question
    /// inside that spell, the others after it. In the first row the repeated free question sends
    /// nothing and takes over the pending one, hence one request and one answer seen. A paid one
    /// differs in content, so it goes out by itself.
    /// </summary>
    [Theory]
    // On a link that stands still the first one is still under way.
    [InlineData("", "free", 1, "free 1")]
    [InlineData("", "paid", 2, "free 1 paid 2")]
    // A server that began anew may never have heard it; any other has just been asked again.
    [InlineData("return", "free", 2, "free 1")]
    [InlineData("return and ask", "free", 2, "free 1")]
    // Both go out with the next link.
    [InlineData("ask meanwhile", "free", 2, "free 1")]
    [InlineData("ask meanwhile", "paid", 4, "free 1 paid 2")]
    public void Whoever_asks_again_after_a_while_pays_once_and_sees_each_answer(string link, string second, int requests, string seen)
    {
        using var peer = new Peer();
        Run("""
            seen = {}
            function ask(name) return require 'Game.Ask'('MSG_CG_DRAW_HERO', { IsFree = name == 'free' }, 'MSG_ZGC_DRAW_HERO',
              function(reply) table.insert(seen, name .. ' ' .. reply.HeroIds[1]) end, function() end) end
            ask 'free'
            """);
        Frames(45);
        if (link != "")
        {
            // Only the Lua global is replaced, by a table that says the link is returning; one
            // frame lets the scripts notice. The real one must be back before AskAgain.
            Run("link, NET = NET, { IsReturning = true }");
            Frames();
            if (link == "ask meanwhile") Run($"ask '{second}'");
            Run("NET = link");
        }
        if (link.Contains("ask")) Run("CShapeInterface.AskAgain()");
        if (link != "ask meanwhile") Run($"ask '{second}'");
        Assert.Equal(requests, peer.Read().Count);
        // Two answers come in each case, and they go to the waiting questions in the order these
        // were asked. With a single question waiting, card 2 finds nobody and leaves no trace in
        // seen.
        for (var card = 1; card <= 2; card++) Deliver(new MSG_ZGC_DRAW_HERO { Result = 1, HeroIds = { card } });
        Assert.Equal(seen, Run("return table.concat(seen, ' ')"));
        // Nothing may be left pending that would refuse a new question.
        Assert.Equal(true, Run("return ask 'free'"));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(2, 2)]
    [InlineData(3, 0)]
    public void Only_a_server_that_does_once_what_it_hears_twice_is_asked_again(int times, int requests)
    {
        using var peer = new Peer();
        // One request goes through Ask and one directly through the protocol. Reading the peer
        // then empties it, so that only what is sent after the login gets counted.
        Run("require 'Game.Ask'('MSG_CG_DRAW_HERO', {}, 'MSG_ZGC_DRAW_HERO')");
        NET.Protocol!.Send(new MSG_CG_SHOVEL_GAME_START());
        peer.Read();
        // The number of time syncs ahead of the login decides: after exactly two, two requests go
        // out again; after none, one or three, nothing does.
        for (var i = 0; i < times; i++) Hear(new MSG_GC_TIME_SYNC());
        Hear(new MSG_GC_RECONNECT_LOGIN { Result = (int)ErrorCode.Success });
        // Hear only hands messages to the protocol; Process has to run before their effect can be
        // counted.
        NET.Process(0);
        Assert.Equal(requests, peer.Read().Count);
    }

    [Fact]
    public void A_question_to_the_server_goes_out_again_with_the_next_link_and_ends_with_the_session()
    {
        using var peer = new Peer();
        Run("""
            Ask = require 'Game.Ask'
            function ask() return Ask('MSG_CG_DRAW_HERO', { IsFree = true }, 'MSG_ZGC_DRAW_HERO', function() heard = 'done' end) end
            ask()
            CShapeInterface.AskAgain()
            """);
        // One from ask and one from AskAgain.
        Assert.Equal(2, peer.Read(MSG_CG_DRAW_HERO.Parser).Count);
        // Ending the world forgets the pending question: its answer finds no listener, AskAgain
        // sends nothing, and the same question may be put again at once.
        Run("FrameworkManager.EndWorld()");
        Deliver(new MSG_ZGC_DRAW_HERO { Result = 1 });
        Run("CShapeInterface.AskAgain()");
        Assert.Empty(peer.Read());
        Assert.Equal("nil true", Run("return ('%s %s'):format(heard, ask())"));
    }

    [Fact]
    public void A_result_that_comes_on_the_way_home_is_told_there()
    {
        EnterWorld();
        MapManager.Inst.LoadMap(9002);
        Run("Screens = require 'UI.Battle.Screens' Screens.Begin() Screens.Leave()");
        List<object?> opened = [];
        // The event carries a table here, with the panel's name as its first entry.
        EventManager.AddListener(EventConst.OPEN_UI, what => opened.Add(((Scripting.LuaTable)what!).ToArray()[0]));
        Deliver(new MSG_ZGC_DUNGEON_REWARD { Result = 3, Rewards = { new REWARD_ITEM_INFO { MainType = 1, TypeId = 502, Num = 1 } } });
        // Time passing on the battle's map must not bring the reward up. It opens only after the
        // town's map is loaded, the loading panel has closed and a frame has passed.
        Run("Screens.Pass(10)");
        Assert.Empty(opened);
        MapManager.Inst.LoadMap(1001);
        EventManager.Dispatch(EventConst.PANEL_LOADING_CLOSE);
        Frames();
        Assert.Equal(["Panel_Reward"], opened);
    }

    [Fact]
    public void A_result_that_could_not_be_kept_is_asked_about_at_home()
    {
        using var peer = new Peer();
        EnterWorld();
        MapManager.Inst.LoadMap(9002);
        // Reports result 3 from the battle; the same number has to turn up in the request at the
        // end.
        EventManager.Dispatch(EventConst.REQ_SOLO_DUNGEON_RESULT, 3);
        // Tips.Ask is replaced so that the question lands in the global asked, where the test can
        // inspect it and answer by calling done.
        Run("""
            require 'Game.Tips'.Ask = function(question) asked = question end
            Screens = require 'UI.Battle.Screens'
            Screens.Begin()
            Screens.Leave()
            """);
        // Result 0 refuses the report. The player is still on the battle's map, so nothing is
        // asked yet.
        Deliver(new MSG_ZGC_DUNGEON_REWARD { Result = 0, DungeonId = 9002 });
        Assert.Null(Run("return asked"));
        MapManager.Inst.LoadMap(1001);
        EventManager.Dispatch(EventConst.PANEL_LOADING_CLOSE);
        // Nobody is sent home from there, or out of the next battle.
        Assert.Equal(true, Run("return asked.no == nil and asked.refused == nil"));
        // Empties the peer, so that the list below holds only what done sends.
        peer.Read();
        Run("asked.done()");
        Assert.Equal([new MSG_CG_DUNGEON_RESULT { Result = 3 }.ToString()], peer.Read(MSG_CG_DUNGEON_RESULT.Parser));
    }

    [Theory]
    [InlineData(9201, 0, true)]
    // One is home already.
    [InlineData(1001, 0, false)]
    // Another fight begins, and one leaves it in the middle.
    [InlineData(9201, 9201, false)]
    // One looks at the fight.
    [InlineData(9201, 2814, true)]
    public void A_fight_in_the_arena_leads_home_to_its_screen(int place, int next, bool leads)
    {
        EnterWorld();
        MapManager.Inst.LoadMap(place);
        Deliver(new MSG_ZGC_DUNGEON_REWARD { Result = 2, ArenaInfo = new() });
        List<object?> opened = [];
        // The payload may be a table with the panel's name first, or the bare name; both are
        // reduced to the name.
        EventManager.AddListener(EventConst.OPEN_UI, what => opened.Add(what is Scripting.LuaTable table ? table.ToArray()[0] : what));
        // The way leads through next, unless that is 0, and then to 1003. For 9201, 2814, 1003 the
        // arena opens in the end; a second 9201 in between cancels it.
        foreach (var way in new[] { next, 1003 }.Where(static way => way > 0))
        {
            MapManager.Inst.LoadMap(way);
            EventManager.Dispatch(EventConst.PANEL_LOADING_CLOSE);
        }
        Assert.Equal(leads, opened.Contains("Panel_Arena"));
    }

    [Fact]
    public void What_waits_for_the_next_town_waits_for_no_other_character()
    {
        List<object?> opened = [];
        EventManager.AddListener(EventConst.OPEN_UI, opened.Add);
        EnterWorld();
        // Leaves several things waiting for a town: a way to a good, a mail reminder, and a reward
        // with a new rank that comes while the map is changing.
        Run("require 'UI.Town.Way'.ToGood(101)");
        Deliver(new MSG_ZGC_EMAIL_REMIND());
        PLAYER.mapTransforming = true;
        Deliver(new MSG_ZGC_DUNGEON_REWARD { Result = 3, Rewards = { new REWARD_ITEM_INFO { MainType = 1, TypeId = 502, Num = 1 } }, ArenaInfo = new() { IsChange = true, NewRank = 3 } });
        // Drops what opened so far, so that only panels opened after the world has ended count.
        opened.Clear();
        Run("FrameworkManager.EndWorld()");
        MapManager.Inst.LoadMap(1003);
        EventManager.Dispatch(EventConst.PANEL_LOADING_CLOSE);
        Assert.Empty(opened);
        Assert.Equal(false, Run("return require 'UI.Town.Way'.IsOpen()"));
    }

    [Theory]
    [InlineData("Panel_Gone", "Guide.far")]
    [InlineData("", "Guide.none")]
    public void Guidance_that_cannot_go_on_sets_the_battle_free(string panel, string text)
    {
        // Starting guide 900 picks up row 90001. One case names a panel that never appears; the
        // other names none.
        DataListManager.Inst.Parse(null, $"<idspace id='Guide'><row id='90001' Panel='{panel}' Target='{(panel == "" ? "" : "Confirm")}' Text='{text}' Pause='true'/></idspace>");
        EventManager.Dispatch(EventConst.START_GUIDE, 900);
        Assert.Empty(Log);
        Assert.True(BattleClientManager.Inst.IsBattlePause());
        // Takes away the lookup of texts, its fallback through the metatable included, so that
        // showing the step raises an error instead of waiting for a panel.
        if (panel == "") Run("require('Game.Texts').Of = nil setmetatable(require 'Game.Texts', nil)");
        // 30 frames pass 7.5 seconds, after which the guide must have given up and ended the pause
        // it began.
        Frames(30);
        Assert.False(BattleClientManager.Inst.IsBattlePause());
        Assert.Equal(true, Run("return Guide.id == nil"));
    }

    [Theory]
    [InlineData("Next")]
    [InlineData("Leave")]
    public void A_guide_for_once_is_not_shown_again(string answer)
    {
        EnterWorld();
        using var peer = new Peer();
        // Both ways of answering must save id 450 with the server exactly once. Starting the guide
        // again then leaves no current one, as Guide.id shows.
        EventManager.Dispatch(EventConst.START_GUIDE, 450);
        Run($"Guide.{answer}()");
        Assert.Equal(["{ \"GuideId\": 450 }"], peer.Read(MSG_CG_SAVE_GUIDE_ID.Parser));
        EventManager.Dispatch(EventConst.START_GUIDE, 450);
        Assert.Equal(true, Run("return Guide.id == nil"));
    }

    [Fact]
    public void Every_thing_has_its_words_and_its_picture()
    {
        // Entries are separated by a bar, each as kind, id and number. The number 200 is spoken,
        // while a number of 1 is left out.
        Assert.Equal("铜钱 200，云笺", Run("return require 'Game.Rewards'.Say '1:502:200|7:1004:1'"));
        Assert.Equal(true, Run("return ResManager.Inst:ResLoad(require 'Game.Rewards'.Describe { kind = 7, id = 1004, number = 1 }.picture, Sprite) ~= nil"));
    }

    /// <summary>
    /// Plays a login by dispatching the message as bytes to the scripts, past the protocol. The
    /// player has uid 5 and level 1, one task with no progress, and 200 of currency 502; tests rely
    /// on these numbers.
    /// </summary>
    static void EnterWorld()
    {
        var world = new MSG_GC_ENTER_WORLD
        {
            MyselfInfo = new() { Uid = 5, Level = 1 }, TaskList = { new MSG_ZGC_TASK_INFO { Id = 1, ParamNum = 1 } },
            Currencies = new() { Currencies = { new CURRENCY { CurrencyType = 502, CurrencyCount = 200 } } },
        };
        EventManager.Dispatch(EventConst.ON_ENTER_WORLD, new Scripting.LuaByteBuffer(world.ToByteArray()));
    }

    /// <summary>
    /// Unlike Deliver, which parses at once, this goes in through the protocol and takes effect
    /// with NET.Process.
    /// </summary>
    static void Hear<T>(T record) where T : IMessage<T> => NET.Protocol!.OnMessage(SocketData.Get(Id<T>.Value, record.ToByteArray(), 0));
}
