/*
 * Trades fragments for the hero whom they show. Do makes its checks before it takes any fragments,
 * then gives the hero through the purse; Done reports both the hero and the fragments.
 */
namespace HomeServer;

/// <summary>Makes a hero of the fragments that show him.</summary>
sealed class ItemCompose(Keepers keepers, Cards cards) : Deed<MSG_CG_ITEM_COMPOSE, MSG_ZGC_ITEM_COMPOSE>(keepers.Database)
{
    protected override MSG_ZGC_ITEM_COMPOSE Echo(MSG_CG_ITEM_COMPOSE ask) => new() { UidHigh = (uint)RewardType.HeroFragment, UidLow = (uint)ask.Id };

    protected override ErrorCode Do(Player player, MSG_CG_ITEM_COMPOSE ask, MSG_ZGC_ITEM_COMPOSE reply)
    {
        // Older clients name the kind of reward.
        if (ask.MainType is not ((int)MainType.HeroFragment or (int)RewardType.HeroFragment)) return ErrorCode.NoSuchItem;
        var needed = cards.FragmentsOf(ask.Id);
        // A hero without a row in HeroCard needs 0 fragments and is refused here, or he would be
        // free.
        if (needed < 1) return ErrorCode.NoSuchItem;
        // Has to come before Take, so that nobody spends fragments on a hero he already has.
        if (keepers.Heroes.Find(player.Uid, ask.Id) != null) return ErrorCode.Already;
        if (!keepers.Goods.Take(player.Uid, new(RewardType.HeroFragment, ask.Id, needed))) return ErrorCode.ItemNotEnough;
        var hero = new Reward(RewardType.Hero, ask.Id, 1);
        keepers.Purse.Give(player.Uid, [hero]);
        reply.Rewards.Add(hero.ToRecord());
        return ErrorCode.Success;
    }

    protected override void Done(Player player, MSG_CG_ITEM_COMPOSE ask) =>
        keepers.Purse.Tell(player, [new(RewardType.Hero, ask.Id, 1), new(RewardType.HeroFragment, ask.Id, 0)]);
}
