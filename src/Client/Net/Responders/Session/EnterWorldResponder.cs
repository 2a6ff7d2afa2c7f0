/*
 * Sets up the player from the server's answer, lets the scripts have the raw body, and only then
 * calls SendAgain and starts the ping.
 */
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class EnterWorldResponder
{
    /// <summary>Takes the stream itself: the scripts get the raw body.</summary>
    public static bool OnEnterWorld(BodyReader stream)
    {
        var body = LuaByteBuffer.Take(stream.Span);
        try
        {
            var msg = stream.Read<MSG_GC_ENTER_WORLD>();
            ResManager.Inst.OnEnterWorldResLoad();
            PLAYER.offlineToken = msg.Token;
            PLAYER.InitPlayer(msg.MyselfInfo);
            EventManager.Dispatch(EventConst.ON_ENTER_WORLD, body);
        }
        finally
        {
            // Runs even if a step throws; listeners only borrow the body during the event.
            LuaByteBuffer.Return(body);
        }
        NET.Protocol?.SendAgain(true);
        GameManager.Inst.StartPingServer();
        return true;
    }
}
