/*
 * Draws a new list of opponents, saves it and sends it with the player's rank. The list stays in
 * player.Challengers, where ShowArenaChallenger and EnterArenaMap look up the index that the
 * client sends back.
 */
namespace HomeServer;

/// <summary>Those whose place one may fight for. Whoever asks for the first time takes the last place.</summary>
sealed class GetArenaChallengers(Keepers keepers, Arena arena) : PlayerAnswer<MSG_CG_GET_ARENA_CHALLENGERS>
{
    protected override void Take(Player player, MSG_CG_GET_ARENA_CHALLENGERS ask)
    {
        List<int> offered = [];
        if (!keepers.Database.Change(() =>
            {
                keepers.Ladder.Join(player.Uid);
                keepers.Sessions.SaveChallengers(player.Uid, offered = arena.Offer(player.Uid));
            }))
        {
            player.Send(new MSG_ZGC_GET_ARENA_CHALLENGERS { Result = (int)ErrorCode.Fail });
            return;
        }
        // Set only once the change is kept, so a failure leaves the former list in force.
        player.Challengers = offered;
        var reply = new MSG_ZGC_GET_ARENA_CHALLENGERS
        {
            Result = (int)ErrorCode.Success, Rank = keepers.Ladder.RankOf(player.Uid), List = { player.Challengers.Select(arena.Describe) },
        };
        // Counts from 1, so the answers that read it subtract 1.
        for (var i = 0; i < reply.List.Count; i++) reply.List[i].Index = i + 1;
        player.Send(reply);
    }
}
