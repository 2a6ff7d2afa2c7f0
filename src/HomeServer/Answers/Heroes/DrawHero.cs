/*
 * Takes the day's free draw or the price in diamonds, then draws a card. Draw picks a random hero
 * while Cards still offers any, and only after that a ring for a random hero who can use one. Do
 * keeps what the purse has to report in a field, from which Done sends it.
 */
namespace HomeServer;

/// <summary>Draws a card: somebody new at first, later one of those who can still use a ring, and he brings it. One draw a day is free.</summary>
sealed class DrawHero(Keepers keepers, Cards cards, HomeTables tables, HomeClock clock) : Deed<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(keepers.Database)
{
    readonly Reward price = new(RewardType.Currencies, (int)CurrenciesType.diamond, tables.HeroConfig("CardPrice"));

    Reward[] changed = [];

    protected override MSG_ZGC_DRAW_HERO Echo(MSG_CG_DRAW_HERO ask) => new();

    protected override ErrorCode Do(Player player, MSG_CG_DRAW_HERO ask, MSG_ZGC_DRAW_HERO reply)
    {
        if (ask.IsFree && !keepers.Characters.TakeFreeDraw(player.Uid, clock.Day)) return ErrorCode.NotOnTime;
        if (!ask.IsFree && !keepers.Goods.Take(player.Uid, price)) return ErrorCode.DiamondNotEnough;
        if (Draw(player) is not var (hero, reward)) return ErrorCode.NoDrawType;
        keepers.Tasks.Count(player.Uid, TaskType.DrawHeroCardSingle);
        // The price is listed as well, so that Done reports the diamonds; a free draw leaves them
        // untouched.
        changed = ask.IsFree ? [reward] : [reward, price];
        reply.HeroIds.Add(hero);
        reply.Rewards.Add(reward.ToRecord());
        return ErrorCode.Success;
    }

    protected override void Done(Player player, MSG_CG_DRAW_HERO ask)
    {
        if (ask.IsFree) player.Send(keepers.Characters.FreeDraws(player.Uid, clock));
        keepers.Tasks.Tell(player);
        keepers.Purse.Tell(player, changed);
    }

    (int Hero, Reward Reward)? Draw(Player player)
    {
        if (cards.ToDraw(player) is { Count: > 0 } missing)
        {
            var card = new Reward(RewardType.Hero, missing[Random.Shared.Next(missing.Count)], 1);
            keepers.Purse.Give(player.Uid, [card]);
            return (card.Id, card);
        }
        // Each hero appears once at most, with the one ring chosen for him, so all who are listed
        // have the same chance.
        var rings = cards.RingsToDraw(player.Uid);
        // Do turns this null into NoDrawType.
        if (rings.Count == 0) return null;
        var (hero, ring) = rings[Random.Shared.Next(rings.Count)];
        // In a ring's reward, Number is the year and not an amount.
        keepers.Rings.Add(player.Uid, ring.Id, ring.Number, hero);
        return (hero, ring);
    }
}
