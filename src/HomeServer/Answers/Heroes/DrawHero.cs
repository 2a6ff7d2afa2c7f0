namespace HomeServer;

/// <summary>Draws a card: a hero who is still missing, else fragments of one. One draw a day is free.</summary>
sealed class DrawHero(Database database, Characters characters, Heroes heroes, Goods goods, Purse purse, Tasks tasks, HomeTables tables, HomeClock clock)
    : Deed<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(database)
{
    const int Fragments = 10, SecondsADay = 86400;
    static readonly Reward price = new(RewardType.Currencies, (int)CurrenciesType.diamond, 100);

    Reward[] given = [];

    protected override MSG_ZGC_DRAW_HERO Echo(MSG_CG_DRAW_HERO ask) => new();

    protected override ErrorCode Do(Player player, MSG_CG_DRAW_HERO ask, MSG_ZGC_DRAW_HERO reply)
    {
        if (ask.IsFree && !characters.TakeFreeDraw(player.Uid, clock.Date / SecondsADay)) return ErrorCode.NotOnTime;
        if (!ask.IsFree && !goods.Take(player.Uid, price)) return ErrorCode.DiamondNotEnough;
        var cards = tables.Rows("HeroNature").Select(row => row.ID).ToList();
        var missing = cards.Except(heroes.Of(player.Uid).Select(hero => hero.Id)).ToList();
        var drawn = missing.Count > 0 ? missing[Random.Shared.Next(missing.Count)] : cards[Random.Shared.Next(cards.Count)];
        var reward = missing.Count > 0 ? new Reward(RewardType.Hero, drawn, 1) : new(RewardType.HeroFragment, drawn, Fragments);
        purse.Give(player.Uid, [reward]);
        tasks.Count(player.Uid, TaskType.DrawHeroCardSingle);
        given = ask.IsFree ? [reward] : [reward, price];
        reply.HeroIds.Add(drawn);
        reply.Rewards.Add(reward.ToRecord());
        return ErrorCode.Success;
    }

    protected override void Done(Player player, MSG_CG_DRAW_HERO ask)
    {
        tasks.Tell(player);
        purse.Tell(player, given);
    }
}
