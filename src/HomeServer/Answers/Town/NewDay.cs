namespace HomeServer;

/// <summary>Whoever plays at midnight hears of the new day: there is another map, another free card, and the leaders thank for bows again.</summary>
sealed class NewDay(Roster roster, Arrival arrival, Purse purse, TreasureMaps maps, Worship worship, HomeClock clock)
{
    int day = clock.Day;

    public void Step()
    {
        if (clock.Day == day) return;
        day = clock.Day;
        foreach (var player in roster.Players)
        {
            if (maps.Greet(player)) purse.Tell(player, [TreasureMaps.One]);
            player.Send(arrival.Counter(player));
            player.Send(worship.Describe(player.Uid));
        }
    }
}
