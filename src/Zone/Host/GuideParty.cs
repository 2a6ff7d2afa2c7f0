/*
 * Builds a ready party from table rows and hands it to a player. Join gets the list from Heroes,
 * makes the first hero the player's own, then passes on heroes, soul rings and positions. Heroes
 * picks the dungeon's rows and has Hero turn each into a HeroInfo, with AddRing parsing the rings.
 * Bad rings and repeated heroes are logged and left out, so the rest of the party still comes
 * through.
 */
using DataProperty;

namespace ZoneServerLib;

/// <summary>The heroes that the table "GuideBattleHero" gives to a dungeon, for battles without a server.</summary>
public static class GuideParty
{
    /// <summary>
    /// Each name is also the column that Hero reads, so an entry here needs a column of the same
    /// name.
    /// </summary>
    static readonly NatureType[] ownNatures =
    [
        NatureType.PRO_MAX_HP, NatureType.PRO_ATK, NatureType.PRO_DEF, NatureType.PRO_HIT, NatureType.PRO_FLEE,
        NatureType.PRO_CRI, NatureType.PRO_RES, NatureType.PRO_IMP, NatureType.PRO_ARM,
    ];

    /// <param name="strength">Factor on the heroes' attributes.</param>
    /// <returns>Whether the table has heroes for the dungeon; the first one is the player's own.</returns>
    public static bool Join(PlayerChar player, int dungeonId, double strength = 1)
    {
        var heroes = Heroes(dungeonId, 0, int.MaxValue, strength);
        if (heroes.Count == 0) return false;
        player.HeroId = heroes[0].Id;
        player.InitHero(heroes);
        foreach (var hero in heroes)
            foreach (var (id, ring) in hero.GetSoulRingInfo())
                player.SoulRingManager.AddSoulRing(hero.Id, id, ring.Item1, ring.Item2, ring.Item3);
        player.HeroMng.InitHeroPos(heroes.ConvertAll(hero => CShapeCustomExtend.Tuple.Create(0, hero.Id, hero.Pos)));
        return true;
    }

    /// <param name="playerHero">Takes the place of hero 0.</param>
    /// <param name="most">How many the dungeon takes.</param>
    public static List<HeroInfo> Heroes(int dungeonId, int playerHero, int most, double strength = 1)
    {
        List<HeroInfo> heroes = [];
        // A dungeon can borrow another's party. Only one step is followed: if 7 points to 5 and 5
        // to 3, dungeon 7 gets the rows of 5.
        if (DataListManager.Inst.GetData("Dungeon", dungeonId)?.GetInt("PartyOf") is > 0 and var other) dungeonId = other;
        foreach (var row in (IEnumerable<Data>?)DataListManager.Inst.GetDataList("GuideBattleHero")?.AllData.Values ?? [])
        {
            // The cap counts accepted heroes, so a dropped duplicate uses up no place.
            if (row.GetInt("DungeonId") != dungeonId || heroes.Count >= most) continue;
            var hero = Hero(row, playerHero, heroes.Count + 1, strength);
            // The earlier row wins. Row 0 can clash too, once playerHero has taken its place.
            if (heroes.Exists(other => other.Id == hero.Id)) PlatformLog.Warn($"GuideBattleHero {row.ID}: hero {hero.Id} comes twice");
            else heroes.Add(hero);
        }
        return heroes;
    }

    static HeroInfo Hero(Data row, int playerHero, int equipIndex, double strength)
    {
        var id = row.GetInt("HeroId");
        var level = row.GetInt("SoulSkillLevel");
        HeroInfo hero = new() { Id = id == 0 ? playerHero : id, GroVal = 1, Level = level, SoulSkillLevel = level, Pos = row.GetInt("FormationPos"), EquipIndex = equipIndex };
        // The cast cuts off the fraction: 105 at strength 0.5 gives 52.
        foreach (var nature in ownNatures) hero.Nature.SetNatureBaseValue(nature, (long)(row.GetInt(nature.ToString()) * strength));
        // Looked up by hero.Id, not the row's id, so a replaced hero 0 gets the speeds of its own
        // card.
        var card = DataListManager.Inst.GetData("HeroCard", hero.Id);
        // Speed starts at the out-of-battle value, or 0 without a card.
        hero.Nature.SetNatureBaseValue(NatureType.PRO_SPD, card?.GetInt("PRO_RUN_OUT_BATTLE") ?? 0);
        hero.Nature.SetNatureBaseValue(NatureType.PRO_RUN_IN_BATTLE, card?.GetInt("PRO_RUN_IN_BATTLE") ?? 0);
        hero.Nature.SetNatureBaseValue(NatureType.PRO_RUN_OUT_BATTLE, card?.GetInt("PRO_RUN_OUT_BATTLE") ?? 0);
        foreach (var ring in Split(row.GetString("SoulRing"))) AddRing(hero, ring);
        foreach (var bone in Split(row.GetString("SoulBone"))) hero.AddSoulBoneInfo(Parse.ToInt(bone));
        return hero;
    }

    /// <param name="text">As id:level:position:year.</param>
    static void AddRing(HeroInfo hero, string text)
    {
        // Needs exactly four parts and a numeric id; otherwise only this ring is lost, not the
        // hero.
        if (text.Split(':') is not [var id, var level, var place, var year] || !Parse.TryLong(id, out var ring))
        {
            PlatformLog.Error($"伙伴魂环配置错误：{text}");
            return;
        }
        var position = Parse.ToInt(place);
        if (hero.IsRingPlaceTaken(ring, position)) PlatformLog.Warn($"GuideBattleHero: hero {hero.Id} has two rings at {position}");
        else hero.AddSoulRingInfo(ring, Parse.ToInt(level), position, Parse.ToInt(year));
    }

    static string[] Split(string list) => list == "" ? [] : list.Split("||");
}
