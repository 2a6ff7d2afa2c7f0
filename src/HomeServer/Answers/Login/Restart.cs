namespace HomeServer;

/// <summary>Whoever played when the server ended can go on when it runs again.</summary>
sealed class Restart(Keepers keepers, Roster roster, Arrival arrival, Travel travel, TreasureMaps maps)
{
    public void Restore()
    {
        foreach (var session in keepers.Sessions.All())
        {
            var player = arrival.NewPlayer(session.Account, keepers.Characters.Find(session.Uid)!, new() { Value = session.Token });
            (player.IsRestored, player.Dig) = (true, session.Dig == null ? null : DigRun.Of(session.Dig) with { HasMap = session.HasMap });
            if (session.IsLeft) player.LastVisit = travel.VisitOf(session);
            else player.Visit = travel.VisitOf(session);
            // The list may still be open. Who has left the tables meanwhile can't be fought.
            player.Challengers = [.. session.Challengers.Select(uid => keepers.Ladder.RankOf(uid) > 0 ? uid : 0)];
            // A client that comes back is led into its town, and out of its run.
            maps.GiveBack(player);
            roster.Restore(player);
        }
    }
}
