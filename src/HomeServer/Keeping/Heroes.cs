using Microsoft.Data.Sqlite;

namespace HomeServer;

/// <param name="Place">In the line-up; 0 for those who stay at home.</param>
/// <param name="Defence">Place among those who defend the one in the arena.</param>
/// <param name="Resonance">Which of the resonance grids; 0 for none.</param>
sealed record Hero(int Id, int Level, int Place, int Defence, int Resonance);

/// <summary>Who stands by whom.</summary>
sealed class Heroes(Database database)
{
    public List<Hero> Of(int uid) =>
        database.Read("SELECT hero, level, place, defence, resonance FROM heroes WHERE uid = $1 ORDER BY place = 0, place, hero", Read, uid);

    public Hero? Find(int uid, int id) => Of(uid).Find(hero => hero.Id == id);

    /// <remarks>Whoever comes late has learned as much as the others.</remarks>
    public void Add(int uid, Hero hero) => database.Run(
        "INSERT INTO heroes(uid, hero, level, place) VALUES($1, $2, max($3, (SELECT level FROM characters WHERE uid = $1)), $4) ON CONFLICT DO NOTHING",
        uid, hero.Id, hero.Level, hero.Place);

    public void Save(int uid, Hero hero) => database.Run("UPDATE heroes SET level = $3, place = $4, defence = $5, resonance = $6 WHERE uid = $1 AND hero = $2",
        uid, hero.Id, hero.Level, hero.Place, hero.Defence, hero.Resonance);

    static Hero Read(SqliteDataReader row) => new(row.GetInt32(0), row.GetInt32(1), row.GetInt32(2), row.GetInt32(3), row.GetInt32(4));
}
