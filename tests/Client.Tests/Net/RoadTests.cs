/*
 * Plays a client through login, gate and town against the server in game.Home, and checks what it
 * sends, what comes back and when it has to wait. HeadlessGame drives the run: Pass lets time go
 * by, Until waits for a condition, and ToLoginServer, ToGate and ToTown each cover a stretch of
 * the road. The state under test sits in statics such as NET, PLAYER, ServerManager and
 * PlayedServer, so a test sets them before it connects. xUnit builds a new instance, and so a new
 * game, for every test.
 */
using System.Threading.Tasks;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

namespace Client.Tests;

public sealed class RoadTests : IDisposable
{
    readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void From_a_name_to_a_town_and_back_to_the_same_spot()
    {
        game.ToTown();
        using var ben = game.Home.InTown("Ben");
        game.Pass(0.2f);
        game.Until(() => game.People.ContainsValue("Ben"));

        var own = PLAYER.CurrentActorInfo.id;
        NET.GAME_REQ.UpdateBattleMoveLastPoint(18, 14);
        game.Pass(0.1f);
        game.Until(() =>
        {
            game.Pass(0.1f);
            // Ben has to see the player stop at x 18, which proves that the point reached the
            // server before it restarts below.
            return ben.Happenings().Exists(one => one.Stop?.InstanceId == own && one.Stop.PoxX == 18);
        });

        (float X, float Y) walked = default;
        NET.Protocol!.Received += (id, body) =>
        {
            if (id != Id<MSG_GC_BROADCAST_LIST>.Value) return;
            foreach (var one in body.Read<MSG_GC_BROADCAST_LIST>().List)
                if (one.Move is { } move && move.InstanceId == ben.Id) walked = (move.DestPosX, move.DestPosY);
        };
        ben.Ask(new Message.Client.Protocol.CGate.MSG_CG_CHARACTER_MOVE { X = 20, Y = 15 });
        ben.Happenings();
        game.Pass(0.2f);
        game.Until(() => walked == (20, 15));

        game.Home.Restart();
        game.RestartLogin();
        // The spot must outlive both the server's restart and a new login. It is the player's own
        // 18, 14, not the 20, 15 that Ben walked to.
        Assert.Equal((18f, 14f), (PLAYER.CurrentActorInfo.cPos.x, PLAYER.CurrentActorInfo.cPos.y));
        Assert.Equal(0, game.Tips);
    }

    [Fact]
    public void A_server_that_names_no_gate_has_it_where_it_was_found()
    {
        ServerManager.Instance.curServerItem = new(2, "localhost", ServerManager.Instance.curServerItem!.port);
        game.ToTown();
        Assert.Equal("localhost", ServerManager.Instance.curGateServerItem!.ip);
    }

    [Fact]
    public void Another_server_hears_nothing_before_it_is_known_to_be_the_same()
    {
        // The lambda below captures both variables, so setting isSame later changes the next
        // answer without a new delegate.
        var (asked, isSame) = (0, false);
        PlayedServer.Address = "friend:27180";
        PlayedServer.IsHomeAt = (_, _) =>
        {
            asked++;
            return Task.FromResult(isSame);
        };
        NET.StartConnectBarrack();
        game.Until(() =>
        {
            game.Pass(1);
            // Four refused questions end the wait. A gate connection ends it too, so that the
            // assertion after it fails at once instead of the wait running out.
            return asked > 3 || NET.IsConnectedToGate;
        });
        Assert.False(NET.IsConnectedToGate);
        isSame = true;
        game.ToLoginServer();
    }

    [Fact]
    public void At_home_the_login_waits_until_the_port_is_the_players_own_servers()
    {
        var asked = 0;
        var isHome = false;
        PlayedServer.Address = "";
        PlayedServer.IsHomeAt = (host, port) =>
        {
            asked++;
            // The pair must match as well as isHome, so a question about another host or port
            // keeps the login waiting.
            return Task.FromResult(isHome && (host, port) == ("127.0.0.1", ServerManager.Instance.curServerItem!.port));
        };
        NET.StartConnectBarrack();
        game.Pass(35);
        Assert.Equal((NetProtocol.ConnectType.CONNECTING_BARRACK, false, true), (game.State, NET.IsConnectedToGate, asked > 20));
        isHome = true;
        game.ToLoginServer();
        game.ToGate();
        game.Until(() => game.IsInTown);
        // So does the way back: another window may have taken the server with it.
        isHome = false;
        // isHome is already false here, so the first question on the way back gets a no.
        NET.Reconnect();
        game.Home.AwaitLoss(PLAYER.uid);
        game.Pass(5);
        Assert.Equal((NetProtocol.ConnectType.CONNECTING_GATE, false), (game.State, NET.IsConnectedToGate));
        isHome = true;
        game.ToGate();
        game.Until(() => NET.Protocol!.blowFishInst != null);
        game.Pass(2);
        game.Until(() => !NET.IsReturning);
        Assert.Equal(0, game.Tips);
    }
}
