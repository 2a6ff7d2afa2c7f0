/*
 * Offers a list of arena opponents: players with a stored defence first, and rows of the Townsfolk
 * table for what is still missing. Known and Townsman each build an entry, both by way of Base,
 * and Take numbers them once the list is complete.
 */
namespace HomeServer;

/// <summary>Other players who left a defence in the arena, then people of the town.</summary>
sealed class GetArenaChallengers(Characters characters, Heroes heroes, LineUps lineUps, HomeTables tables) : PlayerAnswer<MSG_CG_GET_ARENA_CHALLENGERS>
{
    const int Offered = 4;

    protected override void Take(Player player, MSG_CG_GET_ARENA_CHALLENGERS ask)
    {
        var reply = new MSG_ZGC_GET_ARENA_CHALLENGERS { Result = (int)ErrorCode.Success, Rank = Offered + 1 };
        reply.List.Add(characters.WithDefence(player.Uid, Offered).Select(Known));
        // Counts what the line before has added: after three players one townsman follows, after
        // four none.
        reply.List.Add(tables.Rows("Townsfolk").Take(Offered - reply.List.Count).Select(Townsman));
        // Index and rank are only positions in this list, counted from 1.
        for (var i = 0; i < reply.List.Count; i++) reply.List[i].Index = reply.List[i].Rank = i + 1;
        player.Send(reply);
    }

    CHALLENGER_INFO Known(Character character)
    {
        // Heroes and their poses are both read from this one list, so entries at the same index
        // belong together.
        var defence = heroes.Of(character.Uid).Where(hero => hero.Defence > 0).ToList();
        return new()
        {
            BaseInfo = Base(character.Uid, character.Name, character.Sex, character.Level, character.HeroId),
            Defensive = { defence.Select(hero => hero.Id) }, DefPoses = { defence.Select(hero => hero.Defence) },
            DefensivePower = defence.Sum(hero => lineUps.PowerOf(hero.Id, hero.Level)),
        };
    }

    /// <summary>
    /// The negated row ID serves as uid: row 7 becomes -7, apart from all uids above 0. His only
    /// hero is the whole defence.
    /// </summary>
    CHALLENGER_INFO Townsman(Data row)
    {
        var (hero, level) = (row.GetInt("HeroId"), row.GetInt("Level"));
        return new()
        {
            BaseInfo = Base(-row.ID, row.Name, row.GetInt("Sex"), level, hero), IsRobot = true,
            Defensive = { hero }, DefPoses = { 1 }, DefensivePower = lineUps.PowerOf(hero, level),
        };
    }

    /// <summary>
    /// BattlePower counts just the hero who is shown, while DefensivePower sums up all defenders.
    /// </summary>
    PLAYER_BASE_INFO Base(int uid, string name, int sex, int level, int hero) =>
        new() { Uid = uid, Name = name, Sex = sex, Level = level, HeroId = hero, MainId = 1, BattlePower = lineUps.PowerOf(hero, level) };
}
