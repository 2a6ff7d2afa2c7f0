namespace HomeServer;

/// <summary>Who plays, and what they have begun.</summary>
/// <param name="Token">0 once they have stayed away too long to go on: they log in anew, and only what they had begun still counts.</param>
/// <param name="Zone">The dungeon where they are; 0 in town.</param>
/// <param name="Begun">Seconds since 1970.</param>
/// <param name="Reward">None until the battle there was paid for.</param>
/// <param name="Dig">What lies in the ground of the digging game, while they dig.</param>
sealed record Session(int Uid, Account Account, int Token, int Zone, int Begun, int Foe, MSG_ZGC_DUNGEON_REWARD? Reward, MSG_ZGC_SHOVEL_GAME_START? Dig);

/// <summary>They outlive the server, so that a restart costs no more than a link that breaks.</summary>
sealed class Sessions(Database database)
{
    public List<Session> All() => database.Read(
        "SELECT uid, accounts.id, accounts.name, token, sessions.zone, begun, foe, reward, dig FROM sessions JOIN characters USING(uid) JOIN accounts ON accounts.id = account",
        row => new Session(row.GetInt32(0), new(row.GetString(2), [], "") { Id = row.GetInt32(1) }, row.GetInt32(3), row.GetInt32(4), row.GetInt32(5), row.GetInt32(6),
            Record<MSG_ZGC_DUNGEON_REWARD>(row[7]), Record<MSG_ZGC_SHOVEL_GAME_START>(row[8])));

    public void Begin(int uid, int token) => database.Change(() => database.Run("INSERT OR REPLACE INTO sessions(uid, token) VALUES($1, $2)", uid, token));
    public void Void(int uid) => database.Change(() => database.Run("UPDATE sessions SET token = 0 WHERE uid = $1", uid));
    public void End(IEnumerable<int> uids) => database.Change(() =>
    {
        foreach (var uid in uids) database.Run("DELETE FROM sessions WHERE uid = $1", uid);
    });

    /// <param name="zone">0 for the town.</param>
    public void Enter(int uid, int zone, int begun, int foe) =>
        database.Change(() => database.Run("UPDATE sessions SET zone = $2, begun = $3, foe = $4, reward = '' WHERE uid = $1", uid, zone, begun, foe));

    /// <summary>Within the change that pays.</summary>
    public void SaveReward(int uid, IMessage reward) => database.Run("UPDATE sessions SET reward = $2 WHERE uid = $1", uid, reward.ToByteArray());

    /// <summary>Within the change that spends a map, or pays.</summary>
    public void SaveDig(int uid, IMessage? dig) => database.Run("UPDATE sessions SET dig = $2 WHERE uid = $1", uid, dig?.ToByteArray() ?? []);

    static T? Record<T>(object cell) where T : class, IMessage<T>, new() => cell is byte[] { Length: > 0 } bytes ? new MessageParser<T>(static () => new T()).ParseFrom(bytes) : null;
}
