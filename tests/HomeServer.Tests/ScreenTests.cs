/*
 * Asks the server, as a client in town, for what the game's screens show: the line-up, the hero's
 * form, resonance, the digging game and the records sent on entering. Each test starts a home of
 * its own. TestClient.Wait sends a request, takes the next record of the wanted kind and leaves
 * others unread, so a test can still read later what came on the way into town or beside a reply.
 */
using Google.Protobuf;

namespace HomeServer.Tests;

/// <summary>What the screens ask.</summary>
public class ScreenTests
{
    [Fact]
    public void Heroes_go_in_and_out_of_the_line_up()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        ErrorCode Equip(int hero, bool isIn) => (ErrorCode)anna.Wait<MSG_CG_EQUIP_HERO, MSG_ZGC_EQUIP_HERO_RESULT>(new() { HeroId = hero, Equip = isIn }).Result;
        // The calls run from left to right, so 1004 leaves and is back in before the moves below.
        // 1005 is a hero that Anna doesn't have.
        Assert.Equal([ErrorCode.Success, ErrorCode.HeroNotExist, ErrorCode.Success], [Equip(1004, false), Equip(1005, true), Equip(1004, true)]);

        // Called without changes it reads the line-up, as the last check does.
        MSG_ZGC_UPDATE_HERO_POS_RESULT Move(params MSG_CG_HERO_POS[] changes) =>
            anna.Wait<MSG_CG_UPDATE_HERO_POS, MSG_ZGC_UPDATE_HERO_POS_RESULT>(new() { HeroPos = { changes } });
        Assert.Equal((int)ErrorCode.NotAllowed, Move(new MSG_CG_HERO_POS { HeroId = 1001, PosId = 2 }).Result);
        Assert.Equal((int)ErrorCode.NotAllowed, Move(new MSG_CG_HERO_POS { HeroId = 1001, PosId = 99 }).Result);
        // The move of 1001 to place 2, refused alone above, passes here because 1004 and 1003 make
        // their changes in the same request.
        var swapped = Move(new() { HeroId = 1001, PosId = 2 }, new() { HeroId = 1004, PosId = 1 }, new() { HeroId = 1003, Delete = true });
        Assert.Equal((int)ErrorCode.NotAllowed, Move(new() { HeroId = 1001, Delete = true }, new() { HeroId = 1004, Delete = true }).Result);
        // With 1004 out, 1001 is the last in the line-up and can't leave. 1004 then comes back at
        // place 4, no longer at 1.
        Assert.Equal([ErrorCode.Success, ErrorCode.NotAllowed, ErrorCode.Success], [Equip(1004, false), Equip(1001, false), Equip(1004, true)]);
        Assert.Equal([(1001, 2), (1004, 1)], swapped.HeroPos.Select(one => (one.HeroId, one.PosId)).Order());
        // Where she stands best somebody else does.
        Assert.Equal([(1001, 2), (1004, 4)], Move().HeroPos.Select(one => (one.HeroId, one.PosId)).Order());
    }

    [Fact]
    public void A_new_form_is_seen_by_all_and_stays()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        Assert.Equal([(int)ErrorCode.HeroNotExist, (int)ErrorCode.Success], [anna.Become(1005), anna.Become(1004)]);
        home.Pass(0.1);
        Assert.Contains(ben.Happenings(), one => one.CharSimpleInfo is { Name: "Anna", HeroId: 1004 });
        home.Restart();
        using var client = home.InTown("Anna");
        // InTown keeps just the uid from the login reply, so a second client logs in step by step
        // to read the hero in it.
        using var again = home.Client("Anna");
        again.ToGate();
        Assert.Equal(1004, again.Wait<MSG_CG_LOGIN, MSG_GC_LOGIN_RESULT>(new() { AccountId = "Anna", Token = again.Ticket.Token }).Info.HeroId);
    }

    [Fact]
    public void Who_resonates_is_a_level_ahead()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        int Add(int hero) => anna.Wait<MSG_CG_ADD_RESONANCE, MSG_ZGC_ADD_RESONANCE>(new() { HeroId = hero }).Result;
        var before = anna.Wait<MSG_ZGC_HERO_LIST>().List.Single(hero => hero.Id == 1001);
        Assert.Equal([1, (int)ErrorCode.Already, (int)ErrorCode.HeroNotExist], [Add(1001), Add(1001), Add(1005)]);
        // The two refused requests above must not matter here: this is the change that the first
        // one caused, one level up and with more power.
        var changed = anna.Wait<MSG_ZGC_HERO_CHANGE>().UpdateList.Single();
        Assert.Equal((1001, 1, before.Level + 1, true), (changed.Id, changed.ResonanceIndex, changed.Level, changed.Power > before.Power));
        Assert.Equal((1, 1), anna.Wait<MSG_CG_SUB_RESONANCE, MSG_ZGC_SUB_RESONANCE>(new() { HeroId = 1001 }) is var sub ? (sub.Result, sub.ResonanceGridInfo.GridIndex) : default);
        // The change from the adding was taken above, so this next one belongs to the removal and
        // has to bring the old power back.
        Assert.Equal(before.Power, anna.Wait<MSG_ZGC_HERO_CHANGE>().UpdateList.Single().Power);
    }

    [Fact]
    public void A_digging_game_pays_by_the_list_that_lay_in_it()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        var first = anna.Wait<MSG_ZGC_SHOVEL_GAME_START>();
        // The answer to a start already brings the list for the game after. The game that is paid
        // below goes by the list that came on the way into town.
        var next = anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
        Assert.Equal([1, (int)ErrorCode.NotAllowed], [Revive(), Revive()]);
        var ended = new MSG_CG_SHOVEL_GAME_REWARDS { CheckPointId = 1, CollideCount = 2, Pass = true };
        var paid = anna.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(ended);
        var tables = new HomeTables(TestHome.Content);
        // Two collisions pay the first two ids of that list, and passing adds PassRewardId. Each
        // id is looked up in DigReward, whose text is read into rewards.
        var expected = first.RewardIdList.Take(2).Append(first.PassRewardId).SelectMany(id => Reward.Read(tables.Row("DigReward", id)!.GetString("Rewards")));
        Assert.Equal(expected.Select(one => one.ToRecord()), paid.Rewards);
        Assert.NotEqual(1, anna.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(ended).Result);
        Assert.Equal(6, next.RewardIdList.Count);

        int Revive() => anna.Wait<MSG_CG_SHOVEL_GAME_REVIVE, MSG_ZGC_SHOVEL_GAME_REVIVE>(new()).Result;
    }

    [Fact]
    public void Every_record_on_the_way_into_town_arrives()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        Assert.True(anna.Wait<MSG_ZGC_HERO_LIST>() is { IsEnd: true, List.Count: 3 });
        Assert.Equal(3, anna.Wait<MSG_ZGC_INIT_HERO_POS>().HeroPos.Count);
        anna.Wait<MSG_ZGC_BAG_SYNC>();
        Assert.Equal(6, anna.Wait<MSG_ZGC_CAMP_WORSHIP_SHOW>().Worships.Count);
        // The start of the test's clock in Unix seconds, unmoved since no time has passed here.
        Assert.Equal(1893456000, anna.Wait<MSG_GC_TIME_SYNC>().TimeStamp);
    }
}
