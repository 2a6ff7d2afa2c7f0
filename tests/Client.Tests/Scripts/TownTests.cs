/*
 * Runs the Lua scripts of the town and title screens on a live interface and checks which panels
 * are shown, what they say and what reaches the server. The constructor builds the interface,
 * connects and loads the script modules that the Lua snippets use as globals. A typical test calls
 * EnterWorld to set the current task, acts through Press, a click, an event or Deliver, and lets
 * Frames pass so that the scripts can react. A Peer reads back what the client has sent. Panels,
 * settings and Lua globals are shared state, so some tests replace a global to steer a script.
 */
using System.Linq;
using CustomEventSystem;
using Google.Protobuf;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;

namespace Client.Tests.Scripts;

/// <summary>The town's screens, led by keys.</summary>
public sealed class TownTests : ScriptTest
{
    /// <summary>
    /// Ids for People.Talk. 101 comes back as ZoneNpcId when a task is handed in, while a talk with
    /// 111 during task 1 ends in a request for dungeon 9101.
    /// </summary>
    const int Scribe = 101, FollowingScribe = 111;

    public TownTests()
    {
        GateCIdGenerator.GenerateId();
        CGateIdGenerator.GenerateId();
        // The roots are copied in first, so that UI.InitScene and UIManager.Init find an interface
        // to work on.
        foreach (var path in (string[])["UI/Root", "UI/RootOverlay", "Scene/Common/Cameras"]) Objects.Copy(Resources.Load<SceneObject>(path)!);
        UI.InitScene();
        UIManager.Inst.Init();
        // The value is dropped: the property is read for what reading it sets up, ahead of the
        // connection and the first script.
        _ = Lua;
        Connect();
        // Assigned without "local", so that the names outlive this chunk and later calls of Run
        // can use People and Tasks.
        Run("People, Tasks = require 'UI.Town.People', require 'Game.Tasks'");
    }

    public override void Dispose()
    {
        // The protocol is static and would otherwise be carried over into the next test.
        NET.mProtocol = null;
        base.Dispose();
    }

    [Fact]
    public void Who_asks_for_a_battle_leads_there_after_the_last_word()
    {
        // Progress 0 of 1, so task 1 is still open and the talk can lead to its battle.
        EnterWorld(1, 0);
        using var peer = new Peer();
        Run($"People.Talk({FollowingScribe})");
        Frames(delta: 0.05f);
        Assert.True(UIManager.Inst.IsShowPanel("Panel_Talk"));
        // Each line is first completed, then left, by either key.
        for (var i = 0; i < 4; i++) Press(i is 0 or 3 ? Key.Space : Key.Enter);
        // Four presses make two lines: Space completes the first and Enter leaves it, then Enter
        // completes the second and Space leaves it. So both keys have done both jobs.
        Assert.False(UIManager.Inst.IsShowPanel("Panel_Talk"));
        Assert.Equal(["{ \"DungeonId\": 9101 }"], peer.Read(MSG_CG_CREATE_DUNGEON.Parser));
    }

    [Fact]
    public void A_hasty_touch_beside_a_talk_reads_on_but_never_sets_out()
    {
        EnterWorld(1, 0);
        using var peer = new Peer();
        Run($"People.Talk({FollowingScribe})");
        Frames(delta: 0.05f);
        var talk = UIManager.Inst.GetPanel("Panel_Talk")!;
        // The clicks follow each other without a frame between them. Twelve are far more than the
        // four presses that end this same talk by keys, so the talk must be holding at its last
        // word, not still be on its way there.
        for (var i = 0; i < 12; i++) UIEventListener.Get(UI.GetNoDrawElement(talk.Transform)["Next"].Object).onClick!(null!);
        Assert.True(UIManager.Inst.IsShowPanel("Panel_Talk"));
        Assert.Empty(peer.Read());
        // One deliberate key press is enough now, which shows that the clicks had read everything
        // up to the last word.
        Press(Key.Enter);
        Assert.Equal(["{ \"DungeonId\": 9101 }"], peer.Read(MSG_CG_CREATE_DUNGEON.Parser));
    }

    [Fact]
    public void After_a_long_picture_a_touch_answers_no_question_that_nobody_has_seen()
    {
        // The callback leaves its mark in the Lua global isRefused, which stays nil, and so null
        // here, until the refusal is accepted.
        Run("require 'Game.Tips'.Ask { text = 'Battle.leave', yes = 'Battle.goOn', no = 'Battle.home', canStay = true, refused = function() isRefused = true end }");
        Frames(delta: 0.05f);
        // A single frame of 0.7 seconds: much time passes, but no further picture is drawn in it.
        // Elapsed time alone must not make the question answerable.
        Frames(delta: 0.7f);
        var refuse = UIEventListener.Get(UI.GetButtonElement(UIManager.Inst.GetPanel("Panel_Ask")!.Transform)["Cancel"].Object).onClick!;
        refuse(null!);
        Assert.Null(Run("return isRefused"));
        // After one more short frame the very same click counts.
        Frames(delta: 0.05f);
        refuse(null!);
        Assert.Equal(true, Run("return isRefused"));
    }

    /// <summary>
    /// The sentence about the others is for somebody else's server; with the loopback address it
    /// must be missing.
    /// </summary>
    [Theory]
    [InlineData("127.0.0.1", false)]
    [InlineData("192.0.2.7", true)]
    public void A_newcomer_on_a_friends_server_hears_when_the_others_will_be_there(string server, bool isSaid)
    {
        EnterWorld(1, 0);
        // Two globals are replaced before the talk begins. The new MapManager answers true to
        // IsSoulArenaMap and hands any other call on to the real one, swapping itself for map.Inst
        // as the first argument. The raw string has two dollar signs, so single braces stay Lua
        // tables and double ones insert C# values.
        Run($$"""
            ServerManager = { Instance = { curServerItem = { ip = '{{server}}' } } }
            local map = MapManager
            MapManager = { Inst = setmetatable({ IsSoulArenaMap = function() return true end }, { __index = function(_, key) return function(_, ...) return map.Inst[key](map.Inst, ...) end end }) }
            People.Talk({{FollowingScribe}})
            """);
        Frames(delta: 0.05f);
        List<string> said = [];
        // The text is noted after every press. A line may be noted twice, once completed and once
        // before it is left, which does no harm as one hit is enough.
        for (var i = 0; i < 3; i++)
        {
            Press(Key.Enter);
            said.Add(UIManager.Inst.GetPanel("Panel_Talk")!.Transform.Find("Sheet/Text")!.Object.Get<Label>()!.Text);
        }
        Assert.Equal(isSaid, said.Exists(text => text.StartsWith("等渡口", StringComparison.Ordinal)));
    }

    [Fact]
    public void Who_waits_for_a_task_has_heard_of_the_deed_takes_it_and_pays()
    {
        // Progress 1 of 1: the deed is done and the task only waits to be handed in.
        EnterWorld(1, 1);
        using var peer = new Peer();
        Run($"People.Talk({Scribe})");
        Frames(delta: 0.05f);
        Press(Key.Enter);
        Assert.StartsWith("你看，船靠岸了", UIManager.Inst.GetPanel("Panel_Talk")!.Transform.Find("Sheet/Text")!.Object.Get<Label>()!.Text);
        // With the press above these make four, two for each of two lines, and the last one sends
        // the task's completion.
        for (var i = 0; i < 3; i++) Press(Key.Enter);
        Assert.Equal(["{ \"TaskId\": 1, \"ZoneNpcId\": 101 }"], peer.Read(MSG_CG_TASK_COMPLETE.Parser));
        // The server's two answers are delivered by hand: first the reward, then the list in which
        // task 2 takes the place of task 1.
        Deliver(new MSG_ZGC_TASK_COMPLETE { TaskId = 1, Rewards = { new REWARD_ITEM_INFO { MainType = 1, TypeId = 502, Num = 200 } } });
        Deliver(new MSG_ZGC_TASK_CHANGE { RemoveList = { 1 }, AddList = { new MSG_ZGC_TASK_INFO { Id = 2, ParamNum = 1 } } });
        Assert.True(UIManager.Inst.IsShowPanel("Panel_Reward"));
        Frames(8, 0.05f);
        Press(Key.Enter);
        Assert.False(UIManager.Inst.IsShowPanel("Panel_Reward"));
    }

    /// <summary>
    /// Task 10 is the last of the story, so its reward is followed by the closing page; task 9 is
    /// the counter-check, handed in to person 104.
    /// </summary>
    [Theory]
    [InlineData(10, true)]
    [InlineData(9, false)]
    public void After_the_last_reward_the_story_ends_with_a_page(int task, bool isEnd)
    {
        EnterWorld(task, 1);
        // Tasks.Complete is replaced by a function that calls back at once with a reward, so no
        // server has to answer.
        Run($"require 'Game.Tasks'.Complete = function(_, done) done {{ Rewards = {{ {{ MainType = 1, TypeId = 503, Num = 100 }} }} }} end People.Talk({(isEnd ? Scribe : 104)})");
        Frames(delta: 0.05f);
        // Stops as soon as the reward appears, so that no surplus press closes it before the
        // checks below. The limit of twelve keeps a talk that never ends from hanging the test.
        for (var i = 0; i < 12 && !UIManager.Inst.IsShowPanel("Panel_Reward"); i++) Press(Key.Enter);
        // The page has to wait until the reward has been closed.
        Assert.False(UIManager.Inst.IsShowPanel("Panel_Story"));
        Frames(12, 0.05f);
        Press(Key.Enter);
        Assert.Equal((false, isEnd), (UIManager.Inst.IsShowPanel("Panel_Reward"), UIManager.Inst.IsShowPanel("Panel_Story")));
        // It comes only once: whoever presses on and on sees it as well.
        foreach (var key in (Key[])[Key.Enter, Key.Escape, Key.Enter]) Press(key);
        // Three presses take 1.35 seconds, as each Press lasts 0.45. The page must outlast them
        // all, Escape included.
        Assert.Equal(isEnd, UIManager.Inst.IsShowPanel("Panel_Story"));
        // Another 1.5 seconds later the page can be left, and two presses are enough for it.
        Frames(30, 0.05f);
        for (var i = 0; i < 2; i++) Press(Key.Enter);
        Assert.False(UIManager.Inst.IsShowPanel("Panel_Story"));
    }

    [Fact]
    public void Everybody_has_words_for_every_step_of_the_story()
    {
        // Builds a key for each person from 101 to 106 and each task in the table, plus the step
        // "end", such as Talk.101_1 or Talk.101_end. The missing keys are returned as one text, so
        // a failure names them and success is the empty string.
        Assert.Equal("", Run("""
            local missing = {}
            for person = 101, 106 do
              local steps = { 'end' }
              for task in pairs(DataListManager.Inst:GetDataList('Task').AllData) do steps[#steps + 1] = task end
              for _, step in ipairs(steps) do
                local key = ('Talk.%d_%s'):format(person, step)
                if not Words.Has(key) then missing[#missing + 1] = key end
              end
            end
            return table.concat(missing, ' ')
            """));
    }

    [Fact]
    public void Buttons_come_with_the_story()
    {
        EnterWorld(4, 0);
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Town");
        Frames();
        // Finds the panel afresh at each call and counts buttons at any depth below Features.
        int Count() => UIManager.Inst.GetPanel("Panel_Town")!.Transform.Find("Features")!.Object.AllInChildren<Button>().Count;
        // Taken after the frames above, when the buttons for task 4 are in place.
        var before = Count();
        Deliver(new MSG_ZGC_TASK_CHANGE { RemoveList = { 4 }, AddList = { new MSG_ZGC_TASK_INFO { Id = 5, ParamNum = 3 } } });
        Frames();
        // The map and the moods, with a seal each.
        Assert.True(Count() >= before + 2);
        // The new button is also marked as not yet seen.
        Assert.Equal(true, Run("return require 'Game.Me'.IsNew('button', 'map')"));
    }

    [Fact]
    public void Whoever_was_only_led_is_shown_how_to_walk_until_he_does()
    {
        EnterWorld(2, 0);
        Run("require 'Game.Me'.Call('walk', { 'newcomer' })");
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Town");
        // Lets five frames pass before it looks, since the hint follows the state of the game only
        // as frames go by.
        bool IsShown()
        {
            Frames(5);
            return UIManager.Inst.IsShowPanel("Panel_Joystick");
        }
        Assert.True(IsShown());
        // An open talk hides the hint, and closing the talk brings it back.
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Talk");
        Assert.False(IsShown());
        EventManager.Dispatch(EventConst.CLOSE_UI, "Panel_Talk");
        Assert.True(IsShown());
        // PLAYER gives way to a table that claims the joystick is in use and looks up everything
        // else in the real PLAYER.
        Run("PLAYER = setmetatable({ IsUsingJoystick = true }, { __index = PLAYER })");
        Assert.False(IsShown());
        // Back among the newcomers after a lost fight.
        Run("PLAYER.IsUsingJoystick = false require 'Game.Me'.Call('walk', { 'newcomer' })");
        // The joystick is at rest again and the newcomer's call is repeated, yet the hint stays
        // away: having walked once is remembered.
        Assert.False(IsShown());
    }

    [Fact]
    public void A_new_button_moves_no_other_and_the_keys_keep_their_choice()
    {
        EnterWorld(5, 0);
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Town");
        Frames();
        var features = UIManager.Inst.GetPanel("Panel_Town")!.Transform.Find("Features")!.Object;
        // Keyed by the button object itself, so that the check below can tell a button that stayed
        // from one that was rebuilt in the same place.
        var before = features.AllInChildren<Button>().ToDictionary(static button => button, static button => button.Transform.Position);
        Press(Key.Tab);
        var chosen = InterfaceKeys.Chosen;
        Assert.NotNull(chosen);
        Deliver(new MSG_ZGC_TASK_CHANGE { RemoveList = { 5 }, AddList = { new MSG_ZGC_TASK_INFO { Id = 6, ParamNum = 1 } } });
        Frames();
        Assert.Equal(before.Count + 1, features.AllInChildren<Button>().Count);
        // The old buttons must be the same living objects at exactly the same positions; the new
        // one goes where it pushes none aside.
        Assert.All(before, static old => Assert.Equal((false, old.Value), (old.Key.IsDestroyed, old.Key.Transform.Position)));
        // A choice made by Tab would be lost if its button were rebuilt.
        Assert.Same(chosen, InterfaceKeys.Chosen);
    }

    [Fact]
    public void The_frame_lies_on_what_Enter_clicks_also_when_a_choice_only_said_who_is_meant()
    {
        EnterWorld(11, 0);
        // The script's data is set directly: two heroes are owned, and only 1001 has a place in
        // the team.
        Run("local Me = require 'Game.Me'; Me.heroes, Me.team = { [1001] = { Id = 1001 }, [1002] = { Id = 1002 } }, { [1001] = 1 }");
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Team");
        Frames();
        var button = UIManager.Inst.GetPanel("Panel_Team")!.Transform.Find("Button_Confirm")!;
        Press(Key.Tab);
        // The ring is a child of whatever it marks, so looking for it below an element tells
        // whether that element is marked.
        Assert.NotNull(InterfaceKeys.Chosen!.Transform.Find("KeyRing"));
        // With no choice left, the ring has to move to the button that Enter would click, here the
        // confirming one.
        InterfaceKeys.LetGo();
        Frames(2);
        Assert.NotNull(button.Find("KeyRing"));
        // A panel on top takes over Enter, so the button beneath must lose its ring.
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Settings");
        Frames(2);
        Assert.Null(button.Find("KeyRing"));
    }

    [Fact]
    public void Whoever_takes_somebody_along_sees_the_team_and_not_the_places_and_then_sets_out()
    {
        EnterWorld(11, 0);
        // Hero 1002 is owned but not in the team, which is why Depart asks before it sets out.
        Run("local Me = require 'Game.Me'; Me.heroes, Me.team = { [1001] = { Id = 1001 }, [1002] = { Id = 1002 } }, { [1001] = 1 }");
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Dungeons");
        Frames();
        Run("People.Depart(9101)");
        Frames(2);
        Assert.True(UIManager.Inst.IsShowPanel("Panel_Dungeons") && UIManager.Inst.IsShowPanel("Panel_Ask"));
        // Listens from here on, so a request sent after the refusal would turn up in the last
        // check.
        using var peer = new Peer();
        // Escape declines: the question goes and the list of dungeons stays.
        Press(Key.Escape);
        Frames(2);
        Assert.Equal((true, false), (UIManager.Inst.IsShowPanel("Panel_Dungeons"), UIManager.Inst.IsShowPanel("Panel_Ask")));
        Run("People.Depart(9101)");
        Frames(3);
        // Enter accepts: the team opens in place of the dungeons.
        Press(Key.Enter);
        Assert.Equal((true, false), (UIManager.Inst.IsShowPanel("Panel_Team"), UIManager.Inst.IsShowPanel("Panel_Dungeons")));

        // Puts the second hero into the team by hand and announces the change, as the panel can't
        // know of a write to the table.
        Run("require 'Game.Me'.team[1002] = 2; require 'Game.News'.Tell 'Team'");
        Press(Key.Enter);
        Assert.False(UIManager.Inst.IsShowPanel("Panel_Team"));
        // Exactly one request for the whole way, so neither the declined question nor the detour
        // through the team has sent one of its own.
        Assert.Equal(["{ \"DungeonId\": 9101 }"], peer.Read(MSG_CG_CREATE_DUNGEON.Parser));
    }

    [Theory]
    [InlineData(0.1f, false)]
    [InlineData(2, true)]
    public void Escape_closes_the_letter_even_while_it_unfolds(float seconds, bool isUnfolded)
    {
        EnterWorld(1, 0);
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Letter");
        // 0.1 seconds make 2 frames and 2 seconds make 40, so Escape comes once in the middle of
        // the unfolding and once after it.
        Frames((int)(seconds / 0.05f), 0.05f);
        // The words become active only when the letter is open, which proves that each case is at
        // the intended stage.
        Assert.Equal(isUnfolded, UIManager.Inst.GetPanel("Panel_Letter")!.Transform.Find("Words")!.Object.ActiveSelf);
        Press(Key.Escape);
        Assert.False(UIManager.Inst.IsShowPanel("Panel_Letter"));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void Whoever_writes_letters_knows_the_reader_from_the_first_battle(int victories, bool comes)
    {
        // The victories are the progress of task 1, so 1 means that its battle is won.
        EnterWorld(1, victories);
        Deliver(new MSG_ZGC_EMAIL_REMIND());
        // The reminder arrives first; the letter is looked for once the loading panel has closed.
        EventManager.Dispatch(EventConst.PANEL_LOADING_CLOSE);
        Assert.Equal(comes, UIManager.Inst.IsShowPanel("Panel_Letter"));
    }

    [Theory]
    // A touch does the same as Enter: all of a page is shown before it is turned.
    [InlineData(Key.Enter, 6)]
    [InlineData(Key.Escape, 1)]
    public void The_story_is_turned_page_by_page_or_left_at_once(Key key, int presses)
    {
        // The event carries a table with the panel's name and a callback, which runs when the
        // story is over.
        Run("LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Story', function() isTold = true end })");
        Frames(delta: 0.05f);
        for (var i = 1; i <= presses; i++)
        {
            // Integer division gives each page two presses: 1 and 2 belong to Page_1, 3 and 4 to
            // Page_2, 5 and 6 to Page_3. Escape needs only the first.
            Assert.Equal($"Page_{(i + 1) / 2}", UIManager.Inst.GetPanel("Panel_Story")!.Transform.Find("Pages")!.Child(0).Name);
            Press(key);
        }
        // The callback has to run either way, whether the story was read or skipped.
        Assert.Equal((false, true), (UIManager.Inst.IsShowPanel("Panel_Story"), Run("return isTold")));
    }

    /// <summary>
    /// The last value lists what no letter may mention: things the story has not opened yet, or
    /// things that are used up for the day.
    /// </summary>
    [Theory]
    [InlineData(1, true, "卡 图 演武")]
    [InlineData(4, true, "图 演武")]
    [InlineData(6, true, "演武")]
    [InlineData(11, true, "")]
    // Both were used soon after midnight.
    [InlineData(11, false, "卡 图")]
    public void Each_day_brings_another_letter_that_promises_only_what_is_there(int task, bool hasThings, string missing)
    {
        EnterWorld(task, 0);
        List<string> letters = [];
        for (var day = 0; day < 14; day++)
        {
            // Moves the server's clock on by one day of 86,400 seconds, then sets item 22 and
            // counter 42 to "available" or "used up" before the letter is opened, since its text
            // is chosen from them.
            Run($$"""
                TimeManager:SetServerTime '{{1_900_000_000 + day * 86_400}}'
                require 'Game.Me'.things = { [22] = { PileNum = {{(hasThings ? 1 : 0)}} } }
                require 'Game.News'.Tell('MSG_ZGC_COUNTER_INFO', { Counters = { { CounterType = 42, CounterCount = {{(hasThings ? 0 : 1)}} } } })
                LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_Letter')
                """);
            letters.Add(UIManager.Inst.GetPanel("Panel_Letter")!.Transform.Find("Words/Text")!.Object.Get<Label>()!.Text);
            EventManager.Dispatch(EventConst.CLOSE_UI, "Panel_Letter");
        }
        // For "图 演武" neither word may occur in any of the fourteen letters. An empty list checks
        // nothing here.
        foreach (var thing in missing.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Assert.DoesNotContain(letters, letter => letter.Contains(thing));
        // The reverse for 卡 and 图: what is not listed as missing must be in every letter. 演武 is
        // checked only for its absence.
        foreach (var thing in (string[])["卡", "图"]) Assert.True(missing.Contains(thing) || letters.TrueForAll(letter => letter.Contains(thing)), thing);
        for (var day = 1; day < letters.Count; day++) Assert.NotEqual(letters[day - 1], letters[day]);
    }

    /// <summary>
    /// The counts cover a multiple of seven as well as others. A plain remainder of the day by 14
    /// would show a weekly reader only two letters, those of days 0 and 7.
    /// </summary>
    [Theory]
    [InlineData(14)]
    [InlineData(10)]
    [InlineData(9)]
    public void Whoever_comes_once_a_week_reads_every_letter_and_nobody_the_same_one_twice_running(int count)
    {
        EnterWorld(11, 0);
        // Covers two visits per letter: 14 letters give 196 days and so 28 weekly visits.
        var picked = Enumerable.Range(0, count * 14).Select(day => Run($$"""
            TimeManager:SetServerTime '{{1_900_000_000 + day * 86_400}}'
            local list = {}
            for number = 1, {{count}} do list[number] = number end
            return require 'Game.Day'.Pick(list)
            """)).ToList();
        Assert.Equal(count, picked.Where(static (_, day) => day % 7 == 0).Distinct().Count());
        // Pairs each day with the next. The script's results are objects, so Equals compares their
        // values where == would compare references.
        Assert.DoesNotContain(picked.Zip(picked.Skip(1)), static pair => Equals(pair.First, pair.Second));
    }

    /// <summary>
    /// From a short name to one of fourteen wide letters, so that both scripts and the worst width
    /// are tried.
    /// </summary>
    [Theory]
    [InlineData("白露")]
    [InlineData("一二三四五六七")]
    [InlineData("Silverstriders")]
    [InlineData("WWWWWWWWWWWWWW")]
    public void A_name_stays_on_its_slip(string name)
    {
        // The slip is kept in a global, because the next Run has to find it again.
        Run($$"""
            slip = UI.CreateLuaListItem('Item_Leader', UGUIRoot.Inst.PanelContainer)
            slip:Show({ PcUid = 1, Name = '{{name}}', HeroId = 1001, Rank = 1, ShowValue = 1 }, false, function() end)
            """);
        var label = (Label)Run("return slip:Part('Name', Label)")!;
        // The name has to fit on one line without shrinking below size 24.
        Assert.True(!label.Wraps && label.PreferredWidth <= label.RectTransform.Size.X && label.FontSize >= 24);
        // Only the first two characters must survive, so a long name may be shortened.
        Assert.StartsWith(name[..2], label.Text);
    }

    [Theory]
    [InlineData("Panel_Login", "BGM_OP2")]
    [InlineData("Panel_Town", "the place's")]
    public void Music_that_is_switched_on_is_that_of_where_one_is(string below, string music)
    {
        // Off at first, so that setting the toggle below is a real change.
        SettingConfig.BGMOn = false;
        // IsOpen is replaced so that just one panel counts as open, and SoundManager so that it
        // notes in the global music what would be heard: a track by its name, or the place's own
        // music when only the mute is changed.
        Run($$"""
            require 'UI.Panels'.IsOpen = function(name) return name == '{{below}}' end
            SoundManager = { Inst = { PlayCue = function() end, Stop = function() music = nil end, PlayBGM = function(_, name) music = name end, SetBGMMute = function() music = "the place's" end } }
            LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_Settings')
            """);
        UIManager.Inst.GetPanel("Panel_Settings")!.Transform.Find("Window/Music")!.Object.Get<Toggle>()!.IsOn = true;
        Assert.Equal(music, Run("return music"));
    }

    [Fact]
    public void Music_that_is_switched_off_and_on_at_the_title_plays_there_once()
    {
        SceneObject root = new(SoundMiddleware.RootName);
        // Source creates each object as well as returning its sound, so the unused voice source
        // exists all the same.
        var (common, _, music) = (Source("CommonSource"), Source("VoiceSource"), Source("BGMSource"));
        SettingConfig.SEOn = false;
        Cues.AddSheet("BGM_OP2", "Sound/BGM_OP2.acb", "Sound/BGM_OP2.awb");
        // As the first picture does.
        common.Play("BGM_OP2");
        Run("require 'UI.Panels'.IsOpen = function(name) return name == 'Panel_Login' end LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_Settings')");
        var tick = UIManager.Inst.GetPanel("Panel_Settings")!.Transform.Find("Window/Music")!.Object.Get<Toggle>()!;
        // Four flips are two full rounds, which leave the toggle as it was found.
        for (var i = 0; i < 4; i++) tick.IsOn = !tick.IsOn;
        SettingConfig.SEOn = true;
        // The title's music must end up in the music source alone; if the common one still played,
        // it would be heard twice.
        Assert.Equal((false, true), (common.IsPlaying, music.IsPlaying));

        AudioSource Source(string name) => new SceneObject(name, root.Transform).Add<AudioSource>();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_name_that_was_only_used_elsewhere_makes_way_for_another(bool wasHere)
    {
        File.WriteAllText(Path.Combine(App.DataFolder, PlayedServer.ElsewhereFile), "");
        // The order counts: this name is stored before the server's address is set. Only the
        // assignment after the address makes it a name used here.
        CFG.lastLoginedID = "Anna";
        PlayedServer.Address = "friend:27180";
        if (wasHere) CFG.lastLoginedID = "Anna";
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Login");
        var name = UIManager.Inst.GetPanel("Panel_Login")!.Transform.Find("Sheet/Name")!.Object.Get<InputField>()!;
        Assert.Equal("Anna", name.Text);
        // By the time it is refused, it counts as used here.
        Run("CFG.lastLoginedID = 'Anna' require 'Game.News'.Tell 'OtherName'");
        // A name that was used here is kept when it is refused, while one known only from
        // elsewhere is replaced.
        Assert.Equal(wasHere, name.Text == "Anna");
    }

    [Theory]
    // A newcomer's name stays; who has a character has mistyped it.
    [InlineData("", "Tom")]
    [InlineData("Anna", "Anna")]
    public void Who_goes_back_to_the_title_finds_his_own_name(string known, string shown)
    {
        CFG.lastLoginedID = known;
        // A login as Tom is begun and broken off, and a draft of another name is left behind.
        Run("Login = require 'UI.Entry.Login' Login.Begin 'Tom' Login.Stop() Login.draft = 'Tim'");
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Login");
        var name = UIManager.Inst.GetPanel("Panel_Login")!.Transform.Find("Sheet/Name")!.Object.Get<InputField>()!;
        Assert.Equal(shown, name.Text);
        // What he writes here counts, even if it is the same again.
        Assert.Equal("Tim", Run("return Login.draft"));
        name.Focus();
        // The text is changed and changed back, so the field ends as it began. Typing must still
        // clear the draft.
        name.Text = "T";
        name.Text = shown;
        Assert.Null(Run("return Login.draft"));
    }

    [Fact]
    public void The_board_promises_pages_only_as_long_as_they_come()
    {
        EnterWorld(5, 0);
        // Shows the labels of one dungeon's rewards as a single text, with four heroes owned and
        // the given number of pages for a fifth, 1005, who is not.
        string Promise(int pages)
        {
            Run($"local Me = require 'Game.Me' Me.heroes = {{ [1001] = {{}}, [1002] = {{}}, [1003] = {{}}, [1004] = {{}} }} Me.fragments = {{ [1005] = {{ PileNum = {pages} }} }}");
            Run("LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_Dungeons') require 'UI.Panels'.Call('Panel_Dungeons', 'Choose', { zone = 9102, task = 4 })");
            Frames();
            var things = UIManager.Inst.GetPanel("Panel_Dungeons")!.Transform.Find("Window/Things")!;
            return string.Join(' ', things.Object.AllInChildren<Label>().Select(label => label.Text));
        }
        Assert.Contains("燕疏的残页", Promise(0));
        // Ten pages are enough, so no more may be promised.
        Assert.DoesNotContain("残页", Promise(10));
    }

    [Theory]
    [InlineData(0, 30)]
    [InlineData(1, 60)]
    public void Whoever_wants_fluent_pictures_has_them_from_the_first_town_on(int highFps, int pictures)
    {
        (SettingConfig.HighFps, SettingConfig.DisplayQuality, App.TargetFrameRate) = (highFps, 0, 30);
        // Without the town's panels.
        UIManager.Inst.Release();
        // The frame rate was put to 30 above, so 60 can come only from entering the town.
        FrameworkManager.Inst.CreateNewFrameWork("town", 0);
        Run("FrameworkManager.BeginZone()");
        Assert.Equal(pictures, App.TargetFrameRate);
        UIManager.Inst.OpenUI("Panel_Settings");
        var window = UIManager.Inst.GetPanel("Panel_Settings")!.Transform.Find("Window")!;
        // This quality overrides the wish for more pictures and hides both switches, which quality
        // 1 brings back.
        window.Find("Quality/2")!.Object.Get<Toggle>()!.IsOn = true;
        Assert.Equal(30, App.TargetFrameRate);
        Assert.False(window.Find("Fluent")!.Object.ActiveSelf || window.Find("Smooth")!.Object.ActiveSelf);
        window.Find("Quality/1")!.Object.Get<Toggle>()!.IsOn = true;
        Assert.True(window.Find("Fluent")!.Object.ActiveSelf && window.Find("Smooth")!.Object.ActiveSelf);
    }

    [Fact]
    public void Names_step_back_from_the_towns_signs_and_never_from_those_of_a_screen()
    {
        EnterWorld(11, 0);
        UIManager.Inst.OpenUI("Panel_Town");
        Frames(delta: 0.1f);
        var crowd = Objects.FindComponents<TitleCrowd>().Single().Transform;
        // Puts a name into the crowd right on top of a button, with the button's bounds converted
        // into the crowd's own space.
        CrowdedName Over(string panel, string button)
        {
            var sign = (RectTransform)UIManager.Inst.GetPanel(panel)!.Transform.Find(button)!;
            var name = SceneObject.Create<RectTransform>("Name", crowd);
            name.Transform.LocalPosition = new(((RectTransform)crowd).BoundsOf(sign).Center, 0);
            name.Add<Label>().Text = "石";
            return name.Add<CrowdedName>();
        }
        var below = Over("Panel_Town", "Button_Confirm");
        Frames(10, 0.1f);
        Assert.False(below.HasRoom);
        UIManager.Inst.OpenUI("Panel_Dungeons");
        Frames(delta: 0.1f);
        var behind = Over("Panel_Dungeons", "Window/Button_Confirm");
        Frames(10, 0.1f);
        // The name over the town's sign still gives way, while the one over the opened panel's
        // button keeps its room.
        Assert.Equal((false, true), (below.HasRoom, behind.HasRoom));
        UIManager.Inst.CloseUI("Panel_Dungeons");
        UIManager.Inst.GetPanel("Panel_Town")!.Transform.Find("Button_Confirm")!.Object.SetActive(false);
        // Waits two seconds, twice as long as before, for the name to return once nothing is in
        // its way.
        Frames(20, 0.1f);
        Assert.True(below.HasRoom);
    }

    [Fact]
    public void Whoever_presses_on_while_he_waits_sees_why_nothing_happens_and_may_leave()
    {
        // Accepting the question starts a wait, which opens the waiting panel.
        Run("require 'Game.Tips'.Ask { title = 'Entry.trouble', text = 'Entry.lost', yes = 'Entry.lostHelp', done = function() UI.Wait(10) end }");
        Frames(10, 0.1f);
        Press(Key.Enter);
        var shade = UIManager.Inst.GetPanel(UIPanelName.PANEL_WAIT)!.Transform.Find("Shade")!.Object;
        // The press that asks is none of them.
        Assert.False(shade.ActiveSelf);
        ((NullWindow)Screen.Window).Next = static input => input.Set(Key.Enter, true);
        // The key is held down, not let go, and 0.02 seconds are enough for the shade to appear.
        Frames(2, 0.01f);
        Assert.True(shade.ActiveSelf);
        SDKUtil.Inst.GameQuit();
        Frames(2, 0.01f);
        // The question about leaving must lie above the waiting panel, or the keys could not reach
        // it.
        Assert.Equal(UIPanelName.PANEL_QUIT, PanelKeys.Topmost()!.panelKey);
    }

    /// <summary>
    /// Enters the world with a single task that needs one step, so number 0 means open and 1 means
    /// done. The message is passed on as bytes, which the scripts parse themselves.
    /// </summary>
    static void EnterWorld(int task, int number)
    {
        var world = new MSG_GC_ENTER_WORLD { MyselfInfo = new() { Job = 2, Sex = 1, Uid = 5, Level = 1 }, TaskList = { new MSG_ZGC_TASK_INFO { Id = task, CurNum = number, ParamNum = 1 } } };
        EventManager.Dispatch(EventConst.ON_ENTER_WORLD, new Scripting.LuaByteBuffer(world.ToByteArray()));
    }

    /// <summary>
    /// Holds the key for one frame, lets it go and waits eight more, 0.45 seconds in all. Letting
    /// go makes the next Press of the same key a fresh one.
    /// </summary>
    static void Press(Key key)
    {
        var window = (NullWindow)Screen.Window;
        window.Next = input => input.Set(key, true);
        Frames(delta: 0.05f);
        window.Next = input => input.Set(key, false);
        Frames(8, 0.05f);
    }
}
