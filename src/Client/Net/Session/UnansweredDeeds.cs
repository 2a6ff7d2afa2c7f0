using System.Linq;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

namespace NetWork;

/// <summary>Keeps what was fought and dug here until the server has answered it: a lost connection must not cost it. Scripts that wait for an answer ask again themselves.</summary>
sealed class UnansweredDeeds
{
    /// <summary>Far more than anybody does until a lost link is given up.</summary>
    const int Most = 20;

    readonly List<(uint Id, byte[] Body)> deeds = [];
    int uid;

    /// <summary>The server knows what it has done already, as it shows by telling the time before it takes a session up again. Others would do it twice.</summary>
    public bool IsDoneOnce { get; private set; }

    public void OnConnected() => IsDoneOnce = false;

    public void OnRequest(uint id, ReadOnlySpan<byte> record)
    {
        // Whoever enters a battle has left the last one.
        if (id == Id<MSG_CG_CREATE_DUNGEON>.Value || id == Id<MSG_CG_ENTER_ARENA_MAP>.Value) Forget(Id<MSG_ZGC_DUNGEON_REWARD>.Value);
        if (AnswerTo(id) == 0) return;
        if (uid != PLAYER.uid) deeds.Clear();
        uid = PLAYER.uid;
        if (deeds.Count > 0 && deeds[^1].Id == id && record.SequenceEqual(deeds[^1].Body)) return;
        if (deeds.Count == Most) deeds.RemoveAt(0);
        deeds.Add((id, record.ToArray()));
    }

    public void OnMessage(uint id)
    {
        IsDoneOnce |= id == Id<MSG_GC_TIME_SYNC>.Value;
        Forget(id);
    }

    /// <summary>Once the server has taken the session up again, or the same character has entered the world anew.</summary>
    public void SendAgain(NetProtocol protocol)
    {
        var again = deeds.ToArray();
        // Each is kept anew.
        deeds.Clear();
        if (uid != PLAYER.uid) return;
        foreach (var (id, body) in again)
            if (IsDoneOnce || id != Id<MSG_CG_SHOVEL_GAME_START>.Value) protocol.Send(id, body);
    }

    void Forget(uint answer)
    {
        if (deeds.Count > 0) deeds.RemoveAll(deed => AnswerTo(deed.Id) == answer);
    }

    /// <returns>0 for what isn't kept.</returns>
    static uint AnswerTo(uint id)
    {
        if (id == Id<MSG_CG_DUNGEON_RESULT>.Value || id == Id<MSG_CG_TASK_MAKE>.Value) return Id<MSG_ZGC_DUNGEON_REWARD>.Value;
        if (id == Id<MSG_CG_LEAVE_DUNGEON>.Value) return Id<MSG_GC_ENTER_ZONE>.Value;
        if (id == Id<MSG_CG_SHOVEL_GAME_START>.Value) return Id<MSG_ZGC_SHOVEL_GAME_START>.Value;
        return id == Id<MSG_CG_SHOVEL_GAME_REWARDS>.Value ? Id<MSG_ZGC_SHOVEL_GAME_REWARDS>.Value : 0;
    }
}
