namespace HomeServer;

/// <summary>The grids in which heroes stand to grow with the others.</summary>
sealed class Resonance(HomeTables tables, Heroes heroes)
{
    /// <param name="grid">Where the hero stood or stands now.</param>
    public ErrorCode Set(int uid, int id, bool isIn, out int grid)
    {
        grid = 0;
        var all = heroes.Of(uid);
        if (all.Find(hero => hero.Id == id) is not { } chosen) return ErrorCode.HeroNotExist;
        if (isIn == chosen.Resonance > 0) return isIn ? ErrorCode.Already : ErrorCode.HeroStateError;
        grid = isIn ? Enumerable.Range(1, tables.HeroConfig("ResonanceCount")).FirstOrDefault(free => all.TrueForAll(hero => hero.Resonance != free)) : chosen.Resonance;
        if (grid == 0) return ErrorCode.MaxCount;
        heroes.Save(uid, chosen with { Resonance = isIn ? grid : 0 });
        return ErrorCode.Success;
    }
}
