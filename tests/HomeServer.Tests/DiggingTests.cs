/*
 * Plays the digging game against a real server object and checks that each map buys one paid run,
 * whatever happens to the link or the server in between. A start request spends the map and a
 * rewards request ends the run; a run broken off in the middle gives the map back. Wait with two
 * types sends a request and returns its answer, Ask only sends, and All takes the messages that
 * have arrived. WithTwoMaps and Maps serve several of the tests. The last tests cover the way to
 * the digger's town, the birthday and the uploaded face.
 */
using System.Net.Http;
using System.Security.Cryptography;
using System.Text;
using System.Threading.Tasks;

namespace HomeServer.Tests;

public class DiggingTests
{
    /// <summary>
    /// The item is named by its type and its id instead of by a uid of its own, so the same request
    /// serves every test and every player.
    /// </summary>
    static readonly MSG_CG_ITEM_USE map = new() { UidHigh = (uint)RewardType.NormalItem, UidLow = (uint)ConsumableType.TreasureMap, Num = 1 };

    [Fact]
    public void A_map_comes_each_day_and_is_spent_on_a_run()
    {
        using var home = new TestHome();
        using (var anna = home.InTown("Anna"))
        {
            Assert.Equal(1, Maps(anna.Wait<MSG_ZGC_BAG_SYNC>()));
            anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
            Assert.Equal(0, anna.Wait<MSG_ZGC_BAG_UPDATE>().Items.Single().PileNum);
            // Without one nothing is paid, and the same things stay in the ground.
            anna.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new());
            var ahead = anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
            Assert.Equal(ahead, anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new()));
            Assert.Equal((int)ErrorCode.NotAllowed, anna.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new() { Pass = true }).Result);
            var refused = anna.Wait<MSG_CG_ITEM_USE, MSG_ZGC_ITEM_USE>(map);
            Assert.Equal((ErrorCode.NoSuchItem, MainType.Consumable), ((ErrorCode)refused.Result, (MainType)refused.MainType));
        }
        // The run was ended before the logout, so a second login on the same day brings no map
        // back.
        using (var again = home.InTown("Anna")) Assert.Equal(0, Maps(again.Wait<MSG_ZGC_BAG_SYNC>()));
        home.PassDay();
        using var tomorrow = home.InTown("Anna");
        Assert.Equal(1, Maps(tomorrow.Wait<MSG_ZGC_BAG_SYNC>()));
    }

    [Fact]
    public async Task Whoever_closes_the_game_in_the_middle_of_a_run_finds_the_map_again()
    {
        var folder = Directory.CreateTempSubdirectory("home").FullName;
        // Port 0 lets the system choose a free port. Both visits share the folder, so the second
        // one finds what the first has saved.
        HomeOptions options = new(TestHome.Content, folder) { Port = 0 };
        using (var home = await HomeVisit.Begin(options))
        using (var anna = TestClient.InTown(home.Invitation, "Anna"))
        {
            anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
            // The run is still open here, as no rewards were asked for. That is why the map
            // returns, unlike after a finished run.
            anna.Ask(new MSG_CG_LOGOUT());
        }
        using (var home = await HomeVisit.Begin(options))
        using (var anna = TestClient.InTown(home.Invitation, "Anna"))
        {
            Assert.Equal(1, Maps(anna.Wait<MSG_ZGC_BAG_SYNC>()));
            // The old run pays nothing more.
            Assert.Equal((int)ErrorCode.NotAllowed, anna.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new() { Pass = true }).Result);
        }
        Directory.Delete(folder, true);
    }

    [Fact]
    public void A_short_restart_of_the_server_throws_nobody_out_of_a_run_at_his_cost()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
        home.Restart();
        using var again = home.Client("Anna");
        // GoOn takes up Anna's session from a new client; the bag sent afterwards must already
        // hold the map that the start had spent.
        Assert.Equal((int)ErrorCode.Success, again.GoOn(anna));
        Assert.Equal(1, Maps(again.Wait<MSG_ZGC_BAG_SYNC>()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_is_thrown_out_of_a_run_finds_the_map_again_once(bool isServerToo)
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
        // With isServerToo the server restarts after the cut, so the open run and its map must be
        // known from what was saved, not from memory.
        void Crash(TestClient client)
        {
            home.Cut(client);
            if (isServerToo) home.Restart();
        }
        Crash(anna);
        using var again = home.InTown("Anna");
        Assert.Equal(1, Maps(again.Wait<MSG_ZGC_BAG_SYNC>()));
        Crash(again);
        using var third = home.InTown("Anna");
        // A second crash without a new start must not add another map: 1 stays 1.
        Assert.Equal(1, Maps(third.Wait<MSG_ZGC_BAG_SYNC>()));
        // It was only the link: he has dug to the end, and that cost the map.
        Assert.Equal(1, third.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new()).Result);
        // Looks for the map by its id, because the pay may put other items into the same update.
        Assert.Equal(0, third.Wait<MSG_ZGC_BAG_UPDATE>().Items.Single(item => item.Id == (int)ConsumableType.TreasureMap).PileNum);
    }

    [Fact]
    public void It_leads_to_the_digger()
    {
        // Everybody begins in the town where the digger lives.
        using var home = new TestHome(content: TestHome.ContentWith("GuideConfig", ""));
        using var anna = home.InTown("Anna");
        Assert.False(anna.Wait<MSG_CG_ITEM_USE, MSG_ZGC_SHOVEL_TREASURE_FLY>(map).HasAnim);
        home.Pass(30);
        Assert.Equal((int)ErrorCode.Success, anna.Wait<MSG_CG_ITEM_USE, MSG_ZGC_ITEM_USE>(map).Result);
        Assert.Equal((int)ErrorCode.Success, anna.Wait<MSG_CG_AUTOPATHFINDING, MSG_ZGC_AUTOPATHFINDING>(new() { TargetId = 1, TargetType = (int)FindPathType.Treasure }).Result);
    }

    [Fact]
    public void From_another_town_it_flies_there_first()
    {
        const string Town = "fileName=\"town\" MapType=\"1\" BeginPosX=\"15\" BeginPosY=\"18\"";
        // The row for 1002 comes first and Anna begins there, while the digger's town is 1001.
        // Both rows use the same town map, so only the id tells them apart.
        using var home = new TestHome(content: TestHome.ContentWith("Zone", $"<row id=\"1002\" {Town}/><row id=\"1001\" {Town}/>"));
        using var anna = home.InTown("Anna");
        Assert.Equal(1002, anna.Zone.MapId);
        // A landing without a flight must move nobody. The answer below still asks for the
        // animation, so she is still away from the digger.
        anna.Ask(new MSG_CG_TREASURE_FLY_DONE());
        Assert.True(anna.Wait<MSG_CG_ITEM_USE, MSG_ZGC_SHOVEL_TREASURE_FLY>(map).HasAnim);
        anna.Ask(new MSG_CG_TREASURE_FLY_START());
        anna.Ask(new MSG_CG_TREASURE_FLY_DONE());
        anna.Arrive();
        Assert.Equal(1001, anna.Zone.MapId);
    }

    [Fact]
    public void Whoever_rises_already_lands_before_he_walks_to_the_digger()
    {
        using var home = new TestHome(content: TestHome.ContentWith("GuideConfig", ""));
        using var anna = home.InTown("Anna");
        // This request makes the difference: with the same content and without it,
        // It_leads_to_the_digger gets HasAnim false.
        anna.Ask(new MSG_CG_AUTOPATHFINDING { TargetId = 101, TargetType = (int)FindPathType.Goods });
        Assert.True(anna.Wait<MSG_CG_ITEM_USE, MSG_ZGC_SHOVEL_TREASURE_FLY>(map).HasAnim);
        anna.Ask(new MSG_CG_TREASURE_FLY_DONE());
        anna.Arrive();
        Assert.Equal(1001, anna.Zone.MapId);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    // Back from an outage he asks for the pay alone: so he has heard how the run began.
    [InlineData(true, true)]
    public void A_run_pays_by_the_list_that_the_player_has_seen(bool hasHeard, bool isCut)
    {
        using var home = new TestHome();
        using var anna = WithTwoMaps(home);
        var seen = anna.All<MSG_ZGC_SHOVEL_GAME_START>().Last();
        var next = anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
        if (isCut) home.CutAndReturn(anna);
        var first = anna.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new() { CollideCount = 1 });
        // A round trip makes sure that the answer to the start has been heard before the next run
        // begins. After a cut this isn't needed.
        if (hasHeard && !isCut) anna.Echo();
        anna.Ask(new MSG_CG_SHOVEL_GAME_START());
        var second = anna.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new() { CollideCount = 1 });
        // With CollideCount 1 only the first entry of a list counts. Unheard, both runs pay by the
        // same list and the answers must be equal. Heard, they are equal only if both lists begin
        // with the same id: 5 and 7 must give different pay, 5 and 5 the same.
        Assert.Equal(!hasHeard || seen.RewardIdList[0] == next.RewardIdList[0], first.Equals(second));
    }

    [Theory]
    // The second time the client has heard the answer, and doesn't ask for it again.
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Two_runs_within_one_outage_are_paid_each_once(bool hasBegunBefore, bool hasHeard)
    {
        using var home = new TestHome();
        using var anna = WithTwoMaps(home);
        if (hasBegunBefore) anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
        List<List<MSG_ZGC_SHOVEL_GAME_REWARDS>> paid = [];
        // The second time nobody knows what has arrived, either.
        for (var cuts = 0; cuts < 2; cuts++)
        {
            home.CutAndReturn(anna);
            for (var run = 0; run < 2; run++)
            {
                // With hasHeard the first run is the one begun before the outage, so only the
                // second needs a start.
                if (!hasHeard || run > 0) anna.Ask(new MSG_CG_SHOVEL_GAME_START());
                // Counts of 1 and 2 make the answers of the two runs differ, so a mix-up would
                // show.
                anna.Ask(new MSG_CG_SHOVEL_GAME_REWARDS { CollideCount = run + 1 });
            }
            paid.Add(anna.All<MSG_ZGC_SHOVEL_GAME_REWARDS>());
        }
        Assert.Equal([1, 1], paid[0].Select(one => one.Result));
        // The second round sends the same requests again. Both maps are spent by then, so the same
        // answers must come back instead of new pay.
        Assert.Equal(paid[0], paid[1]);
    }

    /// <summary>
    /// Leaves the map of the first day unspent and logs in again on the next, which makes two. The
    /// caller has to dispose the client.
    /// </summary>
    static TestClient WithTwoMaps(TestHome home)
    {
        home.InTown("Anna").Dispose();
        home.PassDay();
        return home.InTown("Anna");
    }

    [Fact]
    public void Paid_is_what_was_picked_up_wherever_it_lay()
    {
        using var home = new TestHome();
        List<int> lying;
        using (var before = home.InTown("Anna")) lying = [.. before.Wait<MSG_ZGC_SHOVEL_GAME_START>().RewardIdList];
        // Who comes back may have begun a run without a link.
        using var anna = home.InTown("Anna");
        Assert.Equal(lying, anna.Wait<MSG_ZGC_SHOVEL_GAME_START>().RewardIdList);
        // All entries of this list are the same id, so it doesn't matter which three pieces are
        // hit: the pay is three equal rewards.
        Assert.Single(anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new()).RewardIdList.Distinct());
        var paid = anna.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new() { CollideCount = 3 }).Rewards;
        Assert.Equal((3, 1), (paid.Count, paid.Distinct().Count()));
    }

    [Fact]
    public void The_hard_way_has_two_rewards_in_its_chest()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
        // CollideCount stays 0, so both rewards come from passing the checkpoint and none from
        // things picked up on the way.
        var paid = anna.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new() { CheckPointId = 101, Pass = true });
        Assert.Equal(2, paid.Rewards.Count);
        Assert.Equal(paid.Rewards[0], paid.Rewards[1]);
    }

    [Fact]
    public void A_birthday_is_a_day_that_has_been_and_stays_known()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        Assert.Equal("", anna.Wait<SHOW_SPACEINFO>().Birthday);
        // In turn: empty, a day that 2001 didn't have as it was no leap year, another format, a
        // day still to come, and a good date with a quote behind it.
        foreach (var wrong in (string[])["", "2001-02-29", "1.2.2001", "3001-01-01", "2001-01-01'"]) Assert.NotEqual(1, Set(wrong));
        Assert.Equal(1, Set("2001-05-09"));
        Assert.Equal("2001-05-09", anna.Wait<SHOW_SPACEINFO>().Birthday);
        home.Restart();
        using var again = home.InTown("Anna");
        // A new login after the restart can only get the day from what was stored.
        Assert.Equal("2001-05-09", again.Wait<SHOW_SPACEINFO>().Birthday);

        int Set(string day) => anna.Wait<MSG_CG_SET_BIRTHDAY, MSG_ZGC_SET_BIRTHDAY>(new() { Birthday = day }).Result;
    }

    [Fact]
    public void A_face_takes_the_place_of_the_one_before()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        Assert.ThrowsAny<Exception>(() => home.Get($"faces/{anna.Uid}"));
        // Cuts out the text between token=" and the next quote: token="abc" gives abc.
        var token = home.Get("SpaceConfig.xml").Split("token=\"")[1].Split('"')[0];
        // Each upload proves itself with the lowercase hex MD5 of the uid followed by that token.
        // The second face goes to the same address and must be the one read back.
        foreach (var face in (string[])["first", "second"])
        {
            using MultipartFormDataContent form = new()
            {
                { new StringContent($"{anna.Uid}"), "uid" }, { new StringContent(Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(anna.Uid + token)))), "token" },
                { new ByteArrayContent(Encoding.UTF8.GetBytes(face)), "file", "face.jpg" },
            };
            Assert.Equal(200, home.Post("faces", form).Status);
            Assert.Equal(face, home.Get($"faces/{anna.Uid}"));
        }
        // An uploaded face must not turn up among the player's photos.
        Assert.Empty(anna.Wait<MSG_CG_PHOTO_LIST, MSG_ZGC_PHOTO_LIST>(new() { OwnerUid = anna.Uid }).PhotoList);
    }

    /// <summary>
    /// Gives 0 both when the bag has no entry for the map and when its pile is empty, so the tests
    /// needn't tell these apart.
    /// </summary>
    static int Maps(MSG_ZGC_BAG_SYNC bag) => bag.Items.Where(item => item.Id == (int)ConsumableType.TreasureMap).Sum(item => item.PileNum);
}
