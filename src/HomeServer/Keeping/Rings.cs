using Microsoft.Data.Sqlite;

namespace HomeServer;

/// <param name="Kind">Row of the table "SoulRing".</param>
/// <param name="Hero">Who wears it, or alone may; 0 when anybody may.</param>
/// <param name="Place">From 1; 0 while nobody has begun to absorb it.</param>
/// <param name="IsWorn">Its absorption has ended.</param>
sealed record Ring(int Id, int Kind, int Year, int Hero, int Place, bool IsWorn)
{
    public (uint High, uint Low) Uid => ((uint)Id, (uint)Kind);

    public MSG_ZGC_ITEM_SOULRING ToRecord(bool isGone = false) => new()
    {
        UidHigh = Uid.High, UidLow = Uid.Low, Id = Kind, PileNum = 1, Level = 1, Year = Year, EquipedHeroId = Hero, Position = Place, Delete = isGone,
        AbsorbState = (int)(Place > 0 && !IsWorn ? SoulRingAbsorbState.OnAbsort : SoulRingAbsorbState.Deafult),
    };
}

/// <summary>The rings that heroes wear, and those that wait for one.</summary>
sealed class Rings(Database database)
{
    /// <summary>Of one player, beside those that heroes wear. All are looked through again and again, so without end they would cost others time.</summary>
    const int MostSpare = 1000;

    public List<Ring> Of(int uid) => database.Read("SELECT id, kind, year, hero, place, worn FROM rings WHERE uid = $1 ORDER BY id", Read, uid);

    /// <summary>What a hero wears, place by place.</summary>
    public List<Ring> WornBy(int uid, int hero) => [.. Of(uid).Where(ring => ring.IsWorn && ring.Hero == hero).OrderBy(ring => ring.Place)];

    /// <remarks>The weakest make room.</remarks>
    public void Add(int uid, int kind, int year, int hero = 0)
    {
        database.Run("INSERT INTO rings(uid, kind, year, hero) VALUES($1, $2, $3, $4)", uid, kind, year, hero);
        database.Run("DELETE FROM rings WHERE id IN (SELECT id FROM rings WHERE uid = $1 AND place = 0 ORDER BY year DESC, id DESC LIMIT -1 OFFSET $2)", uid, MostSpare);
    }

    public void Save(Ring ring) => database.Run("UPDATE rings SET hero = $2, place = $3, worn = $4 WHERE id = $1", ring.Id, ring.Hero, ring.Place, ring.IsWorn ? 1 : 0);

    public void Remove(Ring ring) => database.Run("DELETE FROM rings WHERE id = $1", ring.Id);

    static Ring Read(SqliteDataReader row) => new(row.GetInt32(0), row.GetInt32(1), row.GetInt32(2), row.GetInt32(3), row.GetInt32(4), row.GetInt32(5) == 1);
}
