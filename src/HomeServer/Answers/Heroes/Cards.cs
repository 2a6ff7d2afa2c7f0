using ServerModels;

namespace HomeServer;

/// <summary>Who may still come, and what a known hero brings along.</summary>
sealed class Cards(Keepers keepers, HomeTables tables)
{
    const int Older = 3;

    /// <summary>How many fragments make a hero.</summary>
    public int FragmentsOf(int hero) => tables.Row("HeroCard", hero)?.GetInt("HeroFragment") ?? 0;

    /// <summary>Heroes whom a card can still bring.</summary>
    public List<int> ToDraw(Player player)
    {
        var known = keepers.Heroes.Of(player.Uid).Select(hero => hero.Id);
        return [.. tables.Rows("HeroNature").Select(row => row.ID).Except(known).Where(hero => hero != ByPages(player))];
    }

    /// <summary>Tables name hero 0 for fragments of the one whom the player is to compose. Once there are enough, no more come, and no rings that all have outgrown.</summary>
    public List<Reward> Choose(Player player, List<Reward> rewards)
    {
        var composed = ByPages(player);
        var isDone = composed == 0 || keepers.Heroes.Find(player.Uid, composed) != null
            || keepers.Goods.Of(player.Uid).Exists(one => (one.Type, one.Id) == (RewardType.HeroFragment, composed) && one.Number >= FragmentsOf(composed));
        return [.. rewards
            .Where(one => IsOpen(one) ? !isDone : one.Type != RewardType.SoulRing || IsOfUse(player.Uid, one.Number))
            .Select(one => IsOpen(one) ? one with { Id = composed } : one)];
    }

    /// <summary>Whether anybody could absorb a ring of that age.</summary>
    bool IsOfUse(int uid, int year)
    {
        var worn = keepers.Rings.Of(uid).Where(ring => ring.IsWorn).ToLookup(ring => ring.Hero);
        return keepers.Heroes.Of(uid).Exists(hero => worn[hero.Id].Count() < SoulRingModel.Places || worn[hero.Id].Any(ring => ring.Year < year));
    }

    /// <summary>What each of the player's heroes could bring; nothing of those whose rings are as old as rings get.</summary>
    public List<(int Hero, Reward Ring)> RingsToDraw(int uid)
    {
        var rings = keepers.Rings.Of(uid).ToLookup(ring => ring.Hero);
        List<(int, Reward)> all = [];
        foreach (var hero in keepers.Heroes.Of(uid))
            if (RingFor(hero.Id, rings[hero.Id]) is { } ring) all.Add((hero.Id, ring));
        return all;
    }

    /// <summary>His next ring; when all places are taken, an older one for the youngest.</summary>
    Reward? RingFor(int hero, IEnumerable<Ring> rings)
    {
        var own = rings.OrderByDescending(ring => ring.Year).Take(SoulRingModel.Places).ToList();
        if (own.Count < SoulRingModel.Places) return Reward.Read(tables.Row("HeroRing", hero)?.GetString("Rings"))[own.Count];
        var most = tables.Row("SoulRing", own[^1].Kind)?.GetInt("MaxYear") ?? own[^1].Year;
        return own[^1].Year < most ? new(RewardType.SoulRing, own[^1].Kind, (int)Math.Min((long)own[^1].Year * Older, most)) : null;
    }

    static bool IsOpen(Reward one) => one is { Type: RewardType.HeroFragment, Id: 0 };

    /// <summary>The one whom cards never bring; 0 if there is none.</summary>
    int ByPages(Player player) => Math.Max(0, tables.Newcomer(player.Character.Job, player.Character.Sex)?.GetInt("ByPages") ?? 0);
}
