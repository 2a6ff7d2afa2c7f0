namespace HomeServer;

/// <summary>Pays by the list of the run that ended, once.</summary>
sealed class DigRewards(Database database, Purse purse, Digging digging) : Deed<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(database)
{
    List<Reward> given = [];

    protected override MSG_ZGC_SHOVEL_GAME_REWARDS Echo(MSG_CG_SHOVEL_GAME_REWARDS ask) => new() { Pass = ask.Pass };

    protected override ErrorCode Do(Player player, MSG_CG_SHOVEL_GAME_REWARDS ask, MSG_ZGC_SHOVEL_GAME_REWARDS reply)
    {
        if (player.Dig is not { } run) return ErrorCode.NotAllowed;
        given = digging.Pay(run, ask);
        purse.Give(player.Uid, given);
        reply.Rewards.Add(given.Select(reward => reward.ToRecord()));
        return ErrorCode.Success;
    }

    protected override void Done(Player player, MSG_CG_SHOVEL_GAME_REWARDS ask)
    {
        player.Dig = null;
        purse.Tell(player, given);
    }
}
