namespace HomeServer;

/// <summary>A map for digging leads to the digger: on foot within his town, by a flight from elsewhere. It is spent when a run begins.</summary>
sealed class ItemUse(TreasureMaps maps, Keepers keepers) : PlayerAnswer<MSG_CG_ITEM_USE>
{
    protected override void Take(Player player, MSG_CG_ITEM_USE ask)
    {
        var result = Check(player, ask);
        if (result != ErrorCode.Success || player.Landing == 0 && maps.IsThere(player))
        {
            player.Send(new MSG_ZGC_ITEM_USE
            {
                Result = (int)result, UidHigh = ask.UidHigh, UidLow = ask.UidLow, ItemId = (int)ask.UidLow,
                MainType = (int)TypeOf(player, ask),
            });
            return;
        }
        player.Flight = null;
        var walks = false;
        // Whoever rises already can't walk.
        if (player.Landing == 0) walks = maps.Lead(player);
        player.Landing = walks ? 0 : maps.Digger!.GetInt("ZoneId");
        if (!walks) player.Walker.Halt();
        player.Send(new MSG_ZGC_SHOVEL_TREASURE_FLY { HasAnim = player.Landing > 0, ErrorCode = (int)ErrorCode.Success });
    }

    ErrorCode Check(Player player, MSG_CG_ITEM_USE ask)
    {
        var owned = keepers.Goods.Of(player.Uid).Find(one => (uint)one.Type == ask.UidHigh && (uint)one.Id == ask.UidLow);
        if (owned.Number == 0) return ErrorCode.NoSuchItem;
        if ((owned.Type, owned.Id) != (TreasureMaps.One.Type, TreasureMaps.One.Id) || maps.Digger == null) return ErrorCode.CanNotUse;
        return player.Town.Has(player) ? ErrorCode.Success : ErrorCode.NotAllowed;
    }

    // Rings have numbers of their own, things those of their kind.
    MainType TypeOf(Player player, MSG_CG_ITEM_USE ask) => keepers.Rings.Of(player.Uid).Exists(ring => ring.Uid == (ask.UidHigh, ask.UidLow)) ? MainType.SoulRing
        : (RewardType)ask.UidHigh == RewardType.HeroFragment ? MainType.HeroFragment : MainType.Consumable;
}
