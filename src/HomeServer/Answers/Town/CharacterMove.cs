namespace HomeServer;

sealed class CharacterMove(Travel travel) : PlayerAnswer<MSG_CG_CHARACTER_MOVE>
{
    protected override void Take(Player player, MSG_CG_CHARACTER_MOVE ask)
    {
        if (player.Visit is { } visit)
        {
            // One last step in town, asked before the client knew that it had left, or a key that was touched while it watches.
            if (!visit.IsKnown || visit.IsReplay) return;
            // A battle keeps such requests to itself: the client never left the town.
            travel.EndVisit(player);
            player.Town.Add(player);
        }
        if (player.Town.Has(player)) player.Walker.Go(new(ask.X, ask.Y));
    }
}
