namespace HomeServer;

/// <summary>The player has risen: the digger's town comes next. The client asks for the rest of the way when it has landed.</summary>
sealed class TreasureFlyDone(Travel travel) : PlayerAnswer<MSG_CG_TREASURE_FLY_DONE>
{
    protected override void Take(Player player, MSG_CG_TREASURE_FLY_DONE ask) => travel.Land(player);
}
