namespace HomeServer;

/// <summary>Pays by the list of the run that ended, once.</summary>
sealed class DigRewards(Database database, Goods goods, Digging digging) : Deed<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(database)
{
    protected override MSG_ZGC_SHOVEL_GAME_REWARDS Echo(MSG_CG_SHOVEL_GAME_REWARDS ask) => new() { Pass = ask.Pass };

    protected override ErrorCode Do(Player player, MSG_CG_SHOVEL_GAME_REWARDS ask, MSG_ZGC_SHOVEL_GAME_REWARDS reply)
    {
        if (player.Dig is not { } run) return ErrorCode.NotAllowed;
        var rewards = digging.Pay(run, ask.CollideCount, ask.Pass);
        goods.Give(player.Uid, rewards);
        reply.Rewards.Add(rewards.Select(reward => reward.ToRecord()));
        return ErrorCode.Success;
    }

    protected override void Done(Player player, MSG_CG_SHOVEL_GAME_REWARDS ask) => player.Dig = null;
}
