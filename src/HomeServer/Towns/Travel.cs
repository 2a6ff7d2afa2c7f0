using MapType = ServerModels.Map.MapType;

namespace HomeServer;

/// <summary>Brings players from place to place.</summary>
sealed class Travel(HomeTables tables, Towns towns, LineUps lineUps, Tasks tasks, Sessions sessions, Ladder ladder, HomeClock clock)
{
    /// <summary>What a battle's simulation calls the player; the heroes follow.</summary>
    const int IdInBattle = 1;
    /// <summary>No record of a kept battle has it.</summary>
    const int IdInReplay = 1_000_000;

    /// <summary>Back to where they stood in town. After the first victory the newcomers' town lies behind them.</summary>
    public void ToTown(Player player)
    {
        player.Town.Remove(player);
        if (player.Visit is { } visit) player.Walker.Turn(tables.Row("Dungeon", visit.Zone)?.GetString("DesAngle"));
        EndVisit(player);
        player.Landing = 0;
        if (HasOutgrownTown(player)) Settle(player, towns.First);
        player.Town.Expect(player);
        player.Send(Zone(player.Town.Zone, player.Walker.Position, player.Walker.Id, true));
        // Who took another form in a battle hears of it here.
        if (player.Walker.Looks.HeroId != player.Character.HeroId) player.Town.Renew(player, towns.NextId());
    }

    /// <summary>Whoever is in town already when his first victory is told goes on from there.</summary>
    public void LeaveNewcomers(Player player)
    {
        if (player.Visit == null && HasOutgrownTown(player)) ToTown(player);
    }

    /// <summary>Through a door. The others see them once the client has loaded the place.</summary>
    public bool Through(Player player, int zone)
    {
        if (towns.Find(zone) is not { } town) return false;
        player.Town.Remove(player);
        // A flight may end where it began.
        if (town != player.Town) Settle(player, town);
        ToTown(player);
        return true;
    }

    /// <param name="foe">Whose place in the arena is fought for.</param>
    public ErrorCode ToDungeon(Player player, int id, int foe = 0)
    {
        // Another click, before the first one has shown what it does.
        if (player.Visit is { Reward: null, IsKnown: false }) return ErrorCode.Success;
        if (tables.Row("Zone", id) is not { } zone || zone.GetInt("MapType") == (int)MapType.Map) return ErrorCode.DungeonNotOpen;
        var isReplay = IsReplay(zone);
        if (!isReplay)
        {
            if (tables.Row("Dungeon", id) is not { } dungeon) return ErrorCode.DungeonNotOpen;
            if (!tasks.Reaches(player.Uid, id)) return ErrorCode.DungeonNotOpen;
            if (player.Character.Level < dungeon.GetInt("MinLevel")) return ErrorCode.LevelLimit;
        }
        player.Town.Remove(player);
        EndVisit(player);
        player.Visit = new(id, clock.Now) { Foe = foe, Place = ladder.RankOf(foe), IsReplay = isReplay };
        player.LastVisit = null;
        Enter(player, player.Visit, zone);
        return ErrorCode.Success;
    }

    /// <summary>What the client has heard of it knows for good: a restart won't fetch it back.</summary>
    public void Hear(Player player, int echoes)
    {
        if (player.Visit is { } visit && visit.Hear(echoes)) sessions.Enter(player.Uid, visit.Zone, clock.Date - (int)(clock.Now - visit.Begun), visit.Foe, visit.Place);
    }

    public void EndVisit(Player player)
    {
        if (player.Visit is { IsKnown: true }) sessions.Enter(player.Uid, 0, 0, 0, 0);
        player.Visit = null;
    }

    /// <summary>Where somebody was when the server ended; none in town.</summary>
    public Visit? VisitOf(Session session)
    {
        if (tables.Row("Zone", session.Zone) is not { } zone) return null;
        var visit = new Visit(session.Zone, clock.Now - (clock.Date - session.Begun))
        {
            Foe = session.Foe, Place = session.Place > 0 ? session.Place : ladder.RankOf(session.Foe), IsReplay = IsReplay(zone), Reward = session.Reward,
        };
        visit.Hear(0);
        return visit;
    }

    /// <summary>To where a client is that lost its link. It may have missed the last way, or the end of a flight.</summary>
    public void Return(Player player)
    {
        if (player.Visit is { } visit)
        {
            if (!visit.IsKnown) Enter(player, visit, tables.Row("Zone", visit.Zone)!);
        }
        else if (player.Landing > 0) Land(player);
        else if (!player.Town.Has(player) || !player.Town.ShowAgain(player)) ToTown(player);
    }

    /// <summary>Whoever has risen must land: if nowhere else, where they were.</summary>
    public void Land(Player player)
    {
        if (player.Landing == 0 || !player.Town.Has(player)) return;
        if (!Through(player, player.Landing))
        {
            player.Flight = null;
            ToTown(player);
        }
    }

    void Enter(Player player, Visit visit, Data zone)
    {
        player.Send(Zone(visit.Zone, new(zone.GetFloat("BeginPosX"), zone.GetFloat("BeginPosY")), visit.IsReplay ? IdInReplay : IdInBattle, false));
        // In the same write: the battle must have begun before the client reports the loaded map.
        if (!visit.IsReplay) player.Send(lineUps.ForBattle(player.Character));
        if (player.Link is { } link) visit.Enter(link);
    }

    bool HasOutgrownTown(Player player) =>
        player.Town == towns.Newcomers && towns.Newcomers != towns.First && tasks.Of(player.Uid) is not { Id: 1, CurNum: 0 };

    static bool IsReplay(Data zone) => zone.GetInt("MapType") == (int)MapType.VideoPlay;

    static void Settle(Player player, Town town)
    {
        player.Town = town;
        player.Walker = new(player.Walker.Looks, town.Ground) { Speed = player.Walker.Speed, Position = town.Start, Facing = player.Walker.Facing };
    }

    static MSG_GC_ENTER_ZONE Zone(int zone, Vector2 position, int id, bool isVisible) => new()
    {
        MapId = zone, PosX = position.X, PosY = position.Y, InstanceId = id, IsVisable = isVisible,
        MainId = 1, Channel = 1, MinChannel = 1, MaxChannel = 1, Result = (int)ErrorCode.Success,
    };
}
