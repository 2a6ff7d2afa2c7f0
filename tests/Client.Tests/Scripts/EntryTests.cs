/*
 * Drives the login scripts from a typed name to the request for a zone, with messages and events
 * made by the tests. The constructor loads UI.Entry.Login, puts a function in place of the
 * question dialog that stores the question in the Lua global asked, and records three events in
 * raised. ToGate brings the login to where it awaits the gate's answer; tests then deliver
 * messages and read Login.step, asked and raised. Calling asked.done or asked.refused stands for
 * the player's click. Later tests replace whole Lua globals or panel parts to watch a single rule.
 */
using System.Collections.Generic;
using System.Linq;
using CustomEventSystem;
using Google.Protobuf;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;

namespace Client.Tests.Scripts;

/// <summary>From a name to a character, and what is said when the way is barred.</summary>
public sealed class EntryTests : ScriptTest
{
    /// <summary>
    /// Name and parameter are joined without a gap: uid 7 is kept as the event's name followed by
    /// 7, a null parameter as the bare name.
    /// </summary>
    readonly List<string> raised = [];

    public EntryTests()
    {
        GateCIdGenerator.GenerateId();
        _ = Lua;
        Connect();
        // require hands out one cached table per module, so an Ask set here is also found by the
        // game's scripts when they look it up there.
        Run("""
            Login = require 'UI.Entry.Login'
            require 'Game.Tips'.Ask = function(question) asked = question end
            """);
        foreach (var name in (string[])[EventConst.REQ_CONNECT_TO_ZONE, EventConst.CHANGE_SELECT_CHARACTER, EventConst.RESTART_LOGIN])
            EventManager.AddListener(name, param => raised.Add(name + param));
    }

    public override void Dispose()
    {
        // mProtocol is static and would outlive the test, so it is cleared before the base class
        // tears down the rest.
        NET.mProtocol = null;
        base.Dispose();
    }

    [Fact]
    public void Who_returns_is_led_on_and_a_newcomer_makes_a_character()
    {
        ToGate();
        Deliver(new MSG_GC_LOGIN_RESULT { Result = 1, Info = new() { Uid = 7, Name = "Anna" } });
        // The link was taken up again: that leads nowhere anew.
        Deliver(new MSG_GC_LOGIN_RESULT { Result = 1, Info = new() { Uid = 7 } });
        Assert.Equal([EventConst.REQ_CONNECT_TO_ZONE + 7], raised);
        Run("Login.BeginScene()");
        ToGate();
        Deliver(new MSG_GC_NEED_CREATECHAR());
        // Index 1 is the second event, as the repeated login result raised none. The newcomer is
        // sent to the choice with an empty list.
        Assert.Equal((EventConst.CHANGE_SELECT_CHARACTER, 0), (raised[1], Run("return #Login.characters")));
        // Nobody has come in by that name yet.
        Assert.Equal("", CFG.lastLoginedID);
    }

    [Theory]
    // Whom the title names: a character by the account that older servers know, another one, an account of several.
    [InlineData("willow", "Old name", 7)]
    [InlineData("Reed", "Reed", 8)]
    [InlineData("Old name", "Old name", 0)]
    public void Whom_the_title_names_enters_also_where_the_server_offers_another(string name, string account, int uid)
    {
        var world = new MSG_GC_ENTER_WORLD { MyselfInfo = new() { Uid = 7, Name = "Willow", Level = 11 } };
        Run("Login.Begin 'Old name'");
        // The world comes in as bytes, as the event carries it. From it the login learns that
        // Willow was played by the account 'Old name'.
        EventManager.Dispatch(EventConst.ON_ENTER_WORLD, new LuaByteBuffer(world.ToByteArray()));
        Deliver(new MSG_ZGC_PLAYER_LEVEL { Level = 12 });
        // The level is 12 and not the 11 of the entry, so the later message has to be taken in as
        // well.
        Assert.Equal("Willow 12", Run("local name, level = Login.Last() return name .. ' ' .. level"));
        Run("Login.Stop()");
        ToGate(name);
        // 'willow' is found as the last character, whatever its case, and turned into her account;
        // 'Reed' is not known and goes out as typed.
        Assert.Equal(account, CFG.loginID);
        Deliver(new MSG_GC_LOGIN_RESULT { Result = 1, Info = new() { Uid = 9, Name = "Brook" } });
        // The uids count down: Brook 9, Reed 8, Willow 7. Though the result before offered Brook,
        // a typed character must win by the list, and 'Old name', which fits none of the three,
        // leads to the choice.
        Deliver(new MSG_GC_CHARACTER_LIST { Result = 1, List = { new[] { "Brook", "Reed", "Willow" }.Select((one, i) => new MSG_GC_ENTER_CHARACTER_INFO { Uid = 9 - i, Name = one }) } });
        Assert.Equal([uid > 0 ? EventConst.REQ_CONNECT_TO_ZONE + uid : EventConst.CHANGE_SELECT_CHARACTER], raised);
    }

    [Fact]
    public void Whom_the_title_names_is_the_first_to_choose()
    {
        ToGate("Reed", choose: true);
        Deliver(new MSG_GC_CHARACTER_LIST { Result = 1, List = { new[] { "Brook", "Willow", "Reed", "Heron" }.Select(one => new MSG_GC_ENTER_CHARACTER_INFO { Name = one }) } });
        // Reed moves from third place to the front; the others keep their order.
        Assert.Equal("Reed Brook Willow Heron", Run("local names = {} for i, one in ipairs(Login.characters) do names[i] = one.Name end return table.concat(names, ' ')"));
    }

    [Fact]
    public void Whoever_finds_a_character_under_a_new_name_comes_back_by_the_character()
    {
        ToGate("Finch", choose: true);
        Deliver(new MSG_GC_NEED_CREATECHAR());
        Deliver(new MSG_GC_CHARACTER_LIST { Result = 1, List = { new MSG_GC_ENTER_CHARACTER_INFO { Uid = 8, Name = "Reed" } } });
        // A link that is lost before he has chosen leads back to the choice.
        Run("Login.Return() Login.BeginScene()");
        // The two events are raised by hand, because ToGate would call Login.Begin and set a name
        // anew, while here the login has to go on with what it remembers.
        EventManager.Dispatch(EventConst.ON_SDK_LOGIN_SUCCESS, "Anna");
        EventManager.Dispatch(EventConst.ON_WAIT_ENTER_GAME);
        Deliver(new MSG_GC_NEED_CREATECHAR());
        // The message that a character is needed does not end this step: the list that follows is
        // still awaited.
        Assert.Equal("gate", Run("return Login.step"));
        Deliver(new MSG_GC_CHARACTER_LIST { Result = 1, List = { new MSG_GC_ENTER_CHARACTER_INFO { Uid = 8, Name = "Reed" } } });
        // Now Reed has been chosen, so the return begins with him: name and account are both
        // 'Reed' and no longer 'Finch'.
        Run("Login.Enter(Login.characters[1]) Login.Return() Login.BeginScene()");
        Assert.Equal(("Reed", "Reed"), (Run("return Login.name"), CFG.loginID));
    }

    [Fact]
    public void Who_is_played_elsewhere_is_meant_also_at_the_next_try()
    {
        ToGate("Old name");
        Deliver(new MSG_GC_CHARACTER_LIST { Result = 1, List = { new[] { "Willow", "Reed" }.Select((one, i) => new MSG_GC_ENTER_CHARACTER_INFO { Uid = 7 + i, Name = one }) } });
        // Lua counts from 1, so characters[2] is Reed. The true marks a loss because the character
        // is played elsewhere.
        Run("Login.Enter(Login.characters[2]) require 'Game.News'.Tell('DISCONNECT_TIPS', true) asked.done() Login.BeginScene()");
        // The chosen character is the name for the next try, but the account sent remains the one
        // that led to him.
        Assert.Equal(("Reed", "Old name"), (Run("return Login.name"), CFG.loginID));
    }

    [Theory]
    [InlineData(true)]
    // Whoever comes by a new name may have others.
    [InlineData(false)]
    public void The_characters_are_asked_for_with_all_that_the_login_needed(bool isKnown)
    {
        DRUSSDK.Current = new Channel();
        List<object> requests = [];
        // Gate receives what would go out to the server, so requests can be collected without one.
        NET.Protocol!.Gate = (_, record) => requests.Add(record);
        Run("Login.Begin('Anna', true)");
        EventManager.Dispatch(EventConst.ON_SDK_LOGIN_SUCCESS, "Anna");
        EventManager.Dispatch(EventConst.ON_WAIT_ENTER_GAME);
        (PLAYER.accountName, PLAYER.loginToken) = ("Anna", 12);
        if (isKnown) Deliver(new MSG_GC_LOGIN_RESULT { Result = 1, Info = new() { Uid = 7 } });
        else
            Deliver(new MSG_GC_NEED_CREATECHAR());
        // Generated messages compare by content. Either answer must lead to exactly one request,
        // with account and token from PLAYER and the channel number 7 as text.
        Assert.Equal([new MSG_CG_CHARACTER_LIST { AccountId = "Anna", Token = 12, ChannelName = "7" }], requests);
    }

    sealed class Channel : DRUSSDK
    {
        public override int getChannelId() => 7;
    }

    [Theory]
    [InlineData("lost", "News.Tell 'DISCONNECT_TIPS'")]
    [InlineData("elsewhere", "News.Tell('DISCONNECT_TIPS', true)")]
    [InlineData("version", "News.Tell 'ON_BAD_VERSION'")]
    [InlineData("update", "News.Tell 'CHECK_UPDATE_RES'")]
    [InlineData("unwritten", "Login.Begin 'Anna' News.Tell('FLOATING_TIPS', 'sdk_login_failed')")]
    [InlineData("foreign", "Login.Begin 'Anna' News.Tell 'ON_SDK_LOGIN_SUCCESS' News.Tell 'ON_WAIT_ENTER_GAME' News.Tell('MSG_GC_LOGIN_RESULT', { Result = 149 })")]
    public void What_goes_wrong_is_said_with_a_button_that_helps(string trouble, string happening)
    {
        Run("News = require 'Game.News' " + happening);
        Assert.Equal("Entry." + trouble, Run("return asked.text"));
        // A question may do without a second button, but a key that is given must have its text.
        Assert.Equal("true true true", Run("local Texts = require 'Game.Texts' return ('%s %s %s'):format(Texts.Has(asked.text), Texts.Has(asked.yes), not asked.no or Texts.Has(asked.no))"));
        // The login has to be at rest while the question stands, and the button must have
        // something to do.
        Assert.Equal(true, Run("return Login.step == nil and asked.done ~= nil"));
    }

    [Theory]
    [InlineData("friend:27181", "lin", "moved --was old:27180")]
    [InlineData("friend:27181", "Reed", "moved --was old:27180")]
    [InlineData("friend:27181", "Anna", "foreign ")]
    // There he is, and was refused.
    [InlineData("old:27180", "Lin", "foreign ")]
    [InlineData("", "Lin", "foreign ")]
    public void Whose_name_is_taken_reads_by_which_address_he_may_be_known(string server, string name, string said)
    {
        // The names are remembered while old:27180 is the address, and only then does the address
        // change. The order matters: 'moved' is expected for 'lin' and 'Reed', which were
        // remembered there, and not for 'Anna'.
        PlayedServer.Address = "old:27180";
        (CFG.lastLoginedID, CFG.lastCharacter) = ("Lin", "Reed 12 Lin");
        PlayedServer.Address = server;
        ToGate(name);
        Deliver(new MSG_GC_LOGIN_RESULT { Result = (int)ErrorCode.BadToken });
        // Hair spaces are taken out before comparing. With no earlier address to name, the joining
        // blank remains at the end of 'foreign '.
        string Asked() => ((string)Run("return asked.text .. ' ' .. asked.values.was")!).Replace("\u200a", "");
        Assert.Equal("Entry." + said, Asked());
        // The same where he makes a new one of that name.
        Run($$"""
            local panel = require 'UI.Entry.Panel_SelectCharacter'
            panel.object, panel.name = {}, { Text = ' {{name}} ', Focus = function() end }
            panel:Refuse(ErrorCode.NameExisted)
            """);
        // Only the answer for an unknown name differs from that of the login; 'moved' stays the
        // same. The blanks around the name in the field must not hinder the match.
        Assert.Equal("Entry." + said.Replace("foreign", "name87"), Asked());
    }

    [Theory]
    [InlineData("听雨客", true)]
    [InlineData("AnnaMaria", true)]
    [InlineData("Berta", false)]
    public void Another_name_takes_the_place_of_one_that_nobody_wrote(string name, bool isReplaced)
    {
        // Fit makes 'AnnaMaria' of this and counts it as proposed, so that case is replaced, while
        // 'Berta' counts as the player's own and stays.
        Run("require 'UI.Entry.Names'.Fit 'Anna Maria'");
        // Also after a new start: the title shows the name of the last login.
        Run($$"""
            local panel = require 'UI.Entry.Panel_SelectCharacter'
            panel.object, panel.name = {}, { Text = '{{name}}', Focus = function() end }
            panel:Refuse(87)
            asked.done()
            text = panel.name.Text
            """);
        Assert.Equal(isReplaced, (string)Run("return text")! != name);
        // The substitute must itself count as proposed, so that a further refusal finds it
        // replaceable too.
        Assert.Equal(isReplaced, Run("return require 'UI.Entry.Names'.IsProposed(text)"));
    }

    [Theory]
    [InlineData("Anna", "Anna")]
    [InlineData("Anna Maria", "AnnaMaria")]
    [InlineData("Jörg_7", "Jrg_7")]
    [InlineData("墨 山水一二三四五", "墨山水一二三四")]
    [InlineData("Wilhelmina of Hills", "WilhelminaofHi")]
    [InlineData("a", null)]
    [InlineData("Ж 🖌", null)]
    [InlineData("さくら", null)]
    public void Of_a_name_a_character_is_offered_what_it_may_bear(string name, string? offered)
    {
        var fit = (string)Run($"return require 'UI.Entry.Names'.Fit '{name}'")!;
        // Null means that no certain name is expected: what is offered only has to keep the rules
        // below.
        if (offered != null) Assert.Equal(offered, fit);
        CommonUtility.WordChecker words = new();
        // The limit is measured by GetWordLen and not in characters: 'WilhelminaofHi' fills 14
        // with as many letters, '墨山水一二三四' with seven signs that count double.
        Assert.True(words.CheckNameWord(fit) && words.GetWordLen(fit) is >= 2 and <= 14);
        // As the server would say.
        var fault = words.GetWordLen(name) is < 2 or > 14 ? ErrorCode.NameLength : words.CheckNameWord(name) ? 0 : ErrorCode.SpecWord;
        // FaultOf gives nil for a good name, which becomes 0 here. Length is judged before
        // letters, so a name that breaks both rules must be told its length.
        Assert.Equal(true, Run($"return (require 'UI.Entry.Names'.FaultOf '{name}' or 0) == {(int)fault}"));
    }

    [Fact]
    public void A_server_that_is_away_is_waited_for_and_a_lost_one_is_joined_anew()
    {
        Run("Login.Begin 'Anna' News = require 'Game.News' News.Tell 'ON_SDK_LOGIN_SUCCESS'");
        Frames(30);
        Assert.Equal("Entry.away", Run("return asked.text"));
        // done means to wait on, and the same question has to come again after as many frames;
        // refused gives the login up.
        Run("asked.done() asked = nil");
        Frames(30);
        Run("asked.refused()");
        Assert.Equal(true, Run("return Login.step == nil"));

        Run("News.Tell 'DISCONNECT_TIPS' asked.done() Login.BeginScene()");
        // The lost link leads to one restart, and only after the click and the new scene; the
        // login then stands at its first step.
        Assert.Equal([EventConst.RESTART_LOGIN], raised);
        Assert.Equal("account", Run("return Login.step"));
    }

    [Theory]
    [InlineData("News.Tell 'ON_SDK_LOGIN_SUCCESS'", "server")]
    [InlineData("News.Tell 'ON_SDK_LOGIN_SUCCESS' News.Tell 'ON_WAIT_ENTER_GAME'", "gate")]
    [InlineData("Login.Stop() Login.Begin('Anna', true) News.Tell 'ON_SDK_LOGIN_SUCCESS' News.Tell 'ON_WAIT_ENTER_GAME' News.Tell('MSG_GC_LOGIN_WAIT_QUEUE', { index = 3 }) News.Tell('MSG_GC_LOGIN_RESULT', { Result = 1 })", "gate")]
    [InlineData("Login.Enter { Uid = 7, Name = 'Anna' }", "enter")]
    [InlineData("Login.Enter { Uid = 7, Name = 'Anna' } pcall(News.Tell, 'ON_ENTER_WORLD', '')", "enter")]
    public void A_server_that_is_there_and_silent_can_be_waited_for_or_left(string road, string step)
    {
        // The stub says that the server is there, so silence alone has to bring up the question.
        // The roads stop at different steps; in the third the end of the queue must bring back the
        // usual patience.
        Run("ServerManager = { Instance = { GetServerState = function() return true end } } News = require 'Game.News' Login.Begin 'Anna' " + road);
        Frames(58);
        // The limit lies between 58 and 61 frames: nothing is asked yet, and three frames later
        // the question stands.
        Assert.Equal("nil " + step, Run("return tostring(asked) .. ' ' .. Login.step"));
        Frames(3);
        Assert.Equal("Entry.away", Run("return asked.text"));
        Run("asked.done() asked = nil");
        // Waiting on starts the count afresh, so the same 58 and 3 frames hold a second time.
        Frames(58);
        Assert.Equal(true, Run("return asked == nil"));
        Frames(3);
        Run("asked.refused()");
        Assert.Equal(true, Run("return Login.step == nil"));
        // There the next try begins with the login server.
        Assert.Equal(step != "server", raised.Contains(EventConst.RESTART_LOGIN));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_is_asked_of_whoever_fights_until_the_end(bool isRefused)
    {
        // Panels.Call now answers whether a fight is on, and looked counts the attempts to reach
        // the gate. A gate that is still connected stands for a refusal. The loss is told twice,
        // as it may come repeatedly.
        Run($$"""
            require 'UI.Panels'.Call = function() return isFighting end
            looked, isFighting = 0, true
            NET = { IsConnectedToGate = {{(isRefused ? "true" : "false")}}, StartConnectGate = function() looked = looked + 1 end }
            lose = function() require 'Game.News'.Tell 'DISCONNECT_TIPS' end
            lose() lose()
            """);
        Frames(20);
        // During the fight nothing is asked. A link that is gone is sought once per loss, which
        // makes 2; a connected gate is not sought at all.
        Assert.Equal(isRefused ? "nil 0" : "nil 2", Run("return tostring(asked) .. ' ' .. looked"));
        Run("isFighting = false");
        Frames(20);
        // A gate that is away is still looked for.
        if (!isRefused) Run("assert(not asked) lose()");
        // After a refusal the question held back comes by itself once the fight is over; otherwise
        // it takes one more loss outside the fight.
        Assert.Equal("Entry.lost", Run("return asked.text"));
        Run("asked = nil");
        Frames(20);
        // The question comes once; the frames after it must not bring it back.
        Assert.Equal(true, Run("return asked == nil"));
    }

    [Theory]
    [InlineData(EventConst.RESTART_LOGIN)]
    [InlineData(EventConst.ON_APPLICATION_QUIT)]
    public void Whoever_leaves_the_world_says_so_once(string way)
    {
        List<uint> requests = [];
        NET.Protocol!.Gate = (id, _) => requests.Add(id);
        EventManager.Dispatch(way);
        // The way out was tried once before this and must have sent nothing, as no world had been
        // entered. pcall takes up the error that the empty message may raise.
        Run("pcall(require 'Game.News'.Tell, 'ON_ENTER_WORLD', '')");
        for (var i = 0; i < 2; i++) EventManager.Dispatch(way);
        // Two more tries after the entry give a single logout, so the first of them has to clear
        // the state.
        Assert.Equal([Message.IdGenerator.Id<MSG_CG_LOGOUT>.Value], requests);
    }

    [Fact]
    public void A_second_click_on_the_films_button_does_not_lead_back_to_the_title()
    {
        // Only the parts that Look and Close touch are supplied, and ToTitle merely counts. Close
        // right after Look must be ignored.
        Run("""
            panel, left = require 'UI.Entry.Panel_SelectCharacter', 0
            Login.ToTitle = function() left = left + 1 end
            panel.isNew, panel.characters, panel.buttons = true, {}, { Confirm = { Object = { SetActive = function() end } } }
            panel:Look()
            panel:Close()
            """);
        Assert.Equal("0", Run("return tostring(left)"));
        // With 1.1 unscaled seconds gone by, the click counts again, so the guard is one of time
        // and does not depend on the game's speed.
        Run("Time = { UnscaledDelta = 1.1 } panel:OnUpdate() panel:Close()");
        Assert.Equal("1", Run("return tostring(left)"));
    }

    [Fact]
    public void A_character_that_is_made_late_enters_the_world_once()
    {
        // The answer arrives twice and Go is called on top, yet the zone may be requested only
        // once.
        Run("""
            local panel, made = require 'UI.Entry.Panel_SelectCharacter', { result = 1, character = { Uid = 7 } }
            panel:Enter(made) panel:Enter(made) panel:Go()
            """);
        Assert.Equal([EventConst.REQ_CONNECT_TO_ZONE + 7], raised);
    }

    [Fact]
    public void A_new_character_fights_by_no_hand_but_the_players()
    {
        SettingConfig.AutoBattleOn = true;
        Run("panel = require 'UI.Entry.Panel_SelectCharacter' panel:Enter { result = 8 }");
        Assert.True(SettingConfig.AutoBattleOn);
        // Result 8 above made no character and left the setting alone; only success turns it off.
        Run("panel:Enter { result = 1, character = { Uid = 7 } }");
        Assert.False(SettingConfig.AutoBattleOn);
    }

    [Fact]
    public void Who_stands_in_a_queue_or_loads_the_world_is_not_asked()
    {
        ToGate();
        Run("require 'Game.News'.Tell('MSG_GC_LOGIN_WAIT_QUEUE', { index = 3 })");
        // Far beyond the 61 frames after which a silent gate is asked about: a place in the queue
        // has to lengthen the patience.
        Frames(1000);
        Assert.Equal("gate nil", Run("return Login.step .. ' ' .. tostring(asked)"));
        // For ever would be too long.
        Frames(300);
        // This line is a check too: without a question after 1300 frames, asked would be nil and
        // the call would fail.
        Run("asked.done() asked = nil");
        Deliver(new MSG_GC_LOGIN_RESULT { Result = 1, Info = new() { Uid = 7, Name = "Anna" } });
        // While the map is being changed, 200 frames without news must not lead to a question.
        PLAYER.mapTransforming = true;
        Frames(200);
        Assert.Equal(true, Run("return asked == nil and Login.step == nil"));
    }

    /// <summary>
    /// Keeps the order that the login needs: Begin sets name and choice, the first event leads to
    /// the step 'server' and the second to 'gate'. The SDK reports 'Anna' whatever name was typed.
    /// The name is pasted between Lua quotes, so it may not hold one.
    /// </summary>
    void ToGate(string name = "Anna", bool choose = false)
    {
        Run($"Login.Begin('{name}', {(choose ? "true" : "false")})");
        EventManager.Dispatch(EventConst.ON_SDK_LOGIN_SUCCESS, "Anna");
        EventManager.Dispatch(EventConst.ON_WAIT_ENTER_GAME);
    }
}
