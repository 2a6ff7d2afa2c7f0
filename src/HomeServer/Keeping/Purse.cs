namespace HomeServer;

/// <summary>Gives rewards and shows them in the player's bag, among the heroes and currencies.</summary>
sealed class Purse(Goods goods, Heroes heroes, Rings rings, LineUps lineUps)
{
    /// <summary>Within a change. <see cref="Tell"/> must follow.</summary>
    public void Give(int uid, IEnumerable<Reward> rewards) => goods.Give(uid, rewards);

    /// <summary>How much there is now of everything that was given or taken.</summary>
    public void Tell(IPlayer player, IReadOnlyCollection<Reward> changed)
    {
        if (changed.Count == 0) return;
        var kinds = changed.Select(one => (one.Type, one.Id)).ToHashSet();
        // What is used up is gone from the list.
        var present = goods.Of(player.Uid);
        var used = Goods.SpaceOf(present);
        var now = kinds.Select(kind => present.Find(one => (one.Type, one.Id) == kind) is { Number: > 0 } left ? left : new(kind.Type, kind.Id, 0)).ToLookup(one => one.Type);
        if (now[RewardType.Currencies].Any()) player.Send(new MSG_ZGC_SYNC_CURRENCIES { Currencies = { now[RewardType.Currencies].Select(ToCurrency) } });
        if (now[RewardType.NormalItem].Any() || now[RewardType.HeroFragment].Any())
            player.Send(new MSG_ZGC_BAG_UPDATE
            {
                Items = { now[RewardType.NormalItem].Select(ToItem) }, HeroFragments = { now[RewardType.HeroFragment].Select(ToItem) },
                UsedBagSpace = used,
            });
        // The newest come last. All of one kind may be too many for a frame.
        var ringsNow = rings.Of(player.Uid).TakeLast(changed.Count(one => one.Type == RewardType.SoulRing)).ToList();
        if (ringsNow.Count > 0) player.Send(new MSG_ZGC_BAG_UPDATE { SoulRings = { ringsNow.Select(ring => ring.ToRecord()) }, UsedBagSpace = used });
        var come = heroes.Of(player.Uid).Where(hero => kinds.Contains((RewardType.Hero, hero.Id))).ToList();
        if (come.Count > 0) player.Send(new MSG_ZGC_HERO_CHANGE { AddList = { come.Select(hero => Describe(player.Uid, hero, 0)) } });
    }

    public void TellRings(IPlayer player, IEnumerable<MSG_ZGC_ITEM_SOULRING> changed) =>
        player.Send(new MSG_ZGC_BAG_UPDATE { SoulRings = { changed }, UsedBagSpace = Goods.SpaceOf(goods.Of(player.Uid)) });

    /// <summary>Somebody has grown stronger or weaker.</summary>
    public void TellHero(IPlayer player, int id)
    {
        var all = heroes.Of(player.Uid);
        var number = all.FindIndex(hero => hero.Id == id);
        player.Send(new MSG_ZGC_HERO_CHANGE { UpdateList = { Describe(player.Uid, all[number], number + 1) } });
    }

    /// <param name="number">In the list of all heroes.</param>
    public MSG_ZGC_HERO_INFO Describe(int uid, Hero hero, int number) => new()
    {
        Id = hero.Id, Level = LineUps.LevelOf(hero), EquipIndex = hero.Place > 0 ? number : 0, ResonanceIndex = hero.Resonance, Power = lineUps.PowerOf(uid, hero),
        DefensivePositionNum = hero.Defence, SoulSkillLevel = hero.Level, Talent = new(),
    };

    public static ITEM ToItem(Reward one) => new() { UidLow = (uint)one.Id, UidHigh = (uint)one.Type, Id = one.Id, PileNum = one.Number };
    public static CURRENCY ToCurrency(Reward one) => new() { CurrencyType = one.Id, CurrencyCount = one.Number };
}
