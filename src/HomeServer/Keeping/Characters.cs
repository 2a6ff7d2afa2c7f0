using Microsoft.Data.Sqlite;

namespace HomeServer;

sealed class Characters(Database database)
{
    const string Columns = "SELECT uid, name, job, sex, level, hero, zone, x, y, guide, main_line, created FROM characters ";
    const string OfName = "WHERE account IN ($1, $2) ORDER BY name = $3 DESC, played DESC, uid DESC";

    /// <summary>All whom the player's name opens. The one who bears it comes first, then the one played last.</summary>
    public List<Character> Of(Account account) => database.Read(Columns + OfName, Read, account.Id, account.OtherId, account.Name);

    /// <summary>
    /// All whom the player has, by whatever names he came. The first of <see cref="Of"/> comes first, and beginners come last:
    /// the screen shows only some, and nobody can be removed.
    /// </summary>
    public List<Character> OfOwner(Account account) => database.Read(Columns + $"""
        WHERE account IN ($1, $2) OR account IN (SELECT id FROM accounts WHERE owner = $4)
        ORDER BY uid = (SELECT uid FROM characters {OfName} LIMIT 1) DESC, level > 1 DESC, account IN ($1, $2) DESC, played DESC, uid DESC
        """, Read, account.Id, account.OtherId, account.Name, account.Owner);

    public Character? Find(int uid) => database.Read(Columns + "WHERE uid = $1", Read, uid).FirstOrDefault();

    public bool IsTaken(string name) => database.Number("SELECT 1 FROM characters WHERE name = $1", name) > 0;

    /// <param name="character">Without a uid yet.</param>
    public Character Add(int account, Character character)
    {
        database.Run("INSERT INTO characters(account, name, job, sex, level, hero, zone, x, y, created) VALUES($1, $2, $3, $4, $5, $6, $7, $8, $9, $10)",
            account, character.Name, character.Job, character.Sex, character.Level, character.HeroId, character.Zone,
            character.Position.X, character.Position.Y, character.Created);
        return character with { Uid = (int)database.Number("SELECT last_insert_rowid()") };
    }

    public void SavePosition(Character character) => database.Run("UPDATE characters SET zone = $2, x = $3, y = $4 WHERE uid = $1",
        character.Uid, character.Zone, character.Position.X, character.Position.Y);

    public void SaveProgress(Character character) => database.Run("UPDATE characters SET hero = $2, guide = $3, main_line = $4 WHERE uid = $1",
        character.Uid, character.HeroId, character.GuideId, character.MainLineId);

    /// <summary>0 for a new character.</summary>
    public int LastPlayed(int uid) => (int)database.Number("SELECT played FROM characters WHERE uid = $1", uid);
    public void SavePlayed(int uid, int date) => database.Run("UPDATE characters SET played = $2 WHERE uid = $1", uid, date);

    /// <param name="day">Counted since 1970. Any other than the last one counts: a clock that was wrong for a while costs nothing.</param>
    /// <returns>False when that day's was taken already.</returns>
    public bool TakeFreeDraw(int uid, int day) => database.Run("UPDATE characters SET drawn = $2 WHERE uid = $1 AND drawn <> $2", uid, day) == 1;

    /// <summary>How many of today's were taken, and when there is the next one.</summary>
    public MSG_ZGC_COUNTER_INFO FreeDraws(int uid, HomeClock clock) => new()
    {
        Counters =
        {
            new ZGC_COUNTER
            {
                CounterType = (int)CounterType.RareDrawFreeCount, NextTime = clock.NextDay,
                CounterCount = (int)database.Number("SELECT drawn = $2 FROM characters WHERE uid = $1", uid, clock.Day),
            },
        },
    };

    /// <inheritdoc cref="TakeFreeDraw"/>
    public bool TakeDailyMap(int uid, int day) => database.Run("UPDATE characters SET mapped = $2 WHERE uid = $1 AND mapped <> $2", uid, day) == 1;

    /// <summary>As in "2031-05-09"; empty while nobody knows it.</summary>
    public string BirthdayOf(int uid) => database.Read("SELECT birthday FROM characters WHERE uid = $1", row => row.GetString(0), uid).FirstOrDefault("");
    public void SaveBirthday(int uid, string birthday) => database.Run("UPDATE characters SET birthday = $2 WHERE uid = $1", uid, birthday);

    static Character Read(SqliteDataReader row) => new(row.GetInt32(0), row.GetString(1), row.GetInt32(2), row.GetInt32(3), row.GetInt32(4), row.GetInt32(5))
    {
        Zone = row.GetInt32(6),
        Position = new(row.GetFloat(7), row.GetFloat(8)),
        GuideId = row.GetInt32(9),
        MainLineId = row.GetInt32(10),
        Created = row.GetInt32(11),
    };
}
