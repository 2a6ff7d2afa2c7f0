/*
 * Breaks the links between test clients and the server, lets time pass or restarts the server, and
 * checks what a returning player finds. A lost player is kept for a minute: Resume takes up the
 * session by its token, and GoOn does the same with a new client for the session of an old one.
 * What the server can't know to have arrived is told or answered again, whereas Echo shows it that
 * the client has gone on, so that what follows is new. Cut alone leaves the client outside, while
 * CutAndReturn also brings it back. One test checks the counting of wrong tokens without a server.
 */
using System.Net;
using System.Net.Sockets;

namespace HomeServer.Tests;

/// <summary>The link breaks, at each moment that makes a difference.</summary>
public class CutTests
{
    /// <summary>
    /// A ticket isn't used up by the login itself. Here it opens three times in a row, as no
    /// character has entered the town.
    /// </summary>
    [Fact]
    public void Before_a_character_is_chosen_the_same_ticket_still_opens()
    {
        using var home = new TestHome();
        using var client = home.Client("Anna");
        for (var i = 0; i < 3; i++)
        {
            client.ToGate();
            client.Ask(new MSG_CG_LOGIN { AccountId = "Anna", Token = client.Ticket.Token });
            // Being asked to create a character shows that the login was accepted.
            client.Wait<MSG_GC_NEED_CREATECHAR>();
            home.Cut(client);
        }
    }

    /// <summary>
    /// The answer to the first creation counts as lost with the link, so the same wish gets the
    /// same character. Once that one has entered, its name is taken, even for its own account.
    /// </summary>
    [Fact]
    public void A_character_of_whom_nobody_heard_is_made_once()
    {
        using var home = new TestHome();
        using var client = home.Client("Anna");
        List<int> made = [];
        for (var i = 0; i < 2; i++)
        {
            client.ToGate();
            client.Ask(new MSG_CG_LOGIN { AccountId = "Anna", Token = client.Ticket.Token });
            made.Add(client.Create("Anna").Character.Uid);
            if (i == 0) home.Cut(client);
        }
        // The same uid shows that the second request found the first character instead of making
        // another.
        Assert.Equal(made[0], made[1]);
        client.Enter(made[0]);
        home.Cut(client);
        // A new client brings a new ticket, so that the name is what is refused and not the login.
        using var again = home.Client("Anna");
        again.ToGate();
        again.Ask(new MSG_CG_LOGIN { AccountId = "Anna", Token = again.Ticket.Token });
        Assert.Equal((int)ErrorCode.NameExisted, again.Create("Anna").Result);
    }

    /// <summary>
    /// The link breaks after the character has entered but before the town is loaded. On return the
    /// server sends her into the zone once more, and the load then works as usual.
    /// </summary>
    [Fact]
    public void While_the_town_loads_it_is_entered_again()
    {
        using var home = new TestHome();
        using var client = home.Client("Anna");
        client.ToGate();
        client.Ask(new MSG_CG_LOGIN { AccountId = "Anna", Token = client.Ticket.Token });
        client.Enter(client.Create("Anna").Character.Uid);
        home.CutAndReturn(client);
        client.Arrive();
        Assert.NotEmpty(client.Load());
    }

    /// <summary>
    /// Anna and Ben lose their links at the same moment, and Cleo arrives 30 seconds later. After
    /// 59 seconds Anna comes back in time and sees Cleo; after 61 Ben's minute is over, and she is
    /// told to remove him.
    /// </summary>
    [Fact]
    public void In_town_nobody_is_missing_and_nobody_is_a_ghost()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        home.Pass(0.1);
        // Takes out what happened so far.
        anna.Happenings();
        home.Cut(anna);
        home.Cut(ben);
        home.Pass(30);
        using var cleo = home.InTown("Cleo");
        home.Pass(29);
        Assert.Equal((int)ErrorCode.Success, anna.Resume());
        Assert.Contains(cleo.Id, anna.Wait<MSG_GC_CHARACTER_ENTER_LIST>().CharacterList.Select(one => one.InstanceId));
        // 30 + 29 + 2 = 61 seconds since the cut, one more than Ben is kept.
        home.Pass(2);
        home.CutAndReturn(anna);
        Assert.Equal([ben.Id], anna.Wait<MSG_GC_INSTANCES_REMOVE>().InstanceIdList);
        var there = anna.Wait<MSG_GC_CHARACTER_ENTER_LIST>().CharacterList.Select(one => one.InstanceId).ToList();
        Assert.Contains(cleo.Id, there);
        Assert.DoesNotContain(ben.Id, there);
        // Her own figure is not among the others.
        Assert.DoesNotContain(anna.Id, there);
    }

    /// <summary>
    /// A farewell takes effect at once, without the minute that a cut leaves. It must not stick to
    /// the link either: after entering again, Ben is kept for the minute like anybody else.
    /// </summary>
    [Fact]
    public void Who_logs_out_goes_at_once_and_can_come_back_by_the_same_link()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        home.Pass(0.1);
        anna.Happenings();
        ben.Ask(new MSG_CG_LOGOUT());
        ben.Enter(ben.Uid);
        home.Pass(0.1);
        // Others see him leave, though he is back by now.
        Assert.Contains(anna.Happenings(), one => one.CharLeave != null);
        Assert.NotEmpty(ben.Load());
        home.Cut(ben);
        // Just under the minute, so nobody may be told yet that he has gone.
        home.Pass(59);
        Assert.DoesNotContain(anna.Happenings(), one => one.CharLeave != null);
    }

    /// <summary>
    /// After a short absence the client gets a list of those to remove. With 900 gone, the server
    /// sends her into the town anew instead, and the client starts from an empty one.
    /// </summary>
    [Fact]
    public void When_many_have_left_meanwhile_the_town_is_entered_again()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        home.Cut(anna);
        // Each form is somebody new to the clients.
        var old = ben.Id;
        // Leaves 900 old figures behind, all of which she has missed.
        for (var i = 0; i < 900; i++) ben.Become(1001);
        home.Pass(0.1);
        Assert.Equal((int)ErrorCode.Success, anna.Resume());
        anna.Arrive();
        // No list comes as well: entering anew replaces it.
        Assert.Empty(anna.All<MSG_GC_INSTANCES_REMOVE>());
        var there = anna.Load();
        Assert.Contains(ben.Id, there);
        Assert.DoesNotContain(old, there);
    }

    /// <summary>
    /// Three wrong tokens end a link, but the session they were aimed at stays open for its owner.
    /// </summary>
    [Fact]
    public void Who_guesses_tokens_is_hung_up_on_and_keeps_nobody_out()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        home.Cut(anna);
        // Once or twice is no guessing.
        Assert.Equal((int)ErrorCode.Fail, anna.Resume(anna.Token ^ 1));
        // One wrong token before doesn't spoil the right one.
        Assert.Equal((int)ErrorCode.Success, anna.Resume());
        home.Cut(anna);
        using var thief = home.Client("Ben");
        for (var links = 0; links < 30; links++)
        {
            thief.ToGate();
            // With i from 1 to 3 the changed token differs from the true one in each case. 30
            // links make 90 wrong ones.
            for (var i = 1; i <= 3; i++) thief.Ask(new MSG_CG_RECONNECT_LOGIN { Token = anna.Token ^ i, Uid = anna.Uid, AccountName = "Anna" });
            Assert.True(thief.IsClosedByServer());
        }
        Assert.Equal((int)ErrorCode.Success, anna.Resume());
    }

    /// <summary>
    /// The loop tries 99,999 wrong values, and the right one still opens. The next wrong one is
    /// number 100,000, after which even the right value is refused. Opening in between doesn't set
    /// the count back.
    /// </summary>
    [Fact]
    public void A_token_that_bore_many_guesses_opens_no_more()
    {
        var token = new Token();
        for (var i = 1; i < 100_000; i++) Assert.False(token.Opens(token.Value ^ i));
        Assert.True(token.Opens(token.Value));
        Assert.False(token.Opens(token.Value ^ 1));
        Assert.False(token.Opens(token.Value));
    }

    /// <summary>
    /// Tries each way in which a session ends and checks it again after a restart, which must not
    /// bring an ended session back to life.
    /// </summary>
    [Fact]
    public void After_a_minute_or_a_farewell_or_with_a_wrong_token_the_session_is_over()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        home.Cut(anna);
        Assert.Equal((int)ErrorCode.Fail, anna.Resume(anna.Token + 1));
        // The wrong token just before has cost her nothing but that attempt.
        home.CutAndReturn(anna);
        home.Cut(anna);
        home.Pass(61);
        Assert.Equal((int)ErrorCode.Fail, anna.Resume());
        home.Restart();
        using var late = home.Client("Anna");
        // The end after a minute holds for the restarted server, too.
        Assert.Equal((int)ErrorCode.Fail, late.GoOn(anna));
        using var again = home.InTown("Anna");
        again.Ask(new MSG_CG_LOGOUT());
        // The farewell has to be handled first; otherwise the session might still be there when
        // she tries to resume.
        home.AwaitLoss(again.Uid);
        Assert.Equal((int)ErrorCode.Fail, again.Resume());
        home.Restart();
        using var later = home.Client("Anna");
        Assert.Equal((int)ErrorCode.Fail, later.GoOn(again));
    }

    /// <summary>
    /// Sessions are stored, so a new client can go on with an old one after the restart. She has to
    /// enter the zone again. The minute holds here as well: Ben, who doesn't return in time, is
    /// out.
    /// </summary>
    [Fact]
    public void A_restart_of_the_server_costs_no_more_than_a_cut()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        home.Restart();
        using var again = home.Client("Anna");
        Assert.Equal((int)ErrorCode.Success, again.GoOn(anna));
        // It can't know what was answered before, and says so.
        Assert.Single(again.All<MSG_GC_TIME_SYNC>());
        again.Arrive();
        Assert.NotEmpty(again.Load());
        home.CutAndReturn(again);
        Assert.Equal(2, again.All<MSG_GC_TIME_SYNC>().Count);
        home.Pass(61);
        using var late = home.Client("Ben");
        Assert.Equal((int)ErrorCode.Fail, late.GoOn(ben));
    }

    /// <summary>
    /// A battle and a dig are begun, and the server restarts twice, with the reward told before the
    /// first restart or only after it. The reward stays the same, and the money doesn't grow in the
    /// second round.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_battle_and_a_dig_outlive_the_server_and_are_paid_once(bool isPaidBefore)
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9002 });
        anna.Arrive();
        // Shows that she knows of the battle, so that she isn't sent into it once more on return.
        anna.Echo();
        var won = new MSG_CG_DUNGEON_RESULT { Result = (int)DungeonResult.Success };
        var before = isPaidBefore ? anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(won) : null;
        home.Pass(5);
        var coins = 0;
        for (var restarts = 0; restarts < 2; restarts++)
        {
            home.Restart();
            using var again = home.Client("Anna");
            Assert.Equal((int)ErrorCode.Success, again.GoOn(anna));
            Assert.Empty(again.All<MSG_GC_ENTER_ZONE>());
            var reward = again.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(won);
            // If nothing was paid before, the first round sets what the second has to repeat.
            Assert.Equal(before ??= reward, reward);
            // If the victory was told before the five seconds passed, PassTime is 0 and 0 + 5 = 5.
            // Otherwise it is 5 itself, so the time before the restart counts.
            Assert.Equal(5, reward.PassTime + (isPaidBefore ? 5 : 0));
            // The dig pays in the first round and is refused in the second.
            Assert.Equal(restarts == 0 ? 1 : (int)ErrorCode.NotAllowed, again.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new() { Pass = true }).Result);
            // Coming back makes the server send the currencies anew, so the last message shows
            // what it has stored.
            home.CutAndReturn(again);
            var now = again.All<MSG_ZGC_SYNC_CURRENCIES>()[^1].Currencies.Sum(one => one.CurrencyCount);
            // The first round has nothing to compare with and passes by itself; it sets the sum
            // for the second.
            Assert.Equal(restarts == 0 ? now : coins, now);
            coins = now;
            if (restarts == 0) continue;
            // After leaving, the battle must not come back with the next restart.
            again.Ask(new MSG_CG_LEAVE_DUNGEON());
            again.Arrive();
            home.Restart();
            using var later = home.Client("Anna");
            Assert.Equal((int)ErrorCode.Success, later.GoOn(anna));
            later.Arrive();
            Assert.NotEqual(9002, later.Zone.MapId);
        }
    }

    /// <summary>
    /// The session has ended, yet what was begun in it still pays. She returns either by a login
    /// after the restart, or by one before it whose session then goes on.
    /// </summary>
    [Theory]
    [InlineData(false)]
    // The client is in town, whatever it had left.
    [InlineData(true)]
    public void A_victory_and_a_dig_count_after_a_long_outage_and_a_restart(bool isBackBefore)
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9002 });
        anna.Arrive();
        anna.Echo();
        home.Cut(anna);
        // More than the minute, so the old session can't be resumed.
        home.Pass(61);
        using var before = isBackBefore ? home.InTown("Anna") : null;
        home.Restart();
        using var again = isBackBefore ? home.Client("Anna") : home.InTown("Anna");
        if (before != null)
        {
            Assert.Equal((int)ErrorCode.Success, again.GoOn(before));
            again.Arrive();
            // She is where the second login had put her, not in the old battle.
            Assert.Equal(before.Zone.MapId, again.Zone.MapId);
        }
        // The result is accepted although she stands in town by now.
        Assert.Equal((int)DungeonResult.Success, again.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)DungeonResult.Success }).Result);
        Assert.Equal(1, again.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new() { Pass = true }).Result);
        // Makes the next request a new one and not a repeated one that gets the old answer.
        again.Echo();
        Assert.Equal((int)ErrorCode.NotAllowed, again.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new() { Pass = true }).Result);
    }

    /// <summary>
    /// The first attempt finds the old link still open, closes it and reports so; the second gets
    /// in. A client therefore has to try again after NotClosed.
    /// </summary>
    [Fact]
    public void An_old_link_that_looks_open_is_closed_first()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        // The old socket stays open on this side, as when a cable is pulled.
        Assert.Equal([(int)ErrorCode.NotClosed, (int)ErrorCode.Success], [anna.Resume(), anna.Resume()]);
    }

    /// <summary>
    /// A second client of the same account can't take a character who is in the game, but can once
    /// her link is lost. From then on her old session is closed to the first client.
    /// </summary>
    [Fact]
    public void A_new_login_takes_over_from_a_lost_one_but_not_from_a_living_one()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var other = home.Client("Anna");
        other.ToGate();
        other.Wait<MSG_CG_LOGIN, MSG_GC_LOGIN_RESULT>(new() { AccountId = "Anna", Token = other.Ticket.Token });
        // A second character of the same account, to show later that one link can't play two.
        var second = other.Create("Twin").Character;
        Assert.Equal((int)ErrorCode.AlreadyLogin, other.Wait<MSG_CG_TO_ZONE, MSG_GC_TO_ZONE>(new() { Uid = anna.Uid }).Result);
        home.Cut(anna);
        Assert.Equal((int)ErrorCode.Success, other.Wait<MSG_CG_TO_ZONE, MSG_GC_TO_ZONE>(new() { Uid = anna.Uid }).Result);
        // One link, one character.
        Assert.Equal((int)ErrorCode.AlreadyLogin, other.Wait<MSG_CG_TO_ZONE, MSG_GC_TO_ZONE>(new() { Uid = second.Uid }).Result);
        Assert.Equal((int)ErrorCode.Fail, anna.Resume());
        // Its ticket is used up.
        anna.ToGate();
        // The ticket has led into the town once, which uses it up.
        Assert.Equal((int)ErrorCode.BadToken, anna.Wait<MSG_CG_LOGIN, MSG_GC_LOGIN_RESULT>(new() { AccountId = "Anna", Token = other.Ticket.Token }).Result);
    }

    /// <summary>
    /// Seven rounds of ten seconds make 70, beyond the minute. Ben answers the heartbeat in each of
    /// them and stays, while the other sends nothing and is hung up on.
    /// </summary>
    [Fact]
    public void A_silent_link_ends_after_a_minute_and_a_living_one_stays()
    {
        using var home = new TestHome();
        using var silent = home.InTown("Anna");
        using var alive = home.InTown("Ben");
        for (var i = 0; i < 7; i++)
        {
            home.Pass(10);
            alive.Wait<MSG_GC_HEARTBEAT>();
            alive.Ask(new MSG_CG_HEARTBEAT());
            alive.Happenings();
        }
        Assert.True(silent.IsClosedByServer());
    }

    /// <summary>
    /// One connection more than 500 is opened without a word. The very first has to make room, and
    /// a player in town isn't touched.
    /// </summary>
    [Fact]
    public void Who_opens_connections_without_end_loses_the_first_ones_and_players_stay()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        // The timeout ends the wait below if the server leaves the first connection open.
        var crowd = Enumerable.Range(0, 501).Select(_ => new Socket(SocketType.Stream, ProtocolType.Tcp) { ReceiveTimeout = 30_000 }).ToList();
        foreach (var one in crowd) one.Connect(IPAddress.Parse(anna.Ticket.GateIp), anna.Ticket.GatePort);
        // Hung up on, in one way or the other.
        var end = Record.Exception(() => crowd[0].Receive(new byte[1])) as SocketException;
        // A closed link either gives zero bytes, so that there is no exception at all, or an error
        // other than a timeout. A timeout would mean that it was still open.
        Assert.NotEqual(SocketError.TimedOut, end?.SocketErrorCode);
        // Fails if her link is gone.
        anna.Happenings();
        foreach (var one in crowd) one.Dispose();
    }

    /// <summary>
    /// Heartbeats don't replace a login: the stranger goes after a minute. Ben has logged in and
    /// may take longer than that over choosing a character.
    /// </summary>
    [Fact]
    public void Who_has_not_logged_in_after_a_minute_goes_whatever_he_sends()
    {
        using var home = new TestHome();
        using var stranger = home.Client("Anna");
        using var chooser = home.Client("Ben");
        stranger.ToGate();
        chooser.ToGate();
        chooser.Ask(new MSG_CG_LOGIN { AccountId = "Ben", Token = chooser.Ticket.Token });
        for (var i = 0; i < 7; i++)
        {
            chooser.Wait<MSG_CG_CHARACTER_LIST, MSG_GC_CHARACTER_LIST>(new());
            // Nothing is sent in the last round, since 60 seconds have passed by then and the link
            // may be closed already.
            if (i < 6) stranger.Ask(new MSG_CG_HEARTBEAT());
            home.Pass(10);
        }
        Assert.True(stranger.IsClosedByServer());
        Assert.Equal((int)ErrorCode.Success, chooser.Create("Ben").Result);
    }

    /// <summary>
    /// After a cut, a request that was already answered gets the same answer and isn't done twice.
    /// As soon as the client has gone on, the same request is a new one.
    /// </summary>
    [Fact]
    public void What_was_done_is_answered_again_and_what_comes_later_is_new()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        var free = new MSG_CG_DRAW_HERO { IsFree = true };
        // Takes out what came on arrival, so that the wait below gets the answer to her own
        // request.
        anna.All<MSG_ZGC_SHOVEL_GAME_START>();
        var card = anna.Wait<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(free);
        var map = anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
        // Two cuts in a row show that the stored answers aren't lost when they have been told
        // once.
        for (var cuts = 0; cuts < 2; cuts++)
        {
            home.CutAndReturn(anna);
            // The second time it asks for the last one only.
            if (cuts == 0) Assert.Equal(card, anna.Wait<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(free));
            // The equal answer stands for the same map; a new dig would have to be paid for with
            // another one.
            Assert.Equal(map, anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new()));
        }
        anna.Echo();
        // Now it counts as a second wish for the free card of the day.
        Assert.Equal((int)ErrorCode.NotOnTime, anna.Wait<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(free).Result);
        // He who digs there now was paid for by one map, and is paid once.
        Assert.Equal([1, (int)ErrorCode.NotAllowed], Enumerable.Range(0, 2).Select(_ => anna.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new() { Pass = true }).Result));
    }

    /// <summary>
    /// The client sends its request right behind the token, without waiting for the answer. When it
    /// learns that it is back, it may ask again, and gets the card it already has. A third request
    /// is a new one and is refused.
    /// </summary>
    [Fact]
    public void What_is_asked_before_the_client_knows_that_it_is_back_is_done_once()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        home.Cut(anna);
        anna.ToGate();
        anna.Ask(new MSG_CG_RECONNECT_LOGIN { Token = anna.Token, Uid = anna.Uid, AccountName = "Anna" });
        var free = new MSG_CG_DRAW_HERO { IsFree = true };
        var card = anna.Wait<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(free);
        Assert.Equal(card, anna.Wait<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(free));
        Assert.Equal((int)ErrorCode.NotOnTime, anna.Wait<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(free).Result);
    }

    /// <summary>
    /// What a client doesn't ask for again is settled once it goes on: her own figure appears, and
    /// the reward of a battle is told without a request.
    /// </summary>
    [Fact]
    public void Who_does_not_ask_again_has_a_figure_and_leaves_the_battle()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Wait<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(new() { IsFree = true });
        anna.Become(1001);
        void Return()
        {
            home.CutAndReturn(anna);
            // Takes out the list that comes with the return, so that what follows the Echo can be
            // told apart from it.
            anna.All<MSG_GC_CHARACTER_ENTER_LIST>();
            anna.Echo();
        }
        for (var cuts = 0; cuts < 2; cuts++)
        {
            Return();
            // Just her own figure, and once: without it she would be missing from her own screen.
            Assert.Equal([anna.Id], anna.All<MSG_GC_CHARACTER_ENTER_LIST>().SelectMany(list => list.CharacterList).Select(one => one.InstanceId));
        }
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9002 });
        anna.Arrive();
        var reward = anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)DungeonResult.Success });
        Return();
        // The reward was on its way when the link broke, so it comes again by itself.
        Assert.Equal([reward], anna.All<MSG_ZGC_DUNGEON_REWARD>());
        // With this the reward counts as received, and the second return doesn't tell it again.
        anna.Echo();
        Return();
        // Nobody hears of an old card as if it were a new one.
        Assert.Equal((0, 0), (anna.All<MSG_ZGC_DUNGEON_REWARD>().Count, anna.All<MSG_ZGC_DRAW_HERO>().Count));
    }

    /// <summary>
    /// Changes money, level, task, heroes and bag first, and then checks that the return brings
    /// each of them as it is now, not as it was at the login.
    /// </summary>
    [Fact]
    public void Who_comes_back_hears_all_anew()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9101 });
        anna.Arrive();
        anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)DungeonResult.Success });
        anna.Ask(new MSG_CG_LEAVE_DUNGEON());
        anna.Arrive();
        anna.Load();
        var card = anna.Wait<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(new() { IsFree = true }).HeroIds.Single();
        anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
        home.CutAndReturn(anna);
        // More than the 300 of the start, so the victory's pay is included.
        Assert.True(anna.Wait<MSG_ZGC_SYNC_CURRENCIES>().Currencies.Single(one => one.CurrencyType == (int)CurrenciesType.diamond).CurrencyCount > 300);
        Assert.Equal(1, anna.Wait<MSG_ZGC_COUNTER_INFO>().Counters.Single().CounterCount);
        Assert.Equal(3, anna.Wait<MSG_ZGC_PLAYER_LEVEL>().Level);
        Assert.Equal((1, 1), anna.Wait<MSG_ZGC_TASK_CHANGE>().UpdateList.Single() is var task ? (task.Id, task.CurNum) : default);
        // The new hero is in the list and has the level of the player, 3.
        Assert.Contains(anna.Wait<MSG_ZGC_HERO_LIST>().List, hero => hero.Id == card && hero.Level == 3);
        Assert.NotEmpty(anna.Wait<MSG_ZGC_INIT_HERO_POS>().HeroPos);
        // Also that the map is spent.
        Assert.Equal(0, anna.Wait<MSG_ZGC_BAG_SYNC>().Items.Single(thing => thing.Id == (int)ConsumableType.TreasureMap).PileNum);
    }

    /// <summary>
    /// The server can't know whether she heard of the dungeon, so the return leads into it again,
    /// with the data of the heroes. Once she has gone on, another return leaves her where she is.
    /// </summary>
    [Fact]
    public void A_dungeon_of_which_nobody_heard_is_entered_again()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9002 });
        anna.Arrive();
        home.CutAndReturn(anna);
        anna.Arrive();
        Assert.Equal(9002, anna.Zone.MapId);
        Assert.NotEmpty(anna.Wait<MSG_ZGC_DUNGEON_EQUIPED_HERO>().HeroNature);
        anna.Echo();
        anna.All<MSG_GC_HEARTBEAT>();
        home.CutAndReturn(anna);
        Assert.Empty(anna.All<MSG_GC_ENTER_ZONE>());
    }

    /// <summary>
    /// The answer lets her rise, and the link breaks before she has landed. The return completes
    /// the journey and sets her down on map 1003.
    /// </summary>
    [Fact]
    public void Who_has_risen_lands()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        // What lies at the ferry.
        Assert.True(anna.Wait<MSG_CG_AUTOPATHFINDING, MSG_ZGC_USE_TASKFLY_ANSWER>(new() { TargetId = 101, TargetType = (int)FindPathType.Goods }).HasAnim);
        home.CutAndReturn(anna);
        anna.Arrive();
        Assert.Equal(1003, anna.Zone.MapId);
    }

    /// <summary>
    /// The session is over, but a battle and a dig stay open for a while: after a day they still
    /// pay, after nine they don't.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, true)]
    [InlineData(9, false)]
    public void What_was_fought_and_dug_before_a_long_outage_is_paid_after_the_next_login(int days, bool isPaid)
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Wait<MSG_CG_SHOVEL_GAME_START, MSG_ZGC_SHOVEL_GAME_START>(new());
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9002 });
        anna.Arrive();
        home.Cut(anna);
        home.Pass(61);
        // Passed in one step; the day count is turned into seconds.
        home.PassAtOnce(days * 86400);
        home.Pass(6);
        using var again = home.InTown("Anna");
        // Told twice, as by a client that isn't sure. The reward has to come both times, and as
        // the same one.
        for (var i = 0; i < 2; i++) again.Ask(new MSG_CG_DUNGEON_RESULT { Result = (int)DungeonResult.Success });
        var rewards = again.All<MSG_ZGC_DUNGEON_REWARD>();
        var dug = again.Wait<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(new() { Pass = true }).Result;
        if (isPaid) Assert.Equal((rewards[0], (int)ErrorCode.Success), (rewards[1], dug));
        else Assert.Equal((0, (int)ErrorCode.NotAllowed), (rewards.Count, dug));
    }

    /// <summary>
    /// The link breaks around a result at several moments. The reward has to arrive once for each
    /// time it is needed, and not both by itself and as an answer.
    /// </summary>
    [Fact]
    public void A_result_and_its_reward_find_each_other()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9002 });
        anna.Arrive();
        home.CutAndReturn(anna);
        var reward = anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)DungeonResult.Success });
        // Lost with the link, as far as the server can tell.
        home.CutAndReturn(anna);
        // The client can't know that either, and asks.
        anna.Ask(new MSG_CG_DUNGEON_RESULT { Result = (int)DungeonResult.Success });
        // One reward and not two: the repeated request takes the place of the message that would
        // have been sent again.
        Assert.Equal([reward], anna.All<MSG_ZGC_DUNGEON_REWARD>());
        // Answering the heartbeat shows that the link carried everything up to here, the reward
        // included, so the next return has nothing left to repeat.
        anna.Wait<MSG_GC_HEARTBEAT>();
        anna.Ask(new MSG_CG_HEARTBEAT());
        anna.All<MSG_GC_HEARTBEAT>();
        home.CutAndReturn(anna);
        Assert.Empty(anna.All<MSG_ZGC_DUNGEON_REWARD>());
        Assert.Empty(anna.All<MSG_GC_BROADCAST_LIST>());
    }
}
