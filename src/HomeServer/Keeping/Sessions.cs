namespace HomeServer;

/// <summary>Who plays, and what they have begun.</summary>
/// <param name="Token">0 once they have stayed away too long to go on: they log in anew, and only what they had begun still counts.</param>
/// <param name="Zone">The dungeon where they are; 0 in town.</param>
/// <param name="IsLeft">They have logged in anew since, and are in town: only the result may still come.</param>
/// <param name="Begun">Seconds since 1970.</param>
/// <param name="Place">The one that is fought for; 0 also where an older server didn't keep it.</param>
/// <param name="Reward">None until the battle there was paid for.</param>
/// <param name="Dig">What lies in the ground of the digging game, while they dig.</param>
/// <param name="HasMap">They have the map for it again.</param>
/// <param name="Challengers">Whom the arena offered last, by uid.</param>
sealed record Session(int Uid, Account Account, int Token, int Zone, bool IsLeft, int Begun, int Foe, int Place,
    MSG_ZGC_DUNGEON_REWARD? Reward, MSG_ZGC_SHOVEL_GAME_START? Dig, bool HasMap, List<int> Challengers);

/// <summary>They outlive the server, so that a restart costs no more than a link that breaks.</summary>
sealed class Sessions(Database database)
{
    public List<Session> All() => database.Read(
        "SELECT uid, accounts.id, accounts.name, token, sessions.zone, is_left, begun, foe, place, reward, dig, has_map, challengers "
            + "FROM sessions JOIN characters USING(uid) JOIN accounts ON accounts.id = account",
        row => new Session(
            row.GetInt32(0), new(row.GetString(2), [], "") { Id = row.GetInt32(1) },
            row.GetInt32(3), row.GetInt32(4), row.GetBoolean(5), row.GetInt32(6), row.GetInt32(7), row.GetInt32(8),
            Record<MSG_ZGC_DUNGEON_REWARD>(row[9]), Record<MSG_ZGC_SHOVEL_GAME_START>(row[10]), row.GetBoolean(11),
            [.. StringSplit.GetArray("|", row.GetString(12)).Select(Parse.ToInt)]));

    /// <summary>What they had begun before still counts.</summary>
    public void Begin(int uid, int token) =>
        database.Change(() => database.Run("INSERT INTO sessions(uid, token) VALUES($1, $2) ON CONFLICT DO UPDATE SET token = excluded.token, is_left = 1", uid, token));
    public void Void(int uid) => database.Change(() => database.Run("UPDATE sessions SET token = 0 WHERE uid = $1", uid));
    public void End(IEnumerable<int> uids) => database.Change(() =>
    {
        foreach (var uid in uids) database.Run("DELETE FROM sessions WHERE uid = $1", uid);
    });

    /// <param name="zone">0 for the town.</param>
    public void Enter(int uid, int zone, int begun, int foe, int place) =>
        database.Change(() => database.Run("UPDATE sessions SET zone = $2, is_left = 0, begun = $3, foe = $4, place = $5, reward = '' WHERE uid = $1", uid, zone, begun, foe, place));

    /// <summary>Within the change that pays.</summary>
    public void SaveReward(int uid, IMessage reward) => database.Run("UPDATE sessions SET reward = $2 WHERE uid = $1", uid, reward.ToByteArray());

    /// <summary>Within the change that spends a map or gives it back, or pays.</summary>
    public void SaveDig(int uid, IMessage? dig, bool hasMap = false) =>
        database.Run("UPDATE sessions SET dig = $2, has_map = $3 WHERE uid = $1", uid, dig?.ToByteArray() ?? [], hasMap);

    /// <summary>Within the change that gives somebody a place in the arena.</summary>
    public void SaveChallengers(int uid, List<int> challengers) => database.Run("UPDATE sessions SET challengers = $2 WHERE uid = $1", uid, string.Join('|', challengers));

    static T? Record<T>(object cell) where T : class, IMessage<T>, new() =>
        cell is byte[] { Length: > 0 } bytes ? new MessageParser<T>(static () => new T()).ParseFrom(bytes) : null;
}
