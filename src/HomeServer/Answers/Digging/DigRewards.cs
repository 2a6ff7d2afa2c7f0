/*
 * Ends the open run: Do pays by its list and erases the saved run, then Done tells the client and
 * clears player.Dig, so a second request is refused. The field given carries the rewards from one
 * to the other.
 */
namespace HomeServer;

/// <summary>Pays by the list of the run that ended, once.</summary>
sealed class DigRewards(Keepers keepers, Digging digging) : Deed<MSG_CG_SHOVEL_GAME_REWARDS, MSG_ZGC_SHOVEL_GAME_REWARDS>(keepers.Database)
{
    List<Reward> given = [];

    protected override MSG_ZGC_SHOVEL_GAME_REWARDS Echo(MSG_CG_SHOVEL_GAME_REWARDS ask) => new() { Pass = ask.Pass };

    protected override ErrorCode Do(Player player, MSG_CG_SHOVEL_GAME_REWARDS ask, MSG_ZGC_SHOVEL_GAME_REWARDS reply)
    {
        // HasMap means that the map was given back in the middle of the run, so it is taken again
        // here; otherwise DigStart has already spent it.
        if (player.Dig is not { } run || run.HasMap && !keepers.Goods.Take(player.Uid, TreasureMaps.One)) return ErrorCode.NotAllowed;
        given = digging.Pay(run, ask);
        keepers.Purse.Give(player.Uid, given);
        keepers.Sessions.SaveDig(player.Uid, null);
        reply.Rewards.Add(given.Select(reward => reward.ToRecord()));
        return ErrorCode.Success;
    }

    protected override void Done(Player player, MSG_CG_SHOVEL_GAME_REWARDS ask)
    {
        keepers.Purse.Tell(player, player.Dig!.HasMap ? [TreasureMaps.One, .. given] : given);
        player.Dig = null;
    }
}
