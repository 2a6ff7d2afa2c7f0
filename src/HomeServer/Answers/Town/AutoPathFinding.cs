namespace HomeServer;

/// <summary>Leads a character to somebody, or through a door.</summary>
sealed class AutoPathFinding(HomeTables tables, Travel travel) : PlayerAnswer<MSG_CG_AUTOPATHFINDING>
{
    const string People = "ZoneNPC";

    protected override void Take(Player player, MSG_CG_AUTOPATHFINDING ask)
    {
        if (!player.Town.Has(player)) return;
        // The way to a treasure ends at the digger.
        if ((FindPathType)ask.TargetType == FindPathType.Treasure) ask = new() { TargetId = Parse.ToInt(tables.Config("TreasureDigger")), TargetType = (int)FindPathType.TaskNPC };
        player.Flight = null;
        var zone = ZoneOf(ask);
        // Whoever rises already lands where the last wish leads, also near by.
        if (zone != 0 && (zone != player.Town.Zone || player.Landing != 0))
        {
            (player.Flight, player.Landing) = (ask, zone);
            player.Walker.Halt();
            player.Send(new MSG_ZGC_USE_TASKFLY_ANSWER { HasAnim = true });
            return;
        }
        player.Send(new MSG_ZGC_AUTOPATHFINDING { Result = (int)Lead(player, ask) });
    }

    public ErrorCode Lead(Player player, MSG_CG_AUTOPATHFINDING ask)
    {
        if (tables.Row(TableOf(ask), ask.TargetId) is not { } target) return ErrorCode.TargetNotFind;
        if (target.GetInt("ZoneId") != player.Town.Zone) return ErrorCode.TargetNotFind;
        if (TableOf(ask) == People && target.GetInt("Type") == (int)NPCType.TransferDoor)
            return Pass(player, target.GetString("param"), (FindPathType)ask.TargetType == FindPathType.Npc);
        var goal = new Vector2(target.GetFloat("PosX"), target.GetFloat("PosZ"));
        return player.Town.Lead(player, goal, tables.TalkDistance) ? ErrorCode.Success : ErrorCode.TargetNotFind;
    }

    /// <returns>0 for what has no place.</returns>
    int ZoneOf(MSG_CG_AUTOPATHFINDING goal) => tables.Row(TableOf(goal), goal.TargetId)?.GetInt("ZoneId") ?? 0;

    static string TableOf(MSG_CG_AUTOPATHFINDING goal) => (FindPathType)goal.TargetType switch
    {
        FindPathType.Npc or FindPathType.TaskNPC => People,
        FindPathType.Goods => "ZoneGoods",
        _ => "",
    };

    // "name:zone" or "name:zone:…", then whatever else the client needs.
    static int Destination(string param) => param.Split("||")[0].Split(':') is [_, var zone, ..] ? Parse.ToInt(zone) : 0;

    /// <param name="isInDoor">Whoever walks in comes out as the door says; whom the map leads there doesn't turn.</param>
    ErrorCode Pass(Player player, string door, bool isInDoor)
    {
        var zone = Destination(door);
        if (player.Character.Level < tables.Row("Zone", zone)?.GetInt("CrossLevelLimit")) return ErrorCode.NotOpen;
        if (isInDoor) player.Walker.Turn(door.Split(':')[^1]);
        return travel.Through(player, zone) ? ErrorCode.Success : ErrorCode.MapClose;
    }
}
