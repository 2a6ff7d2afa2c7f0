namespace HomeServer;

/// <summary>Those whose place one may fight for. Whoever asks for the first time takes the last place.</summary>
sealed class GetArenaChallengers(Database database, Ladder ladder, Arena arena) : PlayerAnswer<MSG_CG_GET_ARENA_CHALLENGERS>
{
    protected override void Take(Player player, MSG_CG_GET_ARENA_CHALLENGERS ask)
    {
        if (!database.Change(() => ladder.Join(player.Uid)))
        {
            player.Send(new MSG_ZGC_GET_ARENA_CHALLENGERS { Result = (int)ErrorCode.Fail });
            return;
        }
        player.Challengers = arena.Offer(player.Uid);
        var reply = new MSG_ZGC_GET_ARENA_CHALLENGERS { Result = (int)ErrorCode.Success, Rank = ladder.RankOf(player.Uid), List = { player.Challengers.Select(arena.Describe) } };
        for (var i = 0; i < reply.List.Count; i++) reply.List[i].Index = i + 1;
        player.Send(reply);
    }
}
