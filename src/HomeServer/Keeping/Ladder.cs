namespace HomeServer;

/// <summary>Who stands above whom in the arena: uids of players, and below 0 the people of the tables, who hold its places until somebody overtakes them.</summary>
sealed class Ladder
{
    /// <summary>Places that a player loses overnight.</summary>
    const int Lost = 2;

    readonly Database database;
    readonly Dictionary<int, Data> people;

    public Ladder(Database database, HomeTables tables)
    {
        this.database = database;
        // Who lives elsewhere doesn't come for it.
        people = tables.Rows("CampLeader").Concat(tables.Rows("Townsfolk").Where(row => row.Get("Zone") == null)).OrderByDescending(row => row.GetInt("Level")).ToDictionary(row => -row.ID);
        database.Change(() =>
        {
            foreach (var uid in people.Keys) Join(uid);
        });
    }

    /// <summary>The first comes first.</summary>
    public List<int> All() => [.. database.Read("SELECT uid FROM ladder ORDER BY place", row => row.GetInt32(0)).Where(uid => uid > 0 || people.ContainsKey(uid))];

    /// <summary>None for a player.</summary>
    public Data? Person(int uid) => people.GetValueOrDefault(uid);

    public int CampOf(int uid) => Person(uid)?.GetInt("Camp") is > 0 and var camp ? camp : 1 + Math.Abs(uid) % 2;

    /// <summary>The statues of one camp.</summary>
    public List<int> Leaders(int camp) => [.. All().Where(uid => CampOf(uid) == camp).Take(3)];

    /// <summary>Takes the last place, unless they have one.</summary>
    public void Join(int uid) => database.Run("INSERT OR IGNORE INTO ladder(uid, place) SELECT $1, coalesce(max(place), 0) + 1 FROM ladder", uid);

    /// <returns>Whether the foe stood above and now has the winner's place.</returns>
    public bool Overtake(int winner, int foe)
    {
        var (mine, theirs) = (PlaceOf(winner), PlaceOf(foe));
        if (theirs == 0 || mine <= theirs) return false;
        Put(winner, theirs);
        Put(foe, mine);
        return true;
    }

    /// <summary>While a player sleeps, people of the town climb past.</summary>
    public void FallBehind(int uid)
    {
        var all = All();
        for (var i = all.IndexOf(uid); i >= 0 && i + 1 < all.Count && i < all.IndexOf(uid) + Lost && all[i + 1] < 0; i++) Overtake(all[i + 1], uid);
    }

    long PlaceOf(int uid) => database.Number("SELECT place FROM ladder WHERE uid = $1", uid);
    void Put(int uid, long place) => database.Run("UPDATE ladder SET place = $2 WHERE uid = $1", uid, place);
}
