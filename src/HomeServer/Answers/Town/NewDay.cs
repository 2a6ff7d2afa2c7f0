namespace HomeServer;

/// <summary>Whoever plays at midnight hears of the new day: there is another map, another free card, and the leaders thank for bows again.</summary>
sealed class NewDay(Keepers keepers, Roster roster, TreasureMaps maps, Worship worship, HomeClock clock)
{
    int day = clock.Day;

    public void Step()
    {
        if (clock.Day == day) return;
        day = clock.Day;
        foreach (var player in roster.Players.Where(static player => player.Link != null))
        {
            if (maps.Greet(player)) keepers.Purse.Tell(player, [TreasureMaps.One]);
            player.Send(keepers.Characters.FreeDraws(player.Uid, clock));
            player.Send(worship.Describe(player.Uid));
        }
    }
}
