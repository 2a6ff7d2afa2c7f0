/*
 * Checks the life of a dungeon from the client's side: it is asked for by id, entered with Arrive,
 * ended by a result that the client itself tells, and left for the town. Each test builds its own
 * TestHome, brings clients into town and moves the clock with Pass, so that pass times come out
 * exact. Wait looks for a message of one kind, All gives those that have come, and Happenings
 * takes what went on around a client, so an earlier call clears the ground for a later check. Some
 * tests skip Arrive, which catches the server between town and dungeon.
 */
namespace HomeServer.Tests;

public class DungeonTests
{
    [Fact]
    public void A_dungeon_pays_once_and_leads_back_to_where_one_stood()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        // No dungeon is open yet, so a victory told in town must bring no reward.
        anna.Ask(new MSG_CG_DUNGEON_RESULT { Result = (int)DungeonResult.Success });
        Assert.Empty(anna.All<MSG_ZGC_DUNGEON_REWARD>());
        // Kept for the comparison after leaving: the way back must end on this very spot, not just
        // on the same map.
        var (town, x, y) = (anna.Zone.MapId, anna.Zone.PosX, anna.Zone.PosY);

        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9002 });
        anna.Arrive();
        Assert.Equal((9002, 1, false), (anna.Zone.MapId, anna.Zone.InstanceId, anna.Zone.IsVisable));
        var heroes = anna.Wait<MSG_ZGC_DUNGEON_EQUIPED_HERO>().HeroNature;
        // The shield in front, the healer behind.
        Assert.Equal([(1003, 1), (1004, 2), (1001, 3)], heroes.Select(hero => (hero.HeroId, hero.Pos)));
        Assert.All(heroes, hero => Assert.True(hero.HeroNature is { MaxHp: > 1000, Atk: > 100, Spd: 36000 }));
        // Takes what came on entering, so that the empty check below speaks of the three seconds
        // in the dungeon alone.
        anna.Happenings();
        home.Pass(3);
        Assert.Contains(ben.Happenings(), one => one.CharLeave?.InstanceIdList.Contains(anna.Id) == true);
        Assert.Empty(anna.Happenings());

        var won = new MSG_CG_DUNGEON_RESULT { Result = (int)DungeonResult.Success };
        var reward = anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(won);
        Assert.Equal((9002, (int)DungeonResult.Success, 3), (reward.DungeonId, reward.Result, reward.PassTime));
        // The same victory told again gets an equal answer. That it isn't paid again shows in the
        // jade at the end.
        Assert.Equal(reward, anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(won));
        anna.Ask(new MSG_CG_LEAVE_DUNGEON());
        anna.Arrive();
        Assert.Equal((town, x, y), (anna.Zone.MapId, anna.Zone.PosX, anna.Zone.PosY));
        Assert.Contains(ben.Id, anna.Load());
        home.Restart();
        using var again = home.InTown("Anna");
        home.Cut(again);
        using var rich = home.Client("Anna");
        home.Pass(61);
        rich.ToGate();
        rich.Wait<MSG_CG_LOGIN, MSG_GC_LOGIN_RESULT>(new() { AccountId = "Anna", Token = rich.Ticket.Token });
        var jade = rich.Enter(anna.Uid).Currencies.Currencies.Single(one => one.CurrencyType == (int)CurrenciesType.diamond).CurrencyCount;
        // The balance after the restart is 300 and one reward. Had the repeated victory been paid
        // too, the reward would be in it twice.
        Assert.Equal(300 + reward.Rewards.Single(one => one.TypeId == (int)CurrenciesType.diamond).Num, jade);
    }

    [Fact]
    public void A_first_victory_that_is_told_after_the_next_login_leads_out_of_the_newcomers_town()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        var newcomers = anna.Zone.MapId;
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9101 });
        anna.Arrive();
        // The link breaks while the battle is still open, before any result is told.
        home.Cut(anna);
        home.Pass(61);
        using var again = home.InTown("Anna");
        Assert.Equal(newcomers, again.Zone.MapId);
        // She stands in town, yet this victory counts, because she entered the dungeon before the
        // cut. In the first test the same message brings nothing, as no dungeon had been entered.
        again.Ask(new MSG_CG_DUNGEON_RESULT { Result = (int)DungeonResult.Success });
        again.Arrive();
        Assert.NotEqual(newcomers, again.Zone.MapId);
    }

    [Fact]
    public void A_victory_that_could_not_be_written_down_is_paid_when_it_is_told_again_at_home()
    {
        using var home = new TestHome();
        home.InTown("Anna").Dispose();
        // Until she tells her birthday.
        home.RestartFull("BEFORE UPDATE OF level ON characters WHEN old.birthday = ''");
        using var anna = home.InTown("Anna");
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9101 });
        anna.Arrive();
        var won = new MSG_CG_DUNGEON_RESULT { Result = (int)DungeonResult.Success };
        // The victory raises the level, and the condition given to RestartFull makes that update
        // fail. The answer then says None instead of Success, so the client isn't told of a
        // payment that was not kept.
        Assert.Equal((int)DungeonResult.None, anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(won).Result);
        anna.Ask(new MSG_CG_LEAVE_DUNGEON());
        anna.Arrive();
        anna.Load();
        // With a birthday the condition no longer holds, and the level can be written.
        anna.Wait<MSG_CG_SET_BIRTHDAY, MSG_ZGC_SET_BIRTHDAY>(new() { Birthday = "2000-01-02" });
        // Told twice from town: both answers carry rewards, but the single level message below
        // shows that the victory was carried out once.
        for (var i = 0; i < 2; i++) Assert.NotEmpty(anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(won).Rewards);
        Assert.Single(anna.All<MSG_ZGC_PLAYER_LEVEL>());
    }

    [Fact]
    public void Dungeons_of_the_story_open_one_after_another_and_lead_all_heroes_to_their_level()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9102 });
        Assert.Equal((int)ErrorCode.DungeonNotOpen, anna.Wait<MSG_ZGC_CREATE_DUGEON>().Result);
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9101 });
        anna.Arrive();
        anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)DungeonResult.Success });
        // A var pattern always matches; it just gives the message a name within one expression.
        // The victory lifts her from level 1 to 3.
        Assert.Equal((1, 3), anna.Wait<MSG_ZGC_PLAYER_LEVEL>() is var grown ? (grown.OldLevel, grown.Level) : default);
        Assert.All(anna.Wait<MSG_ZGC_HERO_CHANGE>().UpdateList, hero => Assert.Equal(3, hero.Level));

        // After a restart the heroes' levels have to come from what was stored. The dungeon also
        // opens again although it is already won.
        home.Restart();
        using var again = home.InTown("Anna");
        again.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9101 });
        again.Arrive();
        Assert.All(again.Wait<MSG_ZGC_DUNGEON_EQUIPED_HERO>().HeroNature, hero => Assert.Equal(3, hero.SoulSkillLevel));
    }

    [Theory]
    [InlineData(DungeonResult.Failed)]
    [InlineData(DungeonResult.TimeOut)]
    public void A_lost_battle_pays_nothing(DungeonResult result)
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9001 });
        // Told without Arrive: the battle counts as open from the request on, not from the end of
        // loading.
        var reward = anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)result });
        Assert.Equal((int)result, reward.Result);
        Assert.Empty(reward.Rewards);
    }

    [Fact]
    public void A_kept_battle_brings_its_own_heroes_and_an_unknown_dungeon_none()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        // A result of 1 means success here. 4711 is no known dungeon, and the next line asks for
        // the town's own map, which exists but is no dungeon either.
        Assert.NotEqual(1, anna.Wait<MSG_CG_CREATE_DUNGEON, MSG_ZGC_CREATE_DUGEON>(new() { DungeonId = 4711 }).Result);
        Assert.NotEqual(1, anna.Wait<MSG_CG_CREATE_DUNGEON, MSG_ZGC_CREATE_DUGEON>(new() { DungeonId = anna.Zone.MapId }).Result);
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 2801 });
        anna.Arrive();
        // A kept battle has the instance 1,000,000, where dungeon 9002 in the first test had 1. No
        // hero message may come, since the battle brings its own heroes.
        Assert.Equal(1_000_000, anna.Zone.InstanceId);
        Assert.Empty(anna.All<MSG_ZGC_DUNGEON_EQUIPED_HERO>());
    }

    [Fact]
    public void Who_clicks_again_before_the_dungeon_comes_enters_it_once()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        for (var click = 0; click < 3; click++) anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9002 });
        // Three requests, one entry. All takes the messages away, so the same check at the end
        // sees just the later entry.
        Assert.Single(anna.All<MSG_GC_ENTER_ZONE>());
        home.Pass(3);
        Assert.Equal(3, anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)DungeonResult.Success }).PassTime);
        // Once the result is told, the next request opens a new dungeon without a leave in
        // between.
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9002 });
        Assert.Single(anna.All<MSG_GC_ENTER_ZONE>());
    }

    [Fact]
    public void A_last_step_in_town_does_not_end_the_dungeon()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9002 });
        // This step was on its way before she arrived anywhere. If the server took it for a return
        // to town, she would get the list of those who stand there, with Ben in it.
        anna.Ask(new MSG_CG_CHARACTER_MOVE { X = 16, Y = 14 });
        Assert.Empty(anna.All<MSG_GC_CHARACTER_ENTER_LIST>());
        Assert.NotEmpty(anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)DungeonResult.Success }).Rewards);
    }

    [Fact]
    public void Who_touches_a_key_while_he_watches_a_battle_stays_there()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 2801 });
        anna.Arrive();
        anna.Echo();
        // The same step as in the test above, but after Arrive. It must be passed over rather than
        // be read as a return, and the leave that follows must still work.
        anna.Ask(new MSG_CG_CHARACTER_MOVE { X = 16, Y = 14 });
        Assert.Empty(anna.All<MSG_GC_CHARACTER_ENTER_LIST>());
        anna.Ask(new MSG_CG_LEAVE_DUNGEON());
        anna.Arrive();
        Assert.True(anna.Zone.IsVisable);
    }

    [Fact]
    public void Who_never_left_the_town_is_taken_in_again()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9001 });
        // Takes the entry message without acting on it, like a client that stays in town.
        anna.All<MSG_GC_ENTER_ZONE>();
        home.Pass(0.1);
        // Clears away her departure, so that the last check can be met only by a new appearance.
        ben.Happenings();
        anna.Wait<MSG_GC_HEARTBEAT>();
        // The answered heartbeat makes the difference: a step that comes after it can't be a
        // leftover from before the entry message. Without it the same step changes nothing, as in
        // A_last_step_in_town_does_not_end_the_dungeon.
        anna.Ask(new MSG_CG_HEARTBEAT());
        anna.Ask(new MSG_CG_CHARACTER_MOVE { X = 16, Y = 14 });
        Assert.Contains(ben.Id, anna.Wait<MSG_GC_CHARACTER_ENTER_LIST>().CharacterList.Select(one => one.InstanceId));
        home.Pass(0.1);
        Assert.Contains(ben.Happenings(), one => one.CharSimpleInfo?.InstanceId == anna.Id);
    }
}
