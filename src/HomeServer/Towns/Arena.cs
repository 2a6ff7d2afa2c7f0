using MapType = ServerModels.Map.MapType;

namespace HomeServer;

/// <summary>Those on the ladder as others see them, and the battles for their places.</summary>
/// <remarks>A battle is fought by the client, from tables. So each foe, a player as well, comes with the heroes of the fight that suits the own strength.</remarks>
sealed class Arena(Keepers keepers, HomeTables tables)
{
    const int Offered = 4;
    /// <summary>Places that a player loses overnight at most.</summary>
    const int Lost = 2;

    /// <summary>The next ones above, the strongest first; for those at the top also the next ones below.</summary>
    public List<int> Offer(int uid) => [.. keepers.Ladder.From(Math.Max(1, keepers.Ladder.RankOf(uid) - Offered)).Where(one => one != uid).Take(Offered)];

    /// <summary>The dungeon in which that foe is fought: of a player, the one nearest to the power of the heroes who were left to defend, without their rings.</summary>
    public Data FightOf(int uid)
    {
        var fights = tables.Rows("ArenaFight");
        if (keepers.Ladder.Person(uid) is { } person) return fights.LastOrDefault(row => row.GetInt("From") <= person.GetInt("Level")) ?? fights.First();
        var power = Left(uid).Sum(hero => keepers.LineUps.PowerOf(hero.Id, LineUps.LevelOf(hero)));
        return fights.MinBy(row => Math.Abs(HeroesOf(row).Sum(hero => keepers.LineUps.PowerOf(hero, row.GetInt("HeroLevel"))) - power))!;
    }

    public CHALLENGER_INFO Describe(int uid)
    {
        var team = TeamOf(uid);
        var reply = new CHALLENGER_INFO
        {
            BaseInfo = Base(uid), Rank = keepers.Ladder.RankOf(uid), IsRobot = uid < 0,
            Defensive = { team.Select(hero => hero.Id) }, DefPoses = { team.Select(hero => hero.Defence) }, DefensivePower = PowerOf(uid, team),
        };
        reply.BaseInfo.BattlePower = reply.DefensivePower;
        return reply;
    }

    /// <summary>Whom one meets there.</summary>
    public List<Hero> TeamOf(int uid)
    {
        var fight = FightOf(uid);
        // Their own hero leads, and is as far ahead as they are.
        var person = keepers.Ladder.Person(uid);
        int leader = person?.GetInt("HeroId") ?? 0, ahead = person == null ? 0 : person.GetInt("Level") - fight.GetInt("From");
        var level = fight.GetInt("HeroLevel");
        return [.. HeroesOf(fight).OrderByDescending(hero => hero == leader).Select((hero, i) => new Hero(hero, hero == leader ? level + ahead : level, 0, i + 1, 0))];
    }

    public WORSHIP_SHOW_MODEL[] Statues(int camp) => [.. keepers.Ladder.Leaders(camp).Select((uid, i) => Statue(uid, camp, i + 1))];

    /// <summary>Who stands in stone now. Clients set up statues with their next loading.</summary>
    public void Tell(Roster roster)
    {
        foreach (var camp in (int[])[1, 2])
        {
            var record = new MSG_ZGC_CAMP_WORSHIP_SHOW_UPDATE { Camp = camp, Worships = { Statues(camp) } };
            foreach (var player in roster.Players) player.Send(record);
        }
    }

    /// <summary>Whoever was overtaken hears of it once, as soon as they are there.</summary>
    public void TellLostPlace(Player player)
    {
        if (player.Link == null || keepers.Ladder.LostPlaceOf(player.Uid) is not (> 0 and var old)) return;
        if (keepers.Database.Change(() => keepers.Ladder.ForgetLostPlace(player.Uid)))
            player.Send(new MSG_ZGC_CHALLENGER_RANK_CHANGE { PcUid = player.Uid, OldRank = old, NewRank = keepers.Ladder.RankOf(player.Uid) });
    }

    /// <summary>While a player sleeps, people of the town climb past, unless the team that defends is the stronger one.</summary>
    public void FallBehind(int uid)
    {
        var ladder = keepers.Ladder;
        for (var lost = 0; lost < Lost && ladder.RankOf(uid) is > 0 and var place; lost++)
        {
            if (ladder.From(place + 1).FirstOrDefault() is not (< 0 and var next) || Describe(next).DefensivePower < Describe(uid).DefensivePower) return;
            ladder.Take(next, place);
        }
    }

    /// <summary>Within the change that pays for the battle.</summary>
    public MSG_ZGC_CHALLENGE_RESULT Settle(int uid, int place, bool isWon)
    {
        var old = keepers.Ladder.RankOf(uid);
        var isChanged = isWon && keepers.Ladder.Take(uid, place);
        return new() { PcUid = uid, OldRank = old, NewRank = keepers.Ladder.RankOf(uid), IsChange = isChanged };
    }

    /// <summary>What tasks call a battle.</summary>
    public static int TypeOf(Visit visit, Data? zone) => visit.Foe != 0 ? (int)MapType.Arena : zone?.GetInt("MapType") ?? 0;

    WORSHIP_SHOW_MODEL Statue(int uid, int camp, int rank)
    {
        var who = Base(uid);
        return new()
        {
            PcUid = uid, Name = who.Name, Camp = camp, Rank = rank, HeroId = who.HeroId, GodType = who.GodType, Level = who.Level,
            BattlePower = Describe(uid).DefensivePower, Icon = rank,
        };
    }

    static IEnumerable<int> HeroesOf(Data fight) => StringSplit.GetArray("|", fight.GetString("Heroes")).Select(Parse.ToInt);

    /// <summary>Of a player the own heroes count, whoever stands for them in the fight.</summary>
    int PowerOf(int uid, List<Hero> team)
    {
        if (uid > 0) return Left(uid).Sum(hero => keepers.LineUps.PowerOf(uid, hero));
        var rings = StringSplit.GetArray("|", FightOf(uid).GetString("RingYears")).Select(Parse.ToInt).ToList();
        return team.Sum(hero => keepers.LineUps.PowerOf(hero, rings));
    }

    /// <summary>The heroes whom a player has left to defend, or else the team.</summary>
    IEnumerable<Hero> Left(int uid)
    {
        var all = keepers.Heroes.Of(uid);
        return all.Exists(hero => hero.Defence > 0) ? all.Where(hero => hero.Defence > 0) : all.Where(hero => hero.Place > 0);
    }

    PLAYER_BASE_INFO Base(int uid)
    {
        if (keepers.Ladder.Person(uid) is { } row)
            return new()
            {
                Uid = uid, Name = row.Name, Sex = row.GetInt("Sex"), Level = row.GetInt("Level"), HeroId = row.GetInt("HeroId"), GodType = HomeTables.LooksOf(row),
                MainId = 1, Camp = keepers.Ladder.CampOf(uid),
            };
        var one = keepers.Characters.Find(uid)!;
        return new() { Uid = uid, Name = one.Name, Sex = one.Sex, Level = one.Level, HeroId = one.HeroId, MainId = 1, Camp = keepers.Ladder.CampOf(uid) };
    }
}
