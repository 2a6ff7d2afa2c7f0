/*
 * Plays the team, resonance, arena and leaders screens by pressing their buttons. Answers arrive
 * some time after a press, so tests wait with Until for a text or a Lua value to change before
 * they go on. Some put values or functions of their own into the Lua modules to reach cases the
 * server wouldn't offer, and some set the protocol's Gate to hold answers back. Several end by
 * checking that nothing was logged, which is how an error inside a script shows.
 */
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

namespace Client.Tests.Scripts;

/// <summary>Team, resonance, arena and leaders before a real home server.</summary>
public sealed class TeamTests : ScreenTest
{
    [Fact]
    public void Heroes_go_out_come_back_and_resonate()
    {
        Ui.Desk.Show("Panel_Team");
        Press("Panel_Team", "Take");
        // Waits for the answer: the team must hold two heroes before Confirm is of use.
        Until(() => Number("local n = 0 for _ in pairs(require 'Game.Me'.team) do n = n + 1 end return n") == 2);
        Assert.StartsWith("带上", Text("Panel_Team", "Button_Confirm/Text"));
        Press("Panel_Team", "Confirm");
        Until(() => Text("Panel_Team", "Button_Confirm/Text") == "就此列队");
        Ui.Desk.Close("Panel_Team");

        // Read before the press, because only a rise shows that the resonance took effect.
        var before = Number("return require 'Game.Me'.heroes[1001].Power");
        Ui.Desk.Show("Panel_Resonance");
        Press("Panel_Resonance", "Confirm");
        Until(() => Number("return require 'Game.Me'.heroes[1001].Power") > before);
        Assert.True(log.Count == 0, string.Join("\n", log));
    }

    [Fact]
    public void A_click_too_many_takes_nobody_back_and_sets_out_for_nothing()
    {
        Ui.Desk.Show("Panel_Team");
        // Puts recorders in place of Take and Finish. Next goes on offering hero 1001 until two
        // takes are noted, and then nobody, so the first two presses take and the third finishes.
        Run("""
            deeds = ''
            require 'UI.Panels'.Call('Panel_Team', 'On', 'Count', function(team)
              function team:Take() deeds = deeds .. 'take ' end
              function team:Finish() deeds = deeds .. 'finish ' end
              function team:Next() return not deeds:find 'take take' and 1001 or nil end
            end)
            require 'Game.News'.Tell 'Count'
            """);
        Press("Panel_Team", "Take");
        // A touch right after the press must add nothing, so deeds stays 'take '. The same holds
        // for Confirm below, where it would otherwise finish at once.
        Touch("Panel_Team", "Take");
        Assert.Equal("take ", Run("return deeds"));
        Press("Panel_Team", "Confirm");
        Touch("Panel_Team", "Confirm");
        Assert.Equal("take take ", Run("return deeds"));
        Press("Panel_Team", "Confirm");
        Assert.Equal("take take finish ", Run("return deeds"));
    }

    [Fact]
    public void Enter_takes_nobody_out_whom_an_arrow_has_just_moved()
    {
        Ui.Desk.Show("Panel_Team");
        var take = Ui.Desk.Panel("Panel_Team").Object.AllInChildren<Button>().First(static button => button.Name == "Button_Take").Object;
        // The button's parent is the slip, whose colour tells which hero the arrows move.
        var slip = take.Transform.Parent!.Object.Get<Image>()!;
        InterfaceKeys.Choose(take);
        // Moving left puts the hero elsewhere. The choice must then be empty, or Enter would press
        // Take on him.
        UIEventListener.Get(take).onMoveWithData!(null!, new() { Direction = -Vector2.UnitX });
        Assert.Null(InterfaceKeys.Chosen);
        // His slip shows whom the next arrow moves, also once the server has answered, and nobody when the screen is opened anew.
        Run("require 'Game.News'.Tell 'Team'");
        Assert.NotEqual(Color.White, slip.Color);
        Ui.Desk.Close("Panel_Team");
        Ui.Desk.Show("Panel_Team");
        Assert.Equal(Color.White, slip.Color);
    }

    [Fact]
    public void A_challenge_leads_into_a_fight()
    {
        var map = 0;
        // Notes the map of each zone the server sends the player into; it stays 0 until the fight
        // begins.
        NET.Protocol!.Received += (id, body) =>
        {
            if (id == Id<MSG_GC_ENTER_ZONE>.Value) map = body.Read<MSG_GC_ENTER_ZONE>().MapId;
        };
        Ui.Desk.Show("Panel_Arena");
        Until(() => Text("Panel_Arena", "Rank") == "第 19 名");
        Press("Panel_Arena", "Defend");
        Until(() => Text("Panel_Arena", "Button_Defend/Text") == "已照此队派人守擂");
        Assert.True(log.Count == 0, string.Join("\n", log));
        Press("Panel_Arena", "Confirm");
        Until(() => map == 9201);
    }

    [Theory]
    [InlineData("require 'UI.Town.People'.Depart(9101)")]
    [InlineData("require 'UI.Panels'.Call('Panel_Arena', 'Fight')")]
    public void On_a_link_that_stands_still_nobody_goes_elsewhere_from_where_a_battle_will_fetch_him(string departure)
    {
        Ui.Desk.Show("Panel_Arena");
        Until(() => Text("Panel_Arena", "Rank") != "");
        // This Gate does nothing with what it is given, so the departure gets no answer.
        NET.Protocol!.Gate = static (_, _) => { };
        Run(departure);
        for (var i = 0; i < 25; i++) Frame(1);
        // After 25 frames without an answer the waiting panel must lie on top, so that no other
        // way out can be taken.
        Assert.Equal(UIPanelName.PANEL_WAIT, PanelKeys.Topmost()!.panelKey);
        // A refusal ends the wait and gives the screen back.
        Run("require 'Game.News'.Tell('MSG_ZGC_CREATE_DUGEON', { Result = ErrorCode.LevelLimit })");
        Assert.False(UIManager.Inst.IsShowPanel(UIPanelName.PANEL_WAIT));
    }

    [Fact]
    public void Whoever_follows_the_seal_to_the_arena_reads_what_it_had_to_tell()
    {
        // With the tasks known and none current, the arena is open. Rank 13 has become 19, so the
        // news must speak of being overtaken and name the old place.
        Run("""
            local Tasks = require 'Game.Tasks'
            Tasks.now, Tasks.isKnown = nil, true
            require 'Game.Me'.MakeNew('button', 'arena', { OldRank = 13, NewRank = 19 })
            require 'UI.Town.People'.Open 'arena'
            """);
        Until(() => Text("Panel_Arena", "Rank") != "");
        Assert.Equal("有人越过了你，原来是第 13 名", Text("Panel_Arena", "News"));
        // Reading the news on the screen takes the mark off the button.
        Assert.Equal(false, Run("return require 'Game.Me'.IsNew('button', 'arena')"));
    }

    [Theory]
    [InlineData(6, "2 3 4 5", 5, "从第 7 名上来的，步子真稳", 0, "")]
    [InlineData(4, "3 1 2 5", 3, "从第 7 名上来的，步子真稳", 3, "此人名次在你之下，赢了也不换名次")]
    // Not on the ladder yet.
    [InlineData(0, "6 7 8 9", 9, "从第 7 名上来的，步子真稳", 0, "")]
    [InlineData(1, "2 3 4 5", 5, "登上榜首，步子真稳！前面再没有人了", 0, "榜首是你，前面再没有人")]
    public void The_arena_proposes_the_nearest_one_above_and_praises_whoever_climbed(int rank, string offered, int proposed, string news, int other, string then)
    {
        // The screen is opened once just to get real challengers, since the made-up ones borrow a
        // hero id from the first of them.
        Ui.Desk.Show("Panel_Arena");
        Until(() => Text("Panel_Arena", "Rank") != "");
        Run($$"""
            local Ladder = require 'UI.Team.Ladder'
            local hero = Ladder.offered[1].BaseInfo.HeroId
            Ladder.rank, Ladder.offered = {{rank}}, {}
            for one in ('{{offered}}'):gmatch '%d' do
              table.insert(Ladder.offered, { Index = 1, IsRobot = true, Rank = math.tointeger(one), DefensivePower = 0, Defensive = {}, BaseInfo = { Name = 'Number ' .. one, HeroId = hero } })
            end
            require 'Game.Me'.MakeNew('button', 'arena', { OldRank = 7, NewRank = Ladder.rank })
            """);
        // Closing and opening again draws the screen from the ladder set above. Rank 6 with 2 to 5
        // on offer proposes 5, the nearest above. Rank 4 with 3, 1, 2 and 5 proposes 3, as 5 lies
        // below. Ranks 0 and 1 get the last place on offer, 9 and 5.
        Ui.Desk.Close("Panel_Arena");
        Ui.Desk.Show("Panel_Arena");
        Assert.StartsWith("Number " + proposed, Text("Panel_Arena", "Foe"));
        Assert.Equal(news, Text("Panel_Arena", "News"));
        // Children count from zero: in the second case child 3 is the challenger of rank 5, below
        // the player's 4, so the text warns that a win changes no rank.
        UIEventListener.Get(Ui.Desk.Panel("Panel_Arena").Transform.Find("Challengers")!.Child(other).Object).onClick!(null!);
        Assert.Equal(then, Text("Panel_Arena", "News"));
    }

    [Fact]
    public void An_open_arena_shows_that_a_friend_took_the_place()
    {
        Ui.Desk.Show("Panel_Arena");
        Until(() => Text("Panel_Arena", "Rank") == "第 19 名");
        // A second player on the same server beats this one. He asks for challengers before he
        // picks number 4 of them, and reports success only after he has arrived.
        using var ben = game.Home.InTown("Ben");
        ben.Wait<MSG_CG_GET_ARENA_CHALLENGERS, MSG_ZGC_GET_ARENA_CHALLENGERS>(new());
        ben.Ask(new MSG_CG_ENTER_ARENA_MAP { Index = 4 });
        ben.Arrive();
        ben.Ask(new MSG_CG_DUNGEON_RESULT { Result = (int)DungeonResult.Success });
        // The screen stays open throughout, so the fall from 19 to 20 has to reach it without a
        // new visit.
        Until(() => Text("Panel_Arena", "Rank") == "第 20 名");
        Assert.Equal("有人越过了你，原来是第 19 名", Text("Panel_Arena", "News"));
        Until(() => Text("Panel_Arena", "Foe").StartsWith("代Ben守擂", StringComparison.Ordinal));
        // Meanwhile he has left a weaker team.
        Run("""
            for i = 1, 4 do
              require 'UI.Panels'.Call('Panel_Arena', 'Tell', { Result = ErrorCode.Success, HeroList = { { Id = 1002 } }, Info = { Index = i, DefensivePower = 77 } })
            end
            """);
        // The script tells the new power for all four indexes, so the foe shown is among them
        // whichever place he has.
        Assert.EndsWith("77", Text("Panel_Arena", "Foe"), StringComparison.Ordinal);
        Assert.True(log.Count == 0, string.Join("\n", log));
    }

    [Fact]
    public void A_leader_bows_back()
    {
        // The amount is noted first, because the bow has to bring exactly 5 more.
        var jade = Number("return require 'Game.Me'.money[503]");
        Ui.Desk.Show("Panel_Leaders");
        Press("Panel_Leaders", "Confirm");
        Until(() => Number("return require 'Game.Me'.money[503]") == jade + 5);
        Ui.Desk.Show("Panel_Leaders");
        Assert.Equal("鞠躬", Text("Panel_Leaders", "Window/Button_Confirm/Text"));
        // With the last one the day's bows are done.
        Run("local L = require 'UI.Team.Leaders' for _, one in ipairs(L.camps[L.own]) do L.bowed[one.PcUid] = true end");
        // The bows were set behind the screen's back, so it has to be opened anew to show them.
        // With everybody in the own camp bowed to, Confirm only closes the panel.
        Ui.Desk.Close("Panel_Leaders");
        Ui.Desk.Show("Panel_Leaders");
        Assert.Equal("明天再来", Text("Panel_Leaders", "Window/Button_Confirm/Text"));
        Press("Panel_Leaders", "Confirm");
        Assert.False(UIManager.Inst.IsShowPanel("Panel_Leaders"));
        Assert.True(log.Count == 0, string.Join("\n", log));
    }

    [Theory]
    [InlineData("Panel_Arena", "", "GET_ARENA_CHALLENGERS")]
    [InlineData("Panel_Arena", "Defend", "SAVE_DEFEMSIVE")]
    [InlineData("Panel_Resonance", "Confirm", "ADD_RESONANCE")]
    public void An_answer_that_comes_when_the_place_has_changed_harms_nothing(string panel, string button, string answer)
    {
        // Notes that the answer has arrived; without this the test could end before the case it is
        // about.
        Run($"require 'Game.News'.On('MSG_ZGC_{answer}', function() isHeard = true end)");
        NET.Protocol!.Gate = static (_, _) => { };
        Ui.Desk.Show(panel);
        if (button != "") Press(panel, button);
        // The scene ends while the question is still open. Only then is the Gate lifted and the
        // question sent again, so its answer meets a screen that is gone and must log nothing.
        // With no button named, opening the panel is what asks.
        UI.OnEndScene(false);
        NET.Protocol.Gate = null;
        Run("CShapeInterface.AskAgain()");
        Until(() => Run("return isHeard") is true);
        Assert.True(log.Count == 0, string.Join("\n", log));
    }

    /// <summary>
    /// Takes whichever number type Lua returns; a fraction is rounded, and no result counts as 0.
    /// </summary>
    static int Number(string script) => Convert.ToInt32(Run(script));
}
