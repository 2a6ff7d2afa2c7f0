/*
 * Builds the player for a character and tells the client about it. NewPlayer finds the town and
 * sets a walker in it; Describe, Currencies and Counter each make one record. Send and TellAgain
 * share Tell, which sends heroes, line-up, bag and arena news, but TellAgain adds what may have
 * changed while the link was down. Long lists go through Cut, so that they are spread over several
 * records.
 */
namespace HomeServer;

/// <summary>What a client learns about its character when it enters the world.</summary>
sealed class Arrival(Keepers keepers, Towns towns, Digging digging, TreasureMaps maps, Arena arena, Worship worship, HomeClock clock)
{
    /// <summary>Bytes of entries in one record; the rest of the frame is for its other fields.</summary>
    const int MostEntries = RequestReader.MostBody - 100;
    /// <summary>
    /// Describe and SendBag both report this number, so the client hears the same limit from each.
    /// </summary>
    const int BagSpace = 100;

    public Player NewPlayer(Account account, Character character, Token token)
    {
        // A character whose zone has no town comes to the first one.
        var town = towns.Find(character.Zone) ?? towns.First;
        return new(account, character, town, NewWalker(character, town)) { Token = token };
    }

    Walker NewWalker(Character character, Town town)
    {
        var looks = new MSG_GC_CHAR_SIMPLE_INFO
        {
            InstanceId = towns.NextId(), Uid = character.Uid, Name = character.Name, Sex = character.Sex, Level = character.Level, HeroId = character.HeroId,
            IsVisable = true,
        };
        // Health isn't taken from the character: a new walker starts with all that his hero has at
        // this level.
        looks.Hp = looks.MaxHp = keepers.LineUps.NatureOf(character.HeroId, character.Level).MaxHp;
        // A stored position only means something in the zone where it was stored, and the ground
        // there must be walkable. Otherwise the walker begins at the town's start.
        var position = town.Zone == character.Zone && town.Ground.IsWalkable(character.Position) ? character.Position : town.Start;
        return new(looks, town.Ground) { Speed = keepers.LineUps.SpeedOf(character.HeroId), Position = position };
    }

    public MSG_GC_CHARACTER_INFO Describe(Player player)
    {
        var (character, walker) = (player.Character, player.Walker);
        // May be missing; the battle power is then given as 0.
        var self = keepers.Heroes.Find(character.Uid, character.HeroId);
        return new()
        {
            Uid = character.Uid, Name = character.Name, Sex = character.Sex, Level = character.Level, Job = character.Job, HeroId = character.HeroId,
            MainId = 1, Camp = keepers.Ladder.CampOf(character.Uid), MapId = player.Town.Zone, Channel = 1,
            PosX = walker.Position.X, PosY = walker.Position.Y, InstanceId = walker.Id, Speed = walker.Speed,
            HP = Split(walker.Looks.Hp), MaxHP = Split(walker.Looks.MaxHp), BattlePower = self == null ? 0 : keepers.LineUps.PowerOf(character.Uid, self),
            TimeCreated = character.Created, BagSpace = BagSpace, GuidedId = character.GuideId, MainLineId = character.MainLineId,
            ShowFaceJpg = keepers.Files.Face(character.Uid) != "",
        };
    }

    /// <summary>
    /// Asks for spent goods too, so that a currency of which nothing is left is reported as well.
    /// </summary>
    public MSG_ZGC_SYNC_CURRENCIES Currencies(Player player) => new()
    {
        Currencies =
        {
            keepers.Goods.Of(player.Uid, true).Where(one => one.Type == RewardType.Currencies).Select(Purse.ToCurrency),
        },
    };

    public MSG_ZGC_COUNTER_INFO Counter(Player player) => keepers.Characters.FreeDraws(player.Uid, clock);

    /// <summary>
    /// Unlike TellAgain, this sends neither currencies, counter, level nor tasks.
    /// </summary>
    public void Send(Player player)
    {
        maps.Greet(player);
        Tell(player, false);
        LayOut(player);
    }

    /// <summary>For a client that has lost its link, and doesn't know what it missed.</summary>
    public void TellAgain(Player player)
    {
        // The day may have begun while the server was away.
        maps.Greet(player);
        player.Send(Currencies(player));
        player.Send(Counter(player));
        // Both levels are the same, so the record states the level without a rise.
        player.Send(new MSG_ZGC_PLAYER_LEVEL { Level = player.Character.Level, OldLevel = player.Character.Level });
        player.Send(keepers.Tasks.Describe(player.Uid));
        Tell(player, true);
        // A list that the player still has is not sent again; only a missing one is drawn.
        if (player.NextDig == null) LayOut(player);
    }

    /// <summary>The digging game shows the list that it has when a run begins, also without a link.</summary>
    void LayOut(Player player)
    {
        // Draws only if there is no list yet, so a second call sends the same one.
        player.NextDig ??= digging.Draw();
        player.Send(player.NextDig.ToRecord());
    }

    /// <param name="withSpent">Also what there is none of any more.</param>
    void Tell(Player player, bool withSpent)
    {
        var all = keepers.Heroes.Of(player.Uid);
        var parts = Cut(all.Select((hero, i) => keepers.Purse.Describe(player.Uid, hero, i + 1)));
        // Cut returns at least one part, so a player without heroes still gets a record with IsEnd
        // set. Of three parts, only the third has it.
        for (var i = 0; i < parts.Count; i++) player.Send(new MSG_ZGC_HERO_LIST { List = { parts[i] }, IsEnd = i == parts.Count - 1 });
        player.Send(new MSG_ZGC_INIT_HERO_POS { HeroPos = { all.Where(hero => hero.Place > 0).Select(hero => new MSG_ZGC_HERO_POS { HeroId = hero.Id, PosId = hero.Place }) } });
        SendBag(player, withSpent);
        player.Send(new MSG_ZGC_CAMP_WORSHIP_SHOW { Worships = { arena.Statues(1), arena.Statues(2) } });
        player.Send(worship.Describe(player.Uid));
        arena.TellLostPlace(player);
        player.Send(new SHOW_SPACEINFO { Sex = player.Character.Sex, Birthday = keepers.Characters.BirthdayOf(player.Uid) });
    }

    /// <summary>
    /// The first part of the normal items goes out as the sync record, even when it is empty.
    /// Further items, fragments and rings follow as updates.
    /// </summary>
    void SendBag(Player player, bool withSpent)
    {
        var owned = keepers.Goods.Of(player.Uid, withSpent);
        // Counted over all that is owned, so each record carries the total and not the share of
        // its own part.
        var used = Goods.SpaceOf(owned);
        var things = owned.ToLookup(one => one.Type, Purse.ToItem);
        var parts = Cut(things[RewardType.NormalItem]);
        player.Send(new MSG_ZGC_BAG_SYNC { Items = { parts[0] }, BagSpace = BagSpace, UseBagSpace = used });
        foreach (var part in parts.Skip(1)) player.Send(new MSG_ZGC_BAG_UPDATE { Items = { part }, UsedBagSpace = used });
        // With nothing to send, Cut still returns one empty part, which the test of Count holds
        // back.
        foreach (var part in Cut(things[RewardType.HeroFragment]))
            if (part.Count > 0) player.Send(new MSG_ZGC_BAG_UPDATE { HeroFragments = { part }, UsedBagSpace = used });
        foreach (var part in Cut(keepers.Rings.Of(player.Uid).Select(ring => ring.ToRecord())))
            if (part.Count > 0) player.Send(new MSG_ZGC_BAG_UPDATE { SoulRings = { part }, UsedBagSpace = used });
    }

    /// <summary>At least one part, each short enough for a frame.</summary>
    static List<List<T>> Cut<T>(IEnumerable<T> entries) where T : IMessage
    {
        List<List<T>> parts = [[]];
        var size = 0;
        foreach (var entry in entries)
        {
            // Allows for what protobuf writes before an entry: one byte of tag for field numbers
            // up to 15, and two of length for up to 16383 bytes.
            var more = entry.CalculateSize() + 3;
            // The entry that would pass the limit opens the next part, and the size starts anew
            // with it. If the limit were 1000, entries counting 600 and 500 would be parted, the
            // second part starting at 500.
            if ((size += more) > MostEntries)
            {
                parts.Add([]);
                size = more;
            }
            parts[^1].Add(entry);
        }
        return parts;
    }

    /// <summary>
    /// Cuts a long into its upper and lower 32 bits: 4294967301 becomes High 1 and Low 5.
    /// </summary>
    static Int64Type Split(long value) => new() { High = (int)(value >> 32), Low = (int)value };
}
