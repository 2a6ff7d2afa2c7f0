/*
 * Plays the arena through test clients that talk to a test server. Offer asks for the foes above a
 * player, and Fight then enters a battle by a foe's number in that offer, reports the result and
 * returns to town, so an offer has to come before a fight. Each test builds its own server, and
 * restarts, passing days and cut links show which ranks, bows and messages outlast them. The one
 * exception works on the ladder and its database directly.
 */
using System.IO;
using Helpers;

namespace HomeServer.Tests;

/// <summary>The ladder of the arena, and the leaders who stand in stone.</summary>
public class ArenaTests
{
    /// <summary>
    /// The table has a single task that wants one arena victory. A lost fight and a won one follow
    /// each other on the same offer, and afterwards exactly one change with the count 1 has
    /// arrived, so the defeat isn't counted.
    /// </summary>
    [Fact]
    public void A_win_swaps_the_ranks_counts_for_the_story_and_stays()
    {
        var content = TestHome.ContentWith("Task", "<row id='1' Type='34' Param='13' Number='1' Npc='101' Opens=''/>");
        using var home = new TestHome(content: content);
        using var anna = home.InTown("Anna");
        var offered = Offer(anna);
        // A newcomer starts at 19 and is offered the four places above, from the highest to the
        // nearest. Index counts from 1, so index 1 is rank 15 and index 4 is rank 18.
        Assert.Equal((19, 4), (offered.Rank, offered.List.Count));
        Assert.Equal([15, 16, 17, 18], offered.List.Select(one => one.Rank));
        Assert.All(offered.List, one => Assert.True(one is { IsRobot: true, Defensive.Count: >= 3, DefensivePower: > 0 }));
        // Index 2 on the wire is List[1] here, because the message counts from 1 and the list from
        // 0.
        var shown = anna.Wait<MSG_CG_SHOW_ARENA_CHALLENGER, MSG_ZGC_ARENA_CHALLENGER_HERO_INFO>(new() { Index = 2 });
        Assert.Equal((1, offered.List[1].BaseInfo.Name), (shown.Result, shown.Info.BaseInfo.Name));
        Assert.Equal(offered.List[1].Defensive, shown.HeroList.Select(hero => hero.Id));
        // One past the four who were offered.
        Assert.NotEqual(1, anna.Wait<MSG_CG_SHOW_ARENA_CHALLENGER, MSG_ZGC_ARENA_CHALLENGER_HERO_INFO>(new() { Index = 5 }).Result);

        // A defeat leaves both ranks at 19. The same index can be fought again without a new
        // offer, and the victory swaps 19 with 15.
        Assert.Equal((19, 19, false), Fight(anna, 1, DungeonResult.Failed));
        Assert.Equal((19, 15, true), Fight(anna, 1, DungeonResult.Success));
        Assert.Equal(1, anna.All<MSG_ZGC_TASK_CHANGE>().Single().UpdateList.Single().CurNum);
        home.Restart();
        using var again = home.InTown("Anna");
        var after = Offer(again);
        // From 15 the highest foe is 11, again four places up.
        Assert.Equal((15, 11), (after.Rank, after.List[0].Rank));
        // Whoever is offered no more can't be fought.
        Assert.NotEqual(1, again.Wait<MSG_CG_ENTER_ARENA_MAP, MSG_ZGC_CREATE_DUGEON>(new() { Index = 0 }).Result);
    }

    /// <summary>
    /// The leader with the id 201 stands above her. Once his row is gone, the ladder closes the
    /// gap: 19 becomes 18, and the offer moves from 15 to 18 up to 14 to 17.
    /// </summary>
    [Fact]
    public void Whoever_the_tables_no_longer_know_gives_up_the_place()
    {
        var content = TestHome.ContentWith("Task", "");
        using var home = new TestHome(content: content);
        using var anna = home.InTown("Anna");
        Assert.Equal(19, Offer(anna).Rank);
        var leaders = Path.Combine(content, "XML", "Server", "CampLeader.xml");
        // The edit is handed to Restart, so that the server which starts afterwards reads the
        // shortened table.
        home.Restart(() => File.WriteAllLines(leaders, File.ReadAllLines(leaders).Where(line => !line.Contains("<row id=\"201\""))));
        using var again = home.InTown("Anna");
        var offered = Offer(again);
        Assert.Equal(18, offered.Rank);
        Assert.Equal([14, 15, 16, 17], offered.List.Select(one => one.Rank));
        Directory.Delete(content, true);
    }

    /// <summary>
    /// Climbs to the top, looks at the statues, and then lets a night pass in which two others
    /// overtake her. At rank 3 she still belongs to the statues.
    /// </summary>
    [Fact]
    public void The_first_three_of_a_camp_are_its_statues_until_others_climb_past_them_overnight()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        var camp = anna.World.MyselfInfo.Camp;
        // The condition asks for a new offer before each fight, which the step needs, since index
        // 1 must mean the highest foe above her present rank. The first victory alone gains four
        // places, so 20 fights are plenty; the limit also keeps a stuck climb from running for a
        // minute.
        Patience.Until(() => Offer(anna).Rank == 1, () => Fight(anna, 1, DungeonResult.Success), 20);
        // Several updates may have come on the way up; the last one for her camp shows the final
        // order.
        var statues = anna.All<MSG_ZGC_CAMP_WORSHIP_SHOW_UPDATE>().Last(one => one.Camp == camp).Worships;
        Assert.Equal(("Anna", 1, 3), (statues[0].Name, statues[0].Rank, statues.Count));
        home.PassDay();
        home.Restart();
        using var again = home.InTown("Anna");
        // The pattern only gives the message a name, so that both ranks can be compared at once.
        Assert.Equal((1, 3), again.Wait<MSG_ZGC_CHALLENGER_RANK_CHANGE>() is var change ? (change.OldRank, change.NewRank) : default);
        Assert.Contains(again.Wait<MSG_ZGC_CAMP_WORSHIP_SHOW>().Worships, one => one.Name == "Anna" && one.Camp == camp);
    }

    /// <summary>
    /// She beats her neighbour and moves from 19 to 18. Turned to task 1 she is weaker than he is,
    /// and he takes the place back overnight; turned to task 99 she keeps it.
    /// </summary>
    [Theory]
    [InlineData(1, 19)]
    [InlineData(99, 18)]
    public void Only_those_who_are_no_weaker_climb_past_overnight(int task, int rank)
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        home.TurnTo(anna, task);
        // The answer doesn't matter here, but index 4 in the fight refers to this offer.
        Offer(anna);
        Assert.Equal((19, 18, true), Fight(anna, 4, DungeonResult.Success));
        home.PassDay();
        home.Restart();
        using var again = home.InTown("Anna");
        Assert.Equal(rank, Offer(again).Rank);
    }

    /// <summary>
    /// With an empty table of leaders, townsfolk fill the places, so their figures can be checked
    /// by name and GodType.
    /// </summary>
    [Fact]
    public void Townsfolk_stand_in_stone_as_they_walk_in_town()
    {
        var content = TestHome.ContentWith("Task", "");
        File.WriteAllText(Path.Combine(content, "XML/Server/CampLeader.xml"), "<idspace id='CampLeader'/>");
        using var home = new TestHome(content: content);
        using var anna = home.InTown("Anna");
        var leaders = anna.Wait<MSG_ZGC_CAMP_WORSHIP_SHOW>().Worships;
        var bowed = anna.Wait<MSG_ZGC_CAMP_BASE>().Worships;
        Assert.Equal([("钟伯", 101), ("白露", 102), ("柳三娘", 103)], leaders.Select(one => (one.Name, one.GodType)).OrderBy(one => one.GodType).Take(3));
        // Two messages describe the same statues, the one for the town and the one for the bows.
        // They are matched by PcUid and have to agree on the figure.
        Assert.All(bowed, one => Assert.Equal(one.GodType, leaders.Single(leader => leader.PcUid == one.PcUid).GodType));
        Directory.Delete(content, true);
    }

    /// <summary>
    /// What a player saves as a defence decides which battle others meet. The heroes shown in the
    /// offer are those of that battle's table row, not the saved ones.
    /// </summary>
    [Fact]
    public void Other_players_are_met_as_strong_as_the_heroes_that_they_left_by_those_who_are_shown()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        // Whoever asks for an offer first gets the better place. So she has 19 and he, who asks
        // later, has 20 with her as his nearest foe.
        Offer(anna);
        // Both lists run in parallel: the hero at one position stands on the place at the same
        // position.
        int Defend(int[] heroes, int[] places) => anna.Wait<MSG_CG_SAVE_DEFEMSIVE, MSG_ZGC_SAVE_DEFEMSIVE>(new() { HeroIds = { heroes }, HeroPoses = { places } }).Result;
        Assert.NotEqual(1, Defend([1001, 1004], [3]));
        Assert.NotEqual(1, Defend([1001, 1004], [3, 3]));
        home.TurnTo(anna, 99);
        // The tuple is built from left to right, so the defence is saved before he looks at her.
        // If saving fails, the default doesn't match and the test fails. Two saved heroes lead to
        // map 9201, which has three.
        Assert.Equal((9201, 3), (Defend([1001, 1004], [3, 4]), Met(ben)) is (1, var weak) ? weak : default);
        Assert.Equal((9204, 5), (Defend([1001, 1002, 1003, 1004, 1005], [1, 2, 3, 4, 5]), Met(ben)) is (1, var strong) ? strong : default);
        // He takes 19 and pushes her down to 20, a player being swapped in the same way as a
        // robot.
        Assert.Equal((20, 19, true), Fight(ben, 4, DungeonResult.Success));
        Assert.Equal(20, Offer(anna).Rank);

        (int Dungeon, int Heroes) Met(TestClient client)
        {
            // The last of the list is the nearest above him, which is index 4 in the request
            // below.
            var above = Offer(client).List[^1];
            Assert.Equal(("Anna", false), (above.BaseInfo.Name, above.IsRobot));
            client.Ask(new MSG_CG_ENTER_ARENA_MAP { Index = 4 });
            client.Arrive();
            var dungeon = client.Zone.MapId;
            var tables = new HomeTables(TestHome.Content);
            // Sorted on both sides, because the order of the heroes carries no meaning here.
            Assert.Equal(tables.Row("ArenaFight", dungeon)!.GetString("Heroes")!.Split('|').Select(int.Parse).Order(), above.Defensive.Order());
            // Back to town, so that the next call can ask for an offer and enter again.
            client.Ask(new MSG_CG_LEAVE_DUNGEON());
            client.Arrive();
            return (dungeon, above.Defensive.Count);
        }
    }

    /// <summary>
    /// A bow counts per leader and per day. It outlasts a restart, and a new day allows it again.
    /// </summary>
    [Fact]
    public void Each_leader_of_the_own_camp_thanks_for_a_bow_once_a_day()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        var camp = anna.Wait<MSG_ZGC_CAMP_BASE>();
        Assert.Equal([false, false, false], camp.Worships.Select(one => one.Worshiped));
        // The camp's own message must list the same leaders in the same order as the one for the
        // town, once that is narrowed to her camp.
        Assert.Equal(anna.Wait<MSG_ZGC_CAMP_WORSHIP_SHOW>().Worships.Where(one => one.Camp == camp.Camp).Select(one => (one.PcUid, one.Name, one.Rank, one.HeroId)),
            camp.Worships.Select(one => (one.PcUid, one.Name, one.Rank, one.HeroId)));
        ErrorCode Bow(TestClient client, int rank) => (ErrorCode)client.Wait<MSG_CG_WORSHIP, MSG_ZGC_CAMP_WORSHIP_RESULT>(new() { ToRank = rank }).ErrorCode;
        // The calls run from left to right. The second bow to rank 2 comes too early, rank 3 has
        // its own count, and there is no rank 4, since a camp shows three.
        Assert.Equal([ErrorCode.Success, ErrorCode.NotOnTime, ErrorCode.Success, ErrorCode.NotExist], [Bow(anna, 2), Bow(anna, 2), Bow(anna, 3), Bow(anna, 4)]);
        Assert.Equal(310, anna.All<MSG_ZGC_SYNC_CURRENCIES>()[^1].Currencies.Single().CurrencyCount);
        home.Restart();
        using var again = home.InTown("Anna");
        // Rank 1 got no bow; those to 2 and 3 were kept.
        Assert.Equal([false, true, true], again.Wait<MSG_ZGC_CAMP_BASE>().Worships.Select(one => one.Worshiped));
        home.PassDay();
        Assert.Equal(ErrorCode.Success, Bow(again, 2));
    }

    /// <summary>
    /// Shows that bows belong to whoever stands there and not to the place, and that a statue
    /// follows the player's looks.
    /// </summary>
    [Fact]
    public void A_player_in_stone_looks_like_himself_bows_to_others_and_has_his_own_bows()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        var camp = anna.World.MyselfInfo.Camp;
        // Bows go to the leaders of one's own camp, so both have to share it for him to reach her
        // statue.
        Assert.Equal(camp, ben.World.MyselfInfo.Camp);
        ErrorCode Bow(TestClient client, int rank) => (ErrorCode)client.Wait<MSG_CG_WORSHIP, MSG_ZGC_CAMP_WORSHIP_RESULT>(new() { ToRank = rank }).ErrorCode;
        Assert.Equal(ErrorCode.Success, Bow(ben, 1));
        Patience.Until(() => Offer(anna).Rank == 1, () => Fight(anna, 1, DungeonResult.Success), 20);
        // He had bowed to the former first. Now she is first, and the bow to her succeeds once.
        // The former first stands second, and his bow is still used up.
        Assert.Equal([ErrorCode.Success, ErrorCode.NotOnTime, ErrorCode.NotOnTime], [Bow(ben, 1), Bow(ben, 1), Bow(ben, 2)]);
        Assert.Equal(ErrorCode.NotAllowed, Bow(anna, 1));
        home.Pass(1);
        // Takes out the updates of the climb, so that the Single below finds just the one for her
        // new form.
        ben.All<MSG_ZGC_CAMP_WORSHIP_SHOW_UPDATE>();
        anna.Become(1003);
        Assert.Equal(1003, ben.All<MSG_ZGC_CAMP_WORSHIP_SHOW_UPDATE>().Single(one => one.Camp == camp).Worships.Single(one => one.Name == "Anna").HeroId);
    }

    /// <summary>
    /// Covers three ways to lose a place: in town, with a broken link and after a logout. The news
    /// arrives once in each case, and another cut doesn't bring it again.
    /// </summary>
    [Fact]
    public void Whoever_is_overtaken_hears_of_it_once_now_or_on_return()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        Offer(anna);
        Offer(ben);
        List<(int, int)> Losses(TestClient client) => [.. client.All<MSG_ZGC_CHALLENGER_RANK_CHANGE>().Select(change => (change.OldRank, change.NewRank))];
        // A fresh offer gives the foe's present index, because the two keep changing places.
        void Beat(TestClient foe, TestClient winner) =>
            Fight(winner, Offer(winner).List.Single(one => one.BaseInfo.Uid == foe.Uid).Index, DungeonResult.Success);

        Beat(anna, ben);
        Assert.Equal([(19, 20)], Losses(anna));
        home.Cut(ben);
        Beat(ben, anna);
        Assert.Equal((int)ErrorCode.Success, ben.Resume());
        Assert.Equal([(19, 20)], Losses(ben));
        // Else the next victory would count as the last one, told again.
        ben.Echo();
        anna.Ask(new MSG_CG_LOGOUT());
        // Waits until the server has let her go; otherwise the loss could still be told to the old
        // session.
        home.AwaitLoss(anna.Uid);
        Beat(anna, ben);
        using var again = home.InTown("Anna");
        Assert.Equal([(19, 20)], Losses(again));
        home.CutAndReturn(again);
        Assert.Empty(Losses(again));
        Assert.Empty(Losses(ben));
    }

    /// <summary>
    /// Her battle is for place 19, held by Ben when she entered. He climbs to 15 before her victory
    /// is told. She gets 19 all the same, and he keeps 15 and hears of no loss.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_victory_that_is_told_late_brings_the_place_that_was_fought_for(bool restarts)
    {
        using var home = new TestHome();
        using var ben = home.InTown("Ben");
        using var anna = home.InTown("Anna");
        // His offer comes first and gives him 19, so that she starts at 20, right below him.
        Offer(ben);
        Assert.Equal((20, "Ben"), (Offer(anna).Rank, Offer(anna).List[3].BaseInfo.Name));
        anna.Ask(new MSG_CG_ENTER_ARENA_MAP { Index = 4 });
        anna.Arrive();
        anna.Echo();
        home.Cut(anna);
        Assert.Equal((19, 15, true), Fight(ben, 1, DungeonResult.Success));
        if (restarts) home.Restart();
        using var again = home.InTown("Anna");
        var info = again.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)DungeonResult.Success }).ArenaInfo;
        Assert.Equal((20, 19, true), (info.OldRank, info.NewRank, info.IsChange));
        // A restart ends his old link, so he needs a new client in that case.
        using var he = restarts ? home.InTown("Ben") : ben;
        Assert.Equal(15, Offer(he).Rank);
        Assert.Empty(he.All<MSG_ZGC_CHALLENGER_RANK_CHANGE>());
    }

    /// <summary>
    /// Works on the ladder itself. Player 1 joins first and holds the better place, loses it to 2
    /// and takes it back, after which no lost place is noted; 0 stands for none.
    /// </summary>
    [Fact]
    public void Whoever_has_won_a_place_back_before_hearing_of_its_loss_hears_nothing()
    {
        var file = Path.GetTempFileName();
        using (var database = new Database(file, _ => { }))
        {
            var ladder = new Ladder(database, new(TestHome.Content));
            foreach (var uid in (int[])[1, 2]) ladder.Join(uid);
            var place = ladder.RankOf(1);
            ladder.Take(2, place);
            Assert.Equal(place, ladder.LostPlaceOf(1));
            ladder.Take(1, place);
            Assert.Equal((place, 0), (ladder.RankOf(1), ladder.LostPlaceOf(1)));
        }
        // The block above has to end first, as it disposes the database that uses this file.
        File.Delete(file);
    }

    /// <summary>
    /// An offer stays valid across a restart, even when the ladder has moved since. The foes are
    /// remembered as persons: one who has vanished from the tables can't be looked at, and another
    /// can still be fought by his old index.
    /// </summary>
    [Fact]
    public void Those_on_an_open_list_can_be_fought_after_a_restart()
    {
        var content = TestHome.ContentWith("Task", "");
        using var home = new TestHome(content: content);
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        var offered = Offer(anna).List;
        // His victory gives her other neighbours.
        Fight(ben, Offer(ben).List.Single(one => one.BaseInfo.Uid == anna.Uid).Index, DungeonResult.Success);
        var people = Path.Combine(content, "XML", "Server", "Townsfolk.xml");
        // Townsfolk have negative uids on the ladder, so the minus gives back the id of their row.
        home.Restart(() => File.WriteAllLines(people, File.ReadAllLines(people).Where(line => !line.Contains($"<row id=\"{-offered[3].BaseInfo.Uid}\""))));
        using var again = home.Client("Anna");
        Assert.Equal((int)ErrorCode.Success, again.GoOn(anna));
        again.Arrive();
        // He has left the town.
        Assert.Equal((int)ErrorCode.NotExist, again.Wait<MSG_CG_SHOW_ARENA_CHALLENGER, MSG_ZGC_ARENA_CHALLENGER_HERO_INFO>(new() { Index = 4 }).Result);
        // He had pushed her to 20, and the townsman who left from above her lifts her to 19. Index
        // 2 is still the foe at 16, hence 16 + 3 = 19 as the old rank and 16 as the new one.
        Assert.Equal((offered[1].Rank + 3, offered[1].Rank, true), Fight(again, 2, DungeonResult.Success));
        Directory.Delete(content, true);
    }

    /// <summary>
    /// Besides giving the list, the first call puts a player on the ladder.
    /// </summary>
    static MSG_ZGC_GET_ARENA_CHALLENGERS Offer(TestClient client) => client.Wait<MSG_CG_GET_ARENA_CHALLENGERS, MSG_ZGC_GET_ARENA_CHALLENGERS>(new());

    /// <summary>
    /// Takes an index that counts from 1 in the client's latest offer. It returns the ranks from
    /// the reward, and afterwards the client is in town and loaded, ready for the next request.
    /// After a defeat both ranks are the same.
    /// </summary>
    static (int Old, int New, bool IsChange) Fight(TestClient client, int index, DungeonResult result)
    {
        client.Ask(new MSG_CG_ENTER_ARENA_MAP { Index = index });
        client.Arrive();
        var info = client.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)result }).ArenaInfo;
        client.Ask(new MSG_CG_LEAVE_DUNGEON());
        client.Arrive();
        client.Load();
        return (info.OldRank, info.NewRank, info.IsChange);
    }
}
