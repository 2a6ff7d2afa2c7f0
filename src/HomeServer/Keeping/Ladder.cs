namespace HomeServer;

/// <summary>Who stands above whom in the arena: uids of players, and below 0 the people of the tables, who hold its places until somebody overtakes them.</summary>
sealed class Ladder
{
    /// <summary>Of all players, so that friends can bow to each other. The people of the tables have both.</summary>
    const int PlayersCamp = 2;

    readonly Database database;
    readonly Dictionary<int, Data> people;

    public Ladder(Database database, HomeTables tables)
    {
        this.database = database;
        // Who lives elsewhere doesn't come for it.
        people = tables.Rows("CampLeader").Concat(tables.Rows("Townsfolk").Where(row => row.Get("Zone") == null))
            .OrderByDescending(row => row.GetInt("Level")).ToDictionary(row => -row.ID);
        database.Change(() =>
        {
            foreach (var uid in database.Read("SELECT uid FROM ladder WHERE uid < 0", row => row.GetInt32(0)))
                if (!people.ContainsKey(uid)) Leave(uid);
            foreach (var uid in people.Keys) Join(uid);
        });
    }

    /// <summary>Those from that place on, read one by one as they are needed: thousands may stand below.</summary>
    public IEnumerable<int> From(int place)
    {
        for (; At(place) is not 0 and var uid; place++) yield return uid;
    }

    /// <summary>From 1; 0 for whoever has none.</summary>
    public int RankOf(int uid) => (int)database.Number("SELECT place FROM ladder WHERE uid = $1", uid);

    /// <summary>None for a player.</summary>
    public Data? Person(int uid) => people.GetValueOrDefault(uid);

    public int CampOf(int uid) => uid > 0 ? PlayersCamp : Person(uid)?.GetInt("Camp") is > 0 and var camp ? camp : 1 + -uid % 2;

    /// <summary>The statues of one camp.</summary>
    public List<int> Leaders(int camp) => [.. From(1).Where(uid => CampOf(uid) == camp).Take(3)];

    /// <summary>Takes the last place, unless they have one.</summary>
    public void Join(int uid) => database.Run("INSERT OR IGNORE INTO ladder(uid, place) VALUES($1, (SELECT coalesce(max(place), 0) + 1 FROM ladder))", uid);

    /// <returns>Whether the place is above the winner's. Whoever has it now gets his.</returns>
    public bool Take(int winner, int place)
    {
        var (mine, loser) = (RankOf(winner), At(place));
        if (loser == 0 || mine <= place) return false;
        Put(winner, place);
        Put(loser, mine);
        database.Run("UPDATE ladder SET before = $2 WHERE uid = $1 AND before = 0", loser, place);
        return true;
    }

    /// <summary>The place that somebody had before others took it, if nobody has told them yet; else 0.</summary>
    public int LostPlaceOf(int uid) => (int)database.Number("SELECT before FROM ladder WHERE uid = $1 AND before <> place", uid);
    public void ForgetLostPlace(int uid) => database.Run("UPDATE ladder SET before = 0 WHERE uid = $1", uid);

    /// <returns>Who has that place; 0 for nobody.</returns>
    public int At(int place) => (int)database.Number("SELECT uid FROM ladder WHERE place = $1", place);

    /// <summary>Those below move up.</summary>
    void Leave(int uid)
    {
        var place = RankOf(uid);
        database.Run("DELETE FROM ladder WHERE uid = $1", uid);
        database.Run("UPDATE ladder SET place = place - 1 WHERE place > $1", place);
    }

    void Put(int uid, int place) => database.Run("UPDATE ladder SET place = $2 WHERE uid = $1", uid, place);
}
