namespace HomeServer;

/// <summary>Whoever played when the server ended can go on when it runs again.</summary>
sealed class Restart(Keepers keepers, Roster roster, Arrival arrival, Travel travel)
{
    public void Restore()
    {
        foreach (var session in keepers.Sessions.All())
        {
            var player = arrival.NewPlayer(session.Account, keepers.Characters.Find(session.Uid)!, new() { Value = session.Token });
            (player.IsRestored, player.Visit, player.Dig) = (true, travel.VisitOf(session), session.Dig == null ? null : DigRun.Of(session.Dig));
            roster.Restore(player);
        }
    }
}
