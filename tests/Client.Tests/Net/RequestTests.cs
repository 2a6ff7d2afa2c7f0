/*
 * Checks what the client really puts on the wire: a test triggers something, and Peer, a listening
 * socket on the same machine, reads the bytes back. Peer.Read first sends a marker request and
 * returns what came before it, so an empty list proves that nothing was sent, not merely that
 * nothing has arrived yet. Requests start from events, from frames of GAME_REQ.Process, from
 * server heartbeats or from a direct Send.
 */
using System.Linq;
using Battle;
using CustomEventSystem;
using Google.Protobuf;
using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using NetWork;

namespace Client.Tests;

public sealed class RequestTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly Peer peer = new();

    public void Dispose()
    {
        world.Dispose();
        peer.Dispose();
    }

    [Fact]
    public void Events_become_requests()
    {
        Check(MSG_CG_CREATE_CHARACTER.Parser, EventConst.REQ_CREATE_CHARACTER, "abc|2|1", """{ "Name": "abc", "Job": 2, "Sex": 1, "SystemFashionId": 1 }""");
        // A missing part, or a job that is no number as in the next line, sends nothing at all.
        Check(MSG_CG_CREATE_CHARACTER.Parser, EventConst.REQ_CREATE_CHARACTER, "abc|2");
        Check(MSG_CG_CREATE_CHARACTER.Parser, EventConst.REQ_CREATE_CHARACTER, "abc|x|1");
        Check(MSG_CG_TO_ZONE.Parser, EventConst.REQ_CONNECT_TO_ZONE, "-1");
        // The refused -1 must not have been stored as the player's id either.
        Assert.Equal(0, PLAYER.uid);
        Check(MSG_CG_TO_ZONE.Parser, EventConst.REQ_CONNECT_TO_ZONE, "12", """{ "uid": 12 }""");
        Assert.Equal((12, 12), (PLAYER.uid, CFG.lastPlayCharacterUid));
        Check(MSG_CG_CREATE_DUNGEON.Parser, EventConst.REQ_CREATE_BATTLE, "1001", """{ "DungeonId": 1001 }""");
        // Unlike the character above, this is sent even with an unreadable id. The id is then 0,
        // which the message's text leaves out.
        Check(MSG_CG_CREATE_DUNGEON.Parser, EventConst.REQ_CREATE_BATTLE, "x", "{ }");
        Check(MSG_CG_DUNGEON_RESULT.Parser, EventConst.REQ_SOLO_DUNGEON_RESULT, 3, """{ "Result": 3 }""");
        // The result must come as a number; the same value as text is ignored.
        Check(MSG_CG_DUNGEON_RESULT.Parser, EventConst.REQ_SOLO_DUNGEON_RESULT, "3");
        Check(MSG_CG_CAST_SKILL.Parser, EventConst.PLAYER_CASK_SKILL, new SendCastSkillData { targetId = 1, skillId = 2, angleX = 0.5f, angleY = -0.5f, targetPosX = 3, targetPosY = 4 },
            """{ "TargetId": 1, "SkillId": 2, "AngleX": 0.5, "AngleY": -0.5, "TargetPosX": 3, "TargetPosY": 4 }""");
        NET.UnRegister();
        // With the listeners removed, the event that worked above has no effect.
        Check(MSG_CG_CREATE_DUNGEON.Parser, EventConst.REQ_CREATE_BATTLE, "1001");
    }

    [Fact]
    public void Movements_go_out_when_both_axes_changed_and_corners_at_once()
    {
        NET.GAME_REQ.ResetPoint();
        Frame(10);
        Assert.Empty(Moves());

        Corner(3, 4);
        Frame(0.01f);
        // Only x differs from the corner before, and hardly any time has passed, yet it goes out
        // in the next frame.
        Corner(5, 4);
        Frame(0.01f);
        Assert.Equal(["""{ "x": 3, "y": 4 }""", """{ "x": 5, "y": 4 }"""], Moves());
        Frame(10);
        Assert.Empty(Moves());

        // While the map changes, a corner is kept and not dropped: it leaves with the first frame
        // afterwards.
        PLAYER.mapTransforming = true;
        Corner(6, 7);
        Frame(1);
        Assert.Empty(Moves());
        PLAYER.mapTransforming = false;
        Frame(0.01f);
        Assert.Equal(["""{ "x": 6, "y": 7 }"""], Moves());

        // Another scene has begun before it could be said.
        Corner(8, 9);
        // Discards the waiting corner, which belongs to the scene before.
        NET.GAME_REQ.ResetPoint();
        Frame(1);
        Assert.Empty(Moves());

        static void Corner(float x, float y) => NET.GAME_REQ.UpdateBattleMoveLastPoint(x, y);
        static void Frame(float time) => NET.GAME_REQ.Process(time);
        List<string> Moves() => peer.Read(MSG_CG_CHARACTER_MOVE.Parser);
    }

    [Fact]
    public void Each_heartbeat_is_answered_whatever_it_carries()
    {
        foreach (var id in (uint[])[Id<MSG_GC_HEARTBEAT>.Value, Id<MSG_BC_HEARTBEAT>.Value])
            foreach (var body in (byte[][])[[], [0xFF, 0xFF], [0x0A, 0x7F]])
            {
                var stream = NetMsgInStream.Get();
                stream.Reset(body, 0, body.Length);
                Assert.True(NET.ParseServerMsg(id, stream));
            }
        // Without a parser, Read returns bare ids: three answers of the one kind, then three of
        // the other.
        Assert.Equal([.. Enumerable.Repeat(Id<MSG_CG_HEARTBEAT>.Value.ToString(), 3), .. Enumerable.Repeat(Id<MSG_CB_HEARTBEAT>.Value.ToString(), 3)], peer.Read());
    }

    [Fact]
    public void A_request_too_long_is_named_in_the_log_and_the_next_one_goes_out()
    {
        using Logged log = new();
        NET.Protocol!.Send(5, new byte[5000]);
        NET.Protocol.Send(new MSG_CG_CREATE_CHARACTER { Name = new string('x', 5000) });
        NET.Protocol.Send(6, [1]);
        // Both long requests are left out whole, and the connection still carries the next one.
        Assert.Equal(["6"], peer.Read());
        Assert.Equal(2, log.Lines.Count);
        Assert.StartsWith("[Protocol Send] request 5 of 5000 bytes", log.Lines[0]);
        Assert.StartsWith("[Protocol Send] message： ", log.Lines[1]);
        // The log names the message but must not repeat its content.
        Assert.DoesNotContain("xxx", log.Lines[1]);
    }

    void Check(MessageParser parser, string name, object param, params string[] expected)
    {
        // No expected text means that nothing may be sent. What is read is parsed as this one
        // type, so a stray request would show as an extra entry.
        EventManager.Dispatch(name, param);
        Assert.Equal(expected, peer.Read(parser));
    }
}
