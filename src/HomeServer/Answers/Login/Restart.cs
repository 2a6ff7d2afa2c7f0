namespace HomeServer;

/// <summary>Whoever played when the server ended can go on when it runs again.</summary>
sealed class Restart(Keepers keepers, Roster roster, Arrival arrival, Travel travel, Arena arena)
{
    public void Restore()
    {
        foreach (var session in keepers.Sessions.All())
        {
            var player = arrival.NewPlayer(session.Account, keepers.Characters.Find(session.Uid)!, new() { Value = session.Token });
            (player.IsRestored, player.Dig) = (true, session.Dig == null ? null : DigRun.Of(session.Dig) with { HasMap = session.HasMap });
            if (session.IsLeft) player.LastVisit = travel.VisitOf(session);
            else player.Visit = travel.VisitOf(session);
            // The list may still be open.
            if (keepers.Ladder.RankOf(session.Uid) > 0) player.Challengers = arena.Offer(session.Uid);
            roster.Restore(player);
        }
    }
}
