using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

namespace NetWork;

/// <summary>Keeps the result of a battle fought here until the server answers it: a lost connection must not cost the reward.</summary>
sealed class UnansweredResult
{
    byte[]? body;

    public void OnRequest(uint id, ReadOnlySpan<byte> record)
    {
        if (id == Id<MSG_CG_DUNGEON_RESULT>.Value) body = record.ToArray();
    }

    public void OnMessage(uint id)
    {
        if (id == Id<MSG_ZGC_DUNGEON_REWARD>.Value || id == Id<MSG_GC_ENTER_ZONE>.Value) Forget();
    }

    public void Forget() => body = null;

    /// <summary>Once the server has taken the session up again.</summary>
    public void SendAgain(NetProtocol protocol)
    {
        if (body != null) protocol.Send(Id<MSG_CG_DUNGEON_RESULT>.Value, body);
    }
}
