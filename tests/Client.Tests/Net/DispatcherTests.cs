/*
 * Feeds packets to the session by hand, with no server behind it, and checks which of them are
 * handled, when and in what order. Arrive passes a packet to NET.Protocol.OnMessage, where it
 * waits until NET.Process hands it to a responder. The constructor binds ids 1 to 3 to responders
 * that write into the shared list, which the tests then compare. SetLoginCacheState holds messages
 * back, and FlushCacheMsg releases them once that state is off.
 */
using System.IO;
using CustomEventSystem;
using Google.Protobuf;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using NetWork;
using SocketShared;

namespace Client.Tests;

public sealed class DispatcherTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly List<string> handled = [];

    public DispatcherTests()
    {
        // No session has been set up yet, so these calls must get by without one; an exception
        // here would fail the whole class.
        Assert.False(NET.IsConnectedToGate);
        NET.Process(1);
        NET.Reconnect();
        NET.FlushCacheMsg();
        // Its start, which binds everything anew, must not come later.
        using (new Logged()) _ = GameManager.Inst;
        NET.Init();
        for (uint id = 1; id < 4; id++)
        {
            // The lambda needs its own copy: a for loop has one id for all turns, and it would
            // read 4 by the time a message is handled.
            var name = id.ToString();
            NET.Protocol!.AddResponser(id, body =>
            {
                // Written before the throw, so a failing message shows too: id 2 with the bytes 08
                // 09 gives "20809".
                handled.Add(name + Convert.ToHexString(body.Span));
                return body.Span.Length < 2 ? true : throw new InvalidOperationException("too long for me");
            });
        }
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_failing_responder_keeps_the_rest_for_the_next_frame()
    {
        using Logged log = new();
        Arrive(1, 7);
        Arrive(2, 8, 9);
        Arrive(99);
        Arrive(3);
        // The exception of id 2 ends this frame. The unbound 99 and then 3 have their turn in the
        // next one, and 99 adds no line to the log.
        NET.Process(0);
        Assert.Equal(["107", "20809"], handled);
        NET.Process(0);
        Assert.Equal(["107", "20809", "3"], handled);
        Assert.StartsWith("[Network] To String: System.InvalidOperationException: too long for me", Assert.Single(log.Lines));
    }

    [Fact]
    public void Only_the_entry_into_the_world_passes_the_hold_back()
    {
        NET.Protocol!.Received += (id, _) => handled.Add(id == Id<MSG_GC_ENTER_WORLD>.Value ? "world" : "");
        NET.SetLoginCacheState(true);
        Arrive(1);
        Arrive(2);
        Arrive(Id<MSG_GC_ENTER_WORLD>.Value, new MSG_GC_ENTER_WORLD { MyselfInfo = new() { Uid = 4 }, Token = 5 }.ToByteArray());
        // The state is still on, so even a flush leaves 1 and 2 waiting.
        NET.FlushCacheMsg();
        NET.Process(0);
        Assert.Equal(["world"], handled);
        Assert.Equal((4, 5), (PLAYER.uid, PLAYER.offlineToken));
        NET.SetLoginCacheState(false);
        NET.FlushCacheMsg();
        NET.Process(0);
        // Received is raised ahead of the responder, hence an empty entry before each number.
        Assert.Equal(["world", "", "1", "", "2"], handled);
    }

    [Fact]
    public void What_a_server_said_is_forgotten_once_it_is_left()
    {
        Arrive(1);
        NET.SetLoginCacheState(true);
        Arrive(2);
        NET.StartConnectBarrack();
        // Would bring message 2 back if the new connection had not dropped it along with 1.
        NET.FlushCacheMsg();
        Arrive(3);
        NET.Process(0);
        Assert.Equal(["3"], handled);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_flood_ends_the_connection_and_the_player_hears_of_it(bool isHeldBack)
    {
        EventManager.AddListener(EventConst.DISCONNECT_TIPS, _ => handled.Add("lost"));
        NET.SetLoginCacheState(isHeldBack);
        var one = SocketData.Get(1, [], 0);
        var count = 0;
        Assert.Throws<InvalidDataException>(() =>
        {
            // The million only ends the loop should no limit exist; count keeps how many were
            // accepted.
            for (; count < 1_000_000; count++) NET.Protocol!.OnMessage(one);
        });
        Assert.InRange(count, 10_000, 100_000);
        NET.SetLoginCacheState(false);
        NET.FlushCacheMsg();
        NET.Process(0);
        NET.Process(0);
        // A "1" here would mean that part of the flood still reached its responder.
        Assert.Equal(["lost"], handled);
        Assert.Equal(NetProtocol.ConnectType.NOT_CONNECT, NET.Protocol!.curConnectType);
    }

    [Fact]
    public void An_id_has_one_responder_and_messages_can_be_injected()
    {
        Assert.ThrowsAny<ArgumentException>(() => NET.Protocol!.AddResponser(1, _ => false));
        // Runs the responder within the call, without a frame, and returns its answer; an id
        // without a responder gives false.
        Assert.True(Inject(1));
        Assert.False(Inject(99));
        Assert.Equal(["1"], handled);
        NET.Terminate();
        NET.Terminate();
        Assert.Null(NET.Protocol);

        static bool Inject(uint id)
        {
            var stream = NetMsgInStream.Get();
            stream.Reset([], 0, 0);
            return NET.ParseServerMsg(id, stream);
        }
    }

    static void Arrive(uint id, params byte[] body) => NET.Protocol!.OnMessage(SocketData.Get(id, body, 0));
}
