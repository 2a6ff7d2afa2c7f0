using System.IO;
using System.Linq;
using System.Text;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

namespace NetWork;

/// <summary>Keeps what was fought and dug here until the server has answered it: a lost connection must not cost it, and neither must the end of the game.</summary>
/// <remarks>Scripts that wait for an answer ask again themselves.</remarks>
sealed class UnansweredDeeds
{
    /// <summary>Far more than anybody does until a lost link is given up.</summary>
    const int Most = 20;
    /// <summary>So often in a row a server tells the time before it takes a session up again, if it knows what it has done already. Others would do it twice.</summary>
    const int Signs = 2;

    readonly List<(uint Id, byte[] Body, bool IsSent)> deeds = [];
    string file = "";
    int signs;
    bool isNewLogin, isUnkept;

    public bool IsDoneOnce => signs == Signs;
    /// <summary>The end of one: what was made in a battle may wait here, too, while it goes on or when it was left.</summary>
    public bool HasBattle => deeds.Exists(static deed => deed.Id == Id<MSG_CG_DUNGEON_RESULT>.Value);

    /// <summary>Of this player on this server alone: another window keeps those of others, and a server that began anew gives the same numbers again.</summary>
    static string OwnFile => PLAYER.created == 0 ? OldFile : $"{OldFile}-{PLAYER.created}";
    /// <summary>Older versions knew only the number.</summary>
    static string OldFile => Path.Combine(PlayedServer.Folder(App.DataFolder), $"unanswered-{PLAYER.uid}");

    /// <param name="isSent">A server may have heard it.</param>
    public void OnRequest(uint id, ReadOnlySpan<byte> record, bool isSent)
    {
        if (!IsNextBattle(id) && AnswerTo(id) == 0) return;
        Know();
        if (IsNextBattle(id))
        {
            // One that nobody hears takes the place of none.
            if (isSent && !NET.IsReturning) ForgetBattle();
            return;
        }
        if (deeds.Count > 0 && deeds[^1].Id == id && record.SequenceEqual(deeds[^1].Body)) return;
        if (deeds.Count == Most) deeds.RemoveAt(0);
        deeds.Add((id, record.ToArray(), isSent));
        Store();
    }

    public void OnMessage(uint id, BodyReader body)
    {
        if (id == Id<MSG_GC_TIME_SYNC>.Value) signs++;
        else if (id != Id<MSG_GC_RECONNECT_LOGIN>.Value) signs = 0;
        if (deeds.Count == 0) return;
        if (id == Id<MSG_ZGC_DUNGEON_REWARD>.Value && body.Read<MSG_ZGC_DUNGEON_REWARD>().Result == (int)DungeonResult.None)
        {
            // The server knows it, but could not write it down.
            (isNewLogin, isUnkept) = (false, true);
            return;
        }
        // A server says nothing of a battle that it no longer knows.
        if (id == Id<MSG_ZGC_DUNGEON_REWARD>.Value || isNewLogin && id == Id<MSG_GC_HEARTBEAT>.Value) ForgetBattle();
        if (deeds.FindIndex(deed => AnswerTo(deed.Id) == id) is not (>= 0 and var first)) return;
        deeds.RemoveAt(first);
        Store();
    }

    /// <summary>Once the server has taken the session up again, or a character has entered the world: perhaps the one who was played when the game ended.</summary>
    public void SendAgain(NetProtocol protocol, bool isNewLogin)
    {
        Know();
        (this.isNewLogin, isUnkept) = (isNewLogin, false);
        var again = deeds.ToArray();
        // Each is kept anew.
        deeds.Clear();
        for (var i = 0; i < again.Length; i++)
        {
            var (id, body, isSent) = again[i];
            if (IsDoneOnce || id != Id<MSG_CG_SHOVEL_GAME_START>.Value || !isSent && (!isNewLogin || IsDugToItsEnd(again.AsSpan(i + 1)))) protocol.Send(id, body);
        }
        if (deeds.Count < again.Length) Store();
    }

    /// <summary>To be called before each request: the next battle takes the place of one that the server could not write down. By now it may.</summary>
    public void BeforeRequest(NetProtocol protocol, uint id)
    {
        if (isUnkept && IsNextBattle(id)) SendBattleAgain(protocol);
    }

    /// <summary>How a battle ended that the server could not write down.</summary>
    public void SendBattleAgain(NetProtocol protocol)
    {
        var again = deeds.FindAll(static deed => IsOfBattle(deed.Id));
        deeds.RemoveAll(static deed => IsOfBattle(deed.Id));
        foreach (var (id, body, _) in again) protocol.Send(id, body);
    }

    // After a new login nobody digs on: such a run would only cost its map.
    static bool IsDugToItsEnd(ReadOnlySpan<(uint Id, byte[] Body, bool IsSent)> later)
    {
        foreach (var deed in later)
        {
            if (deed.Id == Id<MSG_CG_SHOVEL_GAME_REWARDS>.Value) return true;
            if (deed.Id == Id<MSG_CG_SHOVEL_GAME_START>.Value) return false;
        }
        return false;
    }

    /// <summary>Those of whoever plays now.</summary>
    void Know()
    {
        if (file == OwnFile) return;
        file = OwnFile;
        deeds.Clear();
        if (StoredSettings.IsKept) Guard.Run(TakeOver);
        Guard.Run(Read);
    }

    // One from before this character was made belongs to another, who had its number.
    void TakeOver()
    {
        var old = OldFile;
        if (File.Exists(old) && !File.Exists(file) && File.GetLastWriteTimeUtc(old) >= DateTime.UnixEpoch.AddSeconds(PLAYER.created)) File.Move(old, file);
    }

    void Read()
    {
        if (!File.Exists(file)) return;
        foreach (var deed in File.ReadAllText(file).Split(' '))
        {
            if (deed.Split(':') is not [var number, var text, var sent]) continue;
            if (!uint.TryParse(number, out var id) || AnswerTo(id) == 0 || !bool.TryParse(sent, out var isSent)) continue;
            var body = new byte[text.Length];
            if (Convert.TryFromBase64String(text, body, out var length)) deeds.Add((id, body[..length], isSent));
        }
    }

    /// <summary>At each change: nobody knows when a link or a game ends.</summary>
    void Store()
    {
        if (StoredSettings.IsKept) Guard.Run(Write);
    }

    void Write()
    {
        if (deeds.Count == 0)
        {
            File.Delete(file);
            return;
        }
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        WholeFile.Write(file, Encoding.ASCII.GetBytes(string.Join(' ', deeds.Select(static deed => $"{deed.Id}:{Convert.ToBase64String(deed.Body)}:{deed.IsSent}"))));
    }

    void ForgetBattle()
    {
        isNewLogin = isUnkept = false;
        if (deeds.RemoveAll(static deed => IsOfBattle(deed.Id)) > 0) Store();
    }

    /// <summary>Whoever enters a battle has left the last one.</summary>
    static bool IsNextBattle(uint id) => id == Id<MSG_CG_CREATE_DUNGEON>.Value || id == Id<MSG_CG_ENTER_ARENA_MAP>.Value;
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
