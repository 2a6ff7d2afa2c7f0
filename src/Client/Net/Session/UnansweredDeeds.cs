using System.Linq;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

namespace NetWork;

/// <summary>Keeps what was fought and dug here until the server has answered it: a lost connection must not cost it, and neither must the end of the game. Scripts that wait for an answer ask again themselves.</summary>
sealed class UnansweredDeeds
{
    /// <summary>Far more than anybody does until a lost link is given up.</summary>
    const int Most = 20;
    /// <summary>So often in a row a server tells the time before it takes a session up again, if it knows what it has done already. Others would do it twice.</summary>
    const int Signs = 2;

    readonly List<(uint Id, byte[] Body)> deeds = [];
    (int Uid, string? Ip, int? Port, string? Setting) whose;
    int signs;

    public bool IsDoneOnce => signs == Signs;
    /// <summary>The end of one: what was made in a battle may wait here, too, while it goes on or when it was left.</summary>
    public bool HasBattle => deeds.Exists(static deed => deed.Id == Id<MSG_CG_DUNGEON_RESULT>.Value);

    static (int, string?, int?, string) Player =>
        (PLAYER.uid, NET.Protocol?.serverInfo?.ip, NET.Protocol?.serverInfo?.port, PlayedServer.Setting($"UnansweredDeeds {PLAYER.uid}"));

    /// <param name="isLinked">Its answer is likely to come at once.</param>
    public void OnRequest(uint id, ReadOnlySpan<byte> record, bool isLinked)
    {
        // Whoever enters a battle has left the last one.
        if (id == Id<MSG_CG_CREATE_DUNGEON>.Value || id == Id<MSG_CG_ENTER_ARENA_MAP>.Value) ForgetBattle();
        if (AnswerTo(id) == 0) return;
        if (whose != Player) deeds.Clear();
        whose = Player;
        if (deeds.Count > 0 && deeds[^1].Id == id && record.SequenceEqual(deeds[^1].Body)) return;
        if (deeds.Count == Most) deeds.RemoveAt(0);
        deeds.Add((id, record.ToArray()));
        if (!isLinked) Store();
    }

    public void OnMessage(uint id)
    {
        if (id == Id<MSG_GC_TIME_SYNC>.Value) signs++;
        else if (id != Id<MSG_GC_RECONNECT_LOGIN>.Value) signs = 0;
        if (deeds.Count == 0) return;
        if (id == Id<MSG_ZGC_DUNGEON_REWARD>.Value) ForgetBattle();
        else if (deeds.FindIndex(deed => AnswerTo(deed.Id) == id) is >= 0 and var first)
        {
            deeds.RemoveAt(first);
            StoreAgain();
        }
    }

    /// <summary>Once the server has taken the session up again, or a character has entered the world: perhaps the one who was played when the game ended.</summary>
    public void SendAgain(NetProtocol protocol)
    {
        if (whose != Player)
        {
            whose = Player;
            Read();
        }
        var again = deeds.ToArray();
        // Each is kept anew.
        deeds.Clear();
        foreach (var (id, body) in again)
            if (IsDoneOnce || id != Id<MSG_CG_SHOVEL_GAME_START>.Value) protocol.Send(id, body);
        StoreAgain();
    }

    /// <summary>Call it when the link or the game ends.</summary>
    public void Store()
    {
        if (whose.Setting == null) return;
        if (deeds.Count == 0) StoredSettings.Delete(whose.Setting);
        else
            StoredSettings.Set(whose.Setting, string.Join(' ', deeds.Select(static deed => $"{deed.Id}:{Convert.ToBase64String(deed.Body)}")));
    }

    void StoreAgain()
    {
        if (whose.Setting != null && StoredSettings.Has(whose.Setting)) Store();
    }

    void Read()
    {
        deeds.Clear();
        foreach (var deed in StoredSettings.GetText(whose.Setting!).Split(' '))
        {
            if (deed.Split(':') is not [var number, var text] || !uint.TryParse(number, out var id) || AnswerTo(id) == 0) continue;
            var body = new byte[text.Length];
            if (Convert.TryFromBase64String(text, body, out var length)) deeds.Add((id, body[..length]));
        }
    }

    void ForgetBattle()
    {
        if (deeds.RemoveAll(static deed => IsOfBattle(deed.Id)) > 0) StoreAgain();
    }

    static bool IsOfBattle(uint id) => id == Id<MSG_CG_DUNGEON_RESULT>.Value || id == Id<MSG_CG_TASK_MAKE>.Value;

    /// <returns>0 for what isn't kept.</returns>
    static uint AnswerTo(uint id)
    {
        if (IsOfBattle(id)) return Id<MSG_ZGC_DUNGEON_REWARD>.Value;
        if (id == Id<MSG_CG_LEAVE_DUNGEON>.Value) return Id<MSG_GC_ENTER_ZONE>.Value;
        if (id == Id<MSG_CG_SHOVEL_GAME_START>.Value) return Id<MSG_ZGC_SHOVEL_GAME_START>.Value;
        if (id == Id<MSG_CG_SHOVEL_GAME_REWARDS>.Value) return Id<MSG_ZGC_SHOVEL_GAME_REWARDS>.Value;
        // It has no answer of its own. The next sign of life shows that the link was still there.
        return id == Id<MSG_CG_SAVE_GUIDE_ID>.Value ? Id<MSG_GC_HEARTBEAT>.Value : 0;
    }
}
