/*
 * Plays a headless client against a home server and breaks the link before the login, at the gate,
 * in town, in battle and while digging. ToLoginServer, ToGate and ToTown lead the client forward,
 * and Until, Live and Pass let time go by. There are three ways back: CutAndReturn keeps the
 * session, RestartLogin goes through a new login, and StartAnew stands for a game that was killed.
 * The tests mainly count tips, which tell the player that the session is lost, and payments, which
 * must come exactly once.
 */
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using CustomEventSystem;
using Google.Protobuf;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using SocketShared;
using static NetProtocol;

namespace Client.Tests;

/// <summary>The link is cut at each moment that makes a difference.</summary>
public sealed class CutTests : IDisposable
{
    readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Before_the_login_the_client_tries_for_ever()
    {
        // Keeps the client at CONNECTED_BARRACK, so that each cut falls before the login.
        game.LogsIn = false;
        NET.StartConnectBarrack();
        game.ToLoginServer();
        for (var i = 0; i < 3; i++)
        {
            NET.Reconnect();
            game.ToLoginServer();
            Assert.Equal(ConnectType.CONNECTED_BARRACK, game.State);
        }
        // Now the server's side cuts the link. Even 100 seconds later there is no tip, whereas an
        // outage after the login ends in one.
        game.Home.Restart();
        game.Pass(100);
        Assert.Equal(0, game.Tips);
    }

    [Fact]
    public void A_login_without_an_answer_is_asked_again()
    {
        game.LogsIn = false;
        NET.StartConnectBarrack();
        game.ToLoginServer();
        // The answer may be quicker than the cut: this one leads nowhere.
        var version = CFG.version;
        CFG.version = "of yesterday";
        EventManager.Dispatch(EventConst.REQ_LOGIN);
        // Put back before the next login, which needs the right version to get through.
        CFG.version = version;
        NET.Reconnect();
        game.LogsIn = true;
        game.ToLoginServer();
        game.ToGate();
        game.Until(() => game.IsInTown);
    }

    [Fact]
    public void A_gate_that_refuses_first_gets_the_same_token()
    {
        var port = 0;
        // The right side is read first, so port keeps the true number while the gate's entry gets
        // 1, where no gate answers. It is swapped as soon as the gate is found, so the first try
        // already fails.
        game.GateFound = () => (port, ServerManager.Instance.curGateServerItem!.port) = (ServerManager.Instance.curGateServerItem.port, 1);
        NET.StartConnectBarrack();
        game.ToLoginServer();
        game.ToGate();
        ServerManager.Instance.curGateServerItem!.port = port;
        game.ToGate();
        game.Until(() => game.IsInTown);
        Assert.Equal(0, game.Tips);
    }

    [Fact]
    public void A_gate_lost_before_a_character_is_chosen_gets_the_same_token()
    {
        NET.StartConnectBarrack();
        game.ToLoginServer();
        game.ToGate();
        // Makes sure that the cut comes early enough: no character is chosen yet.
        Assert.True(PLAYER.uid < 1);
        NET.Reconnect();
        game.ToGate();
        game.Until(() => game.IsInTown);
        Assert.Equal(0, game.Tips);
    }

    [Fact]
    public void Between_choice_and_world_the_session_is_lost()
    {
        game.ToTown();
        // As if the world hadn't answered yet.
        PLAYER.offlineToken++;
        // The client's token no longer matches the server's, so the return is refused. The player
        // is told once and must be able to log in again.
        game.CutAndReturn();
        Assert.Equal(1, game.Tips);
        game.RestartLogin();
    }

    [Fact]
    public void While_the_town_loads_it_is_entered_again()
    {
        // With maps held back, mapTransforming stays true and the cut surely falls into the
        // loading.
        game.LoadsMaps = false;
        NET.StartConnectBarrack();
        game.ToLoginServer();
        game.ToGate();
        game.Until(() => PLAYER.mapTransforming);
        game.CutAndReturn();
        game.LoadsMaps = true;
        game.Until(() => game.IsInTown);
        Assert.Equal(0, game.Tips);
    }

    [Fact]
    public void In_town_nobody_is_missing_and_nobody_is_a_ghost()
    {
        using var ben = game.Home.InTown("Ben");
        game.ToTown();
        Assert.Contains("Ben", game.People.Values);
        game.Home.Cut(ben);
        NET.SetLoginCacheState(true);
        game.CutAndReturn();
        using var cleo = game.Home.InTown("Cleo");
        // Ben was cut off before the client's own outage, and Cleo came after its return. Once a
        // minute has passed, the list must show both changes.
        game.Live(61);
        game.Until(() => game.People.ContainsValue("Cleo") && !game.People.ContainsValue("Ben"));
        Assert.Equal(0, game.Tips);
    }

    [Fact]
    public void A_key_that_outlived_its_link_opens_nothing()
    {
        byte[] key = [];
        NET.Protocol!.Received += (id, body) =>
        {
            // Copied, because the bytes are played back later, when the message itself is long
            // done with.
            if (id == Id<MSG_GC_BLOWFISHKEY>.Value) key = body.Span.ToArray();
        };
        game.ToTown();
        // Hands the old key to the client once more just before the cut, as if it had still been
        // waiting there. Used on the next link, it would make the talk unreadable, and the
        // server's log would not stay empty.
        NET.Protocol.OnMessage(SocketData.Get(Id<MSG_GC_BLOWFISHKEY>.Value, key, 0));
        game.CutAndReturn();
        Assert.Equal(0, game.Tips);
        Assert.Empty(game.Home.Log);
    }

    [Fact]
    public void The_result_of_a_solo_battle_brings_its_reward_once()
    {
        game.ToTown();
        EventManager.Dispatch(EventConst.REQ_CREATE_BATTLE, 9002);
        // Either sign will do: the battle is reached, or its map is still loading.
        game.Until(() => game.Town == 9002 || PLAYER.mapTransforming);
        game.CutAndReturn();
        NET.Send(new MSG_CG_TASK_MAKE { TaskId = 7 });
        // In the last second: the link is gone when the result comes.
        NET.Reconnect();
        Assert.False(NET.OwesBattle);
        EventManager.Dispatch(EventConst.REQ_SOLO_DUNGEON_RESULT, 3);
        Assert.Equal(0, game.Rewards);
        // The debt begins with the result and not with the battle, as the check before it shows.
        Assert.True(NET.OwesBattle);
        game.CutAndReturn();
        game.Until(() => game.Rewards == 1);
        // Until a heartbeat the server can't know that it arrived.
        game.Live(15);
        NET.Reconnect();
        // If it were still owed here, the next return would tell the result a second time.
        Assert.False(NET.OwesBattle);
        game.CutAndReturn();
        game.Pass(1);
        Assert.Equal((1, 0), (game.Rewards, game.Tips));
    }

    [Fact]
    public void Guidance_that_ends_in_an_outage_stays_ended()
    {
        var guide = 0;
        // Set at each entry into the world, so in the end it holds what the server says at the new
        // login and not what the client remembers.
        NET.Protocol!.Received += (id, body) =>
        {
            if (id == Id<MSG_GC_ENTER_WORLD>.Value) guide = body.Read<MSG_GC_ENTER_WORLD>().MyselfInfo.GuidedId;
        };
        game.ToTown();
        NET.Reconnect();
        // There is no link now, so this has to be kept and sent after the return.
        NET.Send(new MSG_CG_SAVE_GUIDE_ID { GuideId = 450 });
        game.CutAndReturn();
        game.Live(15);
        game.RestartLogin();
        Assert.Equal(450, guide);
    }

    [Fact]
    public void Two_runs_of_digging_within_one_outage_are_both_paid()
    {
        game.ToTown();
        // Another day brings another map.
        game.Home.PassAtOnce(86_400);
        game.RestartLogin();
        List<int> paid = [];
        NET.Protocol!.Received += (id, body) =>
        {
            if (id == Id<MSG_ZGC_SHOVEL_GAME_REWARDS>.Value) paid.Add(body.Read<MSG_ZGC_SHOVEL_GAME_REWARDS>().Result);
        };
        NET.Reconnect();
        // Both runs wait for the link together. If the second took the place of the first, only
        // one answer would come.
        for (var run = 1; run <= 2; run++)
        {
            NET.GAME_REQ.RequestShovelGameStart();
            NET.GAME_REQ.RequestShovelGameEnd(1, run, 3, false);
        }
        game.CutAndReturn();
        game.Until(() => paid.Count == 2);
        Assert.Equal([1, 1], paid);
    }

    [Fact]
    public void A_victory_outlives_an_outage_that_leads_back_to_the_title()
    {
        game.ToTown();
        EventManager.Dispatch(EventConst.REQ_CREATE_BATTLE, 9002);
        game.Until(() => game.Town == 9002);
        game.Live(5);
        var gate = ServerManager.Instance.curGateServerItem!;
        (var port, gate.port) = (gate.port, 1);
        NET.Reconnect();
        EventManager.Dispatch(EventConst.REQ_SOLO_DUNGEON_RESULT, 3);
        // With the gate's port turned to 1 no return can succeed, so the client tries until it
        // gives up. The result must survive the way through the title.
        game.PassUntilTip();
        game.RestartLogin();
        game.Until(() => game.Rewards == 1);
        // One more return after the payment must not bring another reward.
        game.CutAndReturn();
        game.Live(5);
        Assert.Equal(1, game.Rewards);
    }

    [Fact]
    public void A_victory_and_a_dig_without_a_server_are_paid_once_after_both_have_begun_anew()
    {
        game.ToTown();
        NET.GAME_REQ.RequestShovelGameStart();
        EventManager.Dispatch(EventConst.REQ_CREATE_BATTLE, 9002);
        game.Until(() => game.Town == 9002);
        game.Live(5);
        game.Home.Restart();
        // The client has to notice the loss first. Until then, what it sends would still go out on
        // the dead link.
        game.Until(() => game.State != ConnectType.CONNECTED_GATE);
        NET.GAME_REQ.RequestShovelGameEnd(1, 2, 3, false);
        EventManager.Dispatch(EventConst.REQ_SOLO_DUNGEON_RESULT, 3);
        game.PassUntilTip();
        var paid = 0;
        // The first start must bring both payments and the second must add nothing, so both counts
        // run on over the two.
        for (var start = 0; start < 2; start++)
        {
            game.StartAnew();
            // Added after the start and before the login, so that no answer is missed that comes
            // right with it.
            NET.Protocol!.Received += (id, body) =>
            {
                if (id == Id<MSG_ZGC_SHOVEL_GAME_REWARDS>.Value) paid += body.Read<MSG_ZGC_SHOVEL_GAME_REWARDS>().Result;
            };
            game.RestartLogin();
            game.Live(5);
        }
        Assert.Equal((1, 1), (game.Rewards, paid));
    }

    [Theory]
    [InlineData(false)]
    // The game is gone before the answer comes.
    [InlineData(true)]
    public void A_victory_outlives_a_killed_game_and_what_other_windows_store(bool isLinked)
    {
        game.ToTown();
        EventManager.Dispatch(EventConst.REQ_CREATE_BATTLE, 9002);
        game.Until(() => game.Town == 9002);
        game.Live(5);
        // Without a link the result must be kept. With one it is sent, but the game ends before it
        // can hear the answer.
        if (!isLinked) NET.Reconnect();
        EventManager.Dispatch(EventConst.REQ_SOLO_DUNGEON_RESULT, 3);
        // Empties the settings, as another window might by storing its own. The victory must
        // therefore be kept somewhere else.
        foreach (var settings in Directory.GetFiles(App.DataFolder, "settings.json*")) File.WriteAllText(settings, "{}");
        for (var start = 0; start < 2; start++)
        {
            game.StartAnew();
            game.RestartLogin();
            game.Live(5);
            // Checked after each start: the first pays, and the second must not pay again.
            Assert.Equal(1, game.Rewards);
        }
    }

    [Theory]
    [InlineData("login")]
    [InlineData("tell again")]
    [InlineData("next battle")]
    [InlineData("next battle without a link")]
    [InlineData("next battle on a link that is just back")]
    public void A_victory_is_owed_until_the_server_could_write_it_down(string way)
    {
        WinWithoutLink();
        List<int> results = [];
        // Kills the game and logs in again. The results of all starts gather in one list, so a
        // repeated answer shows up as a further entry.
        void Return()
        {
            game.StartAnew();
            NET.Protocol!.Received += (id, body) =>
            {
                if (id == Id<MSG_ZGC_DUNGEON_REWARD>.Value) results.Add(body.Read<MSG_ZGC_DUNGEON_REWARD>().Result);
            };
            game.RestartLogin();
        }
        // Until she tells her birthday.
        game.Home.RestartFull("BEFORE UPDATE OF reward ON sessions WHEN length(new.reward) > 0 AND (SELECT birthday = '' FROM characters WHERE uid = new.uid)");
        // From here on the database refuses to write a reward while the birthday is empty. The
        // server must answer 0, and the client goes on owing the result.
        Return();
        game.Until(() => results.Count > 0);
        game.Live(15);
        Assert.Equal([0], results);
        // The trigger no longer holds once the birthday is there. Each way below then gives the
        // client an occasion to tell its victory again.
        NET.Send(new MSG_CG_SET_BIRTHDAY { Birthday = "2000-01-02" });
        if (way == "login") Return();
        else if (way == "tell again") NET.TellBattleAgain();
        else
        {
            var isLost = way != "next battle";
            if (isLost) NET.Reconnect();
            // The gate is reached but the session is not yet restored, so the request for the next
            // battle falls between the two.
            if (way.EndsWith("back", StringComparison.Ordinal)) game.ToGate();
            EventManager.Dispatch(EventConst.REQ_CREATE_BATTLE, 9002);
            if (isLost) game.CutAndReturn();
        }
        game.Until(() => results.Count > 1);
        game.Live(15);
        Return();
        game.Live(5);
        // The 0 is the refusal and the 3 the result that WinWithoutLink sent. A third entry would
        // mean that the last login had told it again.
        Assert.Equal([0, 3], results);
    }

    [Fact]
    public void A_dig_without_a_link_that_the_game_did_not_outlive_costs_no_map()
    {
        game.ToTown();
        NET.Reconnect();
        NET.GAME_REQ.RequestShovelGameStart();
        // The start of the dig was asked for without a link and is lost with the game, so the
        // server may not charge a map for it.
        game.StartAnew();
        var maps = 0;
        // Takes the pile of the latest message as it stands and doesn't add piles up.
        void Count(IEnumerable<ITEM> items)
        {
            foreach (var item in items)
                if (item.Id == (int)ConsumableType.TreasureMap) maps = item.PileNum;
        }
        // Listens to both messages, so that a map taken after the login would show as well.
        NET.Protocol!.Received += (id, body) =>
        {
            if (id == Id<MSG_ZGC_BAG_SYNC>.Value) Count(body.Read<MSG_ZGC_BAG_SYNC>().Items);
            else if (id == Id<MSG_ZGC_BAG_UPDATE>.Value) Count(body.Read<MSG_ZGC_BAG_UPDATE>().Items);
        };
        game.RestartLogin();
        game.Live(5);
        Assert.Equal(1, maps);
    }

    [Fact]
    public void Whoever_gets_the_number_of_another_gets_nothing_that_he_is_owed()
    {
        game.ToTown();
        NET.Reconnect();
        EventManager.Dispatch(EventConst.REQ_SOLO_DUNGEON_RESULT, 3);
        // Single also makes sure that exactly one file waits.
        var (uid, file) = (PLAYER.uid, Owed().Single());
        game.StartAnew();
        // Without its database the server counts from the beginning and gives the next newcomer
        // the same uid. The kept file must therefore go by more than this number.
        game.Home.Restart(() =>
        {
            foreach (var part in Directory.GetFiles(game.Home.Data, "home.db*")) File.Delete(part);
        });
        // Moves the clock on, so that the new character is not created at the same time as the old
        // one.
        game.Home.PassAtOnce(60);
        game.RestartLogin();
        game.Live(15);
        // The uid is the same, as intended, but the file still lies there: neither paid to the
        // stranger nor thrown away.
        Assert.Equal((uid, file), (PLAYER.uid, Owed().Single()));

        static string[] Owed() => Directory.GetFiles(App.DataFolder, "unanswered*");
    }

    [Theory]
    [InlineData(1, 1)]
    // He was not there yet.
    [InlineData(-1, 0)]
    public void What_an_older_version_has_kept_is_paid_to_whom_it_belongs(int hours, int rewards)
    {
        WinWithoutLink();
        game.StartAnew();
        var old = Path.Combine(App.DataFolder, $"unanswered-{PLAYER.uid}");
        File.Move(Directory.GetFiles(App.DataFolder, "unanswered*").Single(), old);
        // The older name holds only the uid, so the time of the file must tell whose it is. An
        // hour after the character was made it is his and gets paid. An hour before, it can't be
        // his and stays where it is.
        File.SetLastWriteTimeUtc(old, DateTime.UnixEpoch.AddSeconds(PLAYER.created).AddHours(hours));
        game.RestartLogin();
        game.Live(15);
        Assert.Equal((rewards, rewards == 0), (game.Rewards, File.Exists(old)));
    }

    [Fact]
    public void A_battle_that_the_server_does_not_know_is_not_owed_for_ever()
    {
        game.ToTown();
        NET.Reconnect();
        // No battle was asked for before this, so the server has nothing that the result could
        // belong to.
        EventManager.Dispatch(EventConst.REQ_SOLO_DUNGEON_RESULT, 3);
        Assert.True(NET.OwesBattle);
        game.RestartLogin();
        game.Live(15);
        NET.Reconnect();
        Assert.False(NET.OwesBattle);
        // A refusal settles the debt too. Otherwise the file would be sent again at each login.
        Assert.Empty(Directory.GetFiles(App.DataFolder, "unanswered*"));
    }

    [Fact]
    public void A_dig_without_a_link_is_paid_once_after_a_new_login()
    {
        game.ToTown();
        NET.Reconnect();
        NET.GAME_REQ.RequestShovelGameStart();
        // Start and end both fall into the outage, so the whole dig must be kept and told after
        // the login.
        NET.GAME_REQ.RequestShovelGameEnd(1, 2, 3, false);
        List<int> paid = [];
        for (var start = 0; start < 2; start++)
        {
            game.StartAnew();
            NET.Protocol!.Received += (id, body) =>
            {
                if (id == Id<MSG_ZGC_SHOVEL_GAME_REWARDS>.Value) paid.Add(body.Read<MSG_ZGC_SHOVEL_GAME_REWARDS>().Result);
            };
            game.RestartLogin();
            game.Live(5);
        }
        // One entry over two logins: the first pays, and the second finds nothing left to tell.
        Assert.Equal([(int)ErrorCode.Success], paid);
    }

    [Fact]
    public void What_is_said_before_the_new_key_is_there_breaks_no_link()
    {
        game.ToTown();
        NET.Reconnect();
        // Waits until the server has noticed the loss, so that the client comes back to a session
        // already marked as cut.
        game.Home.AwaitLoss(PLAYER.uid);
        game.ToGate();
        // Goes straight through the protocol at the moment when the gate is reached but the return
        // is not finished.
        NET.Protocol!.Send(new MSG_CG_CHARACTER_MOVE { X = 16, Y = 14 });
        game.Until(() => NET.Protocol.blowFishInst != null);
        game.Pass(2);
        game.Until(() => !NET.IsReturning);
        // An entry here would mean that the server could make nothing of what was said too early.
        Assert.Empty(game.Home.Log);
        Assert.Equal((0, ConnectType.CONNECTED_GATE), (game.Tips, game.State));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_gate_that_comes_back_and_says_nothing_is_given_up(bool hangsUp)
    {
        game.ToTown();
        using TcpListener silent = new(IPAddress.Loopback, 0);
        silent.Start();
        // Port 0 let the system choose, so the true number is read back here. This listener takes
        // links but never speaks by itself.
        ServerManager.Instance.curGateServerItem!.port = ((IPEndPoint)silent.LocalEndpoint).Port;
        NET.Reconnect();
        List<TcpClient> links = [];
        // The bound of 20 ends the test if the client never gives up.
        while (game.Tips == 0 && links.Count < 20)
        {
            game.ToGate();
            links.Add(silent.AcceptTcpClient());
            if (hangsUp)
            {
                links[^1].Dispose();
                game.Until(() => game.State != ConnectType.CONNECTED_GATE);
                // A link that is hung up counts as one failed try, and the client has to come back
                // by itself for the next round.
                continue;
            }
            game.Pass(13.5f);
            // Each answer puts the end off.
            NET.Protocol!.OnMessage(SocketData.Get(Id<MSG_GC_RECONNECT_LOGIN>.Value, new MSG_GC_RECONNECT_LOGIN { Result = (int)ErrorCode.NotClosed }.ToByteArray(), 0));
            // Without the answer, 27 silent seconds would be too long. With it the wait begins
            // anew: 13.5 seconds are still borne, and the 2 after them make 15.5, which ends this
            // link.
            game.Pass(13.5f);
            Assert.Equal(0, game.Tips);
            game.Pass(2);
        }
        links.ForEach(link => link.Dispose());
        // After the end there may be no further tip and no further try, even a minute later.
        game.Pass(60);
        Assert.Equal((1, ConnectType.NOT_CONNECT), (game.Tips, game.State));
        game.RestartLogin();
        Assert.Equal(1, game.Tips);
    }

    [Fact]
    public void A_gate_that_takes_nothing_is_given_up()
    {
        game.ToTown();
        using TcpListener full = new(IPAddress.Loopback, 0);
        full.Start();
        ServerManager.Instance.curGateServerItem!.port = ((IPEndPoint)full.LocalEndpoint).Port;
        NET.Reconnect();
        game.ToGate();
        // The link is taken but never read, so what the client sends piles up: 20,000 times 4,000
        // bytes are 80 million, far more than the system holds.
        using var link = full.AcceptTcpClient();
        // The system takes some megabytes in its place.
        for (var i = 0; i < 20_000; i++) NET.Protocol!.Send(1, new byte[4000]);
        // One second is enough here: an overflow ends the link for good, without the long row of
        // tries that follows an ordinary loss.
        game.Pass(1);
        Assert.Equal((1, ConnectType.NOT_CONNECT), (game.Tips, game.State));
    }

    [Fact]
    public void After_half_a_minute_the_player_is_told_once_and_can_log_in_again()
    {
        game.ToTown();
        game.Home.Restart();
        game.Until(() => game.State != ConnectType.CONNECTED_GATE);
        game.PassUntilTip();
        // Another minute must bring neither a second tip nor a new try.
        game.Pass(60);
        Assert.Equal((1, ConnectType.NOT_CONNECT), (game.Tips, game.State));
        // Giving up may not leave anything behind that hinders a fresh login or tells the player
        // again.
        game.RestartLogin();
        Assert.Equal(1, game.Tips);
    }

    /// <summary>
    /// Common beginning of the tests about an owed victory. The link is cut before the result is
    /// dispatched, so the client can only keep it. Callers find a game without a link that owes
    /// battle 9002, and go on with StartAnew.
    /// </summary>
    void WinWithoutLink()
    {
        game.ToTown();
        EventManager.Dispatch(EventConst.REQ_CREATE_BATTLE, 9002);
        game.Until(() => game.Town == 9002);
        game.Live(5);
        NET.Reconnect();
        EventManager.Dispatch(EventConst.REQ_SOLO_DUNGEON_RESULT, 3);
    }
}
