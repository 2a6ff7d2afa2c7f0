/*
 * Draws cards, composes heroes from fragments and puts on rings through test clients, and checks
 * what the server answers and what it keeps. A card is free once a day or is paid for, and brings
 * a hero or a ring for a certain hero. A ring is put on in two requests, one that begins and one
 * that finishes. Many tests restart the server in between, to show that the state comes from what
 * was stored. Where a case needs special tables, the test builds its own content.
 */
using System.IO;

namespace HomeServer.Tests;

/// <summary>Heroes who come, and the rings that they wear.</summary>
public class CardTests
{
    /// <summary>
    /// Follows a newcomer through one day: the free card brings hero 1002, a second free one is
    /// refused, and the money is enough for three rings. The next day the free card is back, and
    /// the rings are still there.
    /// </summary>
    [Fact]
    public void The_first_card_brings_somebody_new_and_later_ones_a_ring_for_somebody_known()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        // Counts the free cards used today, so 0 means that one is left.
        Assert.Equal(0, anna.World.Counter.Counters.Single().CounterCount);
        var first = Draw(anna, true);
        Assert.Equal((1002, RewardType.Hero), (first.HeroIds.Single(), (RewardType)first.Rewards.Single().MainType));
        Assert.Equal(1002, anna.Wait<MSG_ZGC_HERO_CHANGE>().AddList.Single().Id);
        Assert.Equal((int)ErrorCode.NotOnTime, Draw(anna, true).Result);

        // 300 jade.
        var bought = Enumerable.Range(0, 4).Select(_ => Draw(anna, false)).ToList();
        // A card costs 100, so the fourth one finds nothing left and brings no reward.
        Assert.Equal(((int)ErrorCode.DiamondNotEnough, 0), (bought[3].Result, bought[3].Rewards.Count));
        Assert.All(bought.Take(3), one => Assert.Equal((int)RewardType.SoulRing, one.Rewards.Single().MainType));
        home.PassDay();
        using var again = Return(home, "Anna");
        Assert.Equal(0, again.World.Counter.Counters.Single().CounterCount);
        // The rings come back in the order in which they were drawn, each for the same hero.
        Assert.Equal(bought.Take(3).Select(one => one.HeroIds.Single()), RingsOf(again).Select(ring => ring.EquipedHeroId));
        Assert.Equal(1, Draw(again, true).Result);
    }

    /// <summary>
    /// Five heroes with three rings each can use 15 cards. After that both kinds of card are
    /// refused, and neither the money nor the free card is spent.
    /// </summary>
    [Fact]
    public void Cards_bring_rings_to_whoever_can_use_one_and_cost_nothing_once_nobody_can()
    {
        int[] heroes = [1001, 1002, 1003, 1004, 1005];
        // The newcomer owns the five heroes from the start, so no card has to bring one, and has
        // 1700 to spend.
        var content = TestHome.ContentWith("Newcomer", $"<row id='2' Job='2' Sex='1' HeroId='1001' Rewards='1:503:1700|{string.Join('|', heroes.Select(hero => $"7:{hero}:1"))}'/>");
        var rings = string.Concat(heroes.Select(hero => $"<row id='{hero}' Rings='3:311:1000000|3:312:1000000|3:313:1000000'/>"));
        File.WriteAllText(Path.Combine(content, "XML/Server/HeroRing.xml"), $"<idspace id='HeroRing'>{rings}</idspace>");
        using var home = new TestHome(content: content);
        using var anna = home.InTown("Anna");
        // Made a list at once; a lazy query would draw new cards whenever it is counted.
        var drawn = Enumerable.Range(0, 15).Select(_ => Draw(anna, false).HeroIds.Single()).ToList();
        Assert.All(heroes, hero => Assert.Equal(3, drawn.Count(one => one == hero)));
        Assert.Equal([(int)ErrorCode.NoDrawType, (int)ErrorCode.NoDrawType], [Draw(anna, false).Result, Draw(anna, true).Result]);
        using var again = Return(home, "Anna");
        // 1700 less 15 cards at 100 leaves 200, so the refused ones cost nothing. The counter at 0
        // says the same of the free card.
        Assert.Equal((200, 0), (again.World.Currencies.Currencies.Single(one => one.CurrencyType == (int)CurrenciesType.diamond).CurrencyCount, again.World.Counter.Counters.Single().CounterCount));
    }

    /// <summary>
    /// A free card drawn while the date is far ahead leaves a day that lies in the future. Once the
    /// date is right again, that day must not block the free card until it is reached.
    /// </summary>
    [Fact]
    public void A_date_that_was_wrong_for_a_while_costs_no_free_card()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        home.TurnDate(400);
        Assert.Equal(1, Draw(anna, true).Result);
        home.TurnDate(-400);
        using var again = Return(home, "Anna");
        Assert.Equal(0, again.World.Counter.Counters.Single().CounterCount);
        // The second one is refused, so the corrected date gives one free card and no more.
        Assert.Equal([1, (int)ErrorCode.NotOnTime], [Draw(again, true).Result, Draw(again, true).Result]);
    }

    /// <summary>
    /// The reward names no hero, and the server puts in one who is missing. Ten fragments are
    /// enough for her; once they are owned, further victories bring none, neither before she is
    /// made nor after.
    /// </summary>
    [Fact]
    public void Fragments_of_whoever_is_missing_make_a_hero_once()
    {
        var content = TestHome.ContentWith("Unused", "");
        File.WriteAllText(Path.Combine(content, "XML/Server/DungeonReward.xml"), "<idspace id='DungeonReward'><row id='9001' Rewards='9:0:10|3:320:400'/></idspace>");
        using var home = new TestHome(content: content);
        using var anna = home.InTown("Anna");
        // Nothing has been won yet.
        Assert.Equal((int)ErrorCode.ItemNotEnough, Compose(1005).Result);
        // The 0 in the table has become 1005. The ring shows the number 1, since the 400 of its
        // row is its age and not an amount.
        Assert.Equal([(9, 1005, 10), (3, 320, 1)], Win());
        Assert.Equal([(3, 320, 1)], Win());
        var made = Compose(1005);
        Assert.Equal((1, 1005), (made.Result, made.Rewards.Single().TypeId));
        // An earlier update told of ten fragments. The last one that mentions them has to show
        // that making the hero used them up.
        Assert.Equal(0, anna.All<MSG_ZGC_BAG_UPDATE>().Last(one => one.HeroFragments.Count > 0).HeroFragments.Single().PileNum);
        // Older games name the kind of reward.
        Assert.Equal([(int)ErrorCode.Already, (int)ErrorCode.Already, (int)ErrorCode.NoSuchItem, (int)ErrorCode.NoSuchItem],
            [Compose(1005).Result, Compose(1005, (int)RewardType.HeroFragment).Result, Compose(1005, (int)MainType.Material).Result, Compose(7).Result]);
        Assert.Equal([(3, 320, 1)], Win());
        // The hero made of fragments doesn't change whom the first card brings.
        Assert.Equal(1002, Draw(anna, true).HeroIds.Single());

        MSG_ZGC_ITEM_COMPOSE Compose(int hero, int kind = (int)MainType.HeroFragment) =>
            anna.Wait<MSG_CG_ITEM_COMPOSE, MSG_ZGC_ITEM_COMPOSE>(new() { MainType = kind, Id = hero, Num = 1 });

        List<(int, int, int)> Win()
        {
            // Enters, wins and leaves again, and loads the town at the end, so that victories can
            // follow one another.
            anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9001 });
            anna.Arrive();
            var reward = anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)DungeonResult.Success });
            anna.Ask(new MSG_CG_LEAVE_DUNGEON());
            anna.Arrive();
            anna.Load();
            return [.. reward.Rewards.Select(one => (one.MainType, one.TypeId, one.Num))];
        }
    }

    /// <summary>
    /// Each round begins the next battle from within the last one. The bag update has to name a
    /// ring every time, even when the same reward has come many times before.
    /// </summary>
    [Fact]
    public void Whoever_wins_the_same_ring_again_and_again_is_told_each_time()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        for (var i = 0; i < 200; i++)
        {
            anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9101 });
            anna.Arrive();
            Assert.Equal((int)DungeonResult.Success, anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)DungeonResult.Success }).Result);
            Assert.NotEmpty(anna.Wait<MSG_ZGC_BAG_UPDATE>().SoulRings);
        }
    }

    /// <summary>
    /// A ring is paid only if it is older than one that is worn; the same age is not enough. All
    /// three places are filled first, so that an empty one can't make it useful. Other rewards
    /// remain in both cases.
    /// </summary>
    [Fact]
    public void Nobody_is_paid_with_a_ring_that_all_have_outgrown()
    {
        // The third ring is as old as the one that the dungeon pays, 800 years; with a younger one it would be of use.
        foreach (var (third, isPaid) in new[] { (800, false), (799, true) })
        {
            using var home = new TestHome(content: TestHome.ContentWith("Newcomer", $"<row id='2' Job='2' Sex='1' HeroId='1001' Rewards='7:1001:1|3:320:900|3:320:900|3:320:{third}'/>"));
            using var anna = home.InTown("Anna");
            // Places count from 1, the index from 0. Each ring is finished before the next one
            // begins.
            foreach (var (i, ring) in RingsOf(anna).Index())
            {
                anna.Wait<MSG_CG_ABSORB_SOULRING, MSG_ZGC_ABSORB_SOULRING>(new() { HeroId = 1001, SoulRingUidHigh = ring.UidHigh, SoulRingUidLow = ring.UidLow, Slot = i + 1 });
                Assert.Equal(1, anna.Wait<MSG_CG_ABSORB_FINISH, MSG_ZGC_ABSORB_FINISH>(new() { HeroId = 1001 }).Result);
            }
            anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9101 });
            anna.Arrive();
            var paid = anna.Wait<MSG_CG_DUNGEON_RESULT, MSG_ZGC_DUNGEON_REWARD>(new() { Result = (int)DungeonResult.Success }).Rewards;
            Assert.Equal(isPaid, paid.Any(one => one.MainType == (int)RewardType.SoulRing));
            Assert.NotEmpty(paid);
        }
    }

    /// <summary>
    /// Goes through the refusals first and then the whole way of one ring: begun, kept over a
    /// restart, finished, shown to others and carried into battle.
    /// </summary>
    [Fact]
    public void A_ring_is_absorbed_once_stays_and_goes_into_battle()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        // The free card brings the second hero, and the three paid ones bring the rings.
        Draw(anna, true);
        for (var i = 0; i < 3; i++) Draw(anna, false);
        // A ring may be named in more than one update; each should count once.
        var rings = anna.All<MSG_ZGC_BAG_UPDATE>().SelectMany(one => one.SoulRings).DistinctBy(ring => ring.UidHigh).ToList();
        var (ring, hero) = (rings[0], rings[0].EquipedHeroId);
        // Of the two heroes she owns, the one for whom the ring was not drawn.
        var other = hero == 1001 ? 1002 : 1001;
        // In order: a hero she doesn't have, a hero the ring isn't for, the second place while
        // nothing is worn, and a ring that doesn't exist.
        Assert.Equal([ErrorCode.HeroNotExist, ErrorCode.NotAllowed, ErrorCode.NotAllowed, ErrorCode.SoulRingNotExist],
            [Begin(1005, ring, 1), Begin(other, ring, 1), Begin(hero, ring, 2), Begin(hero, new() { UidHigh = 99 }, 1)]);
        // Nothing was begun, so there is nothing to finish.
        Assert.Equal((int)ErrorCode.SoulRingNotExist, Finish(hero).Result);
        Assert.Equal([ErrorCode.Success, ErrorCode.Already], [Begin(hero, ring, 1), Begin(hero, ring, 1)]);
        Assert.Equal(MainType.SoulRing, (MainType)anna.Wait<MSG_CG_ITEM_USE, MSG_ZGC_ITEM_USE>(new() { UidHigh = ring.UidHigh, UidLow = ring.UidLow }).MainType);
        // The map for digging.
        Assert.Equal(1, anna.Wait<MSG_ZGC_BAG_UPDATE>().UsedBagSpace);

        home.Restart();
        using var again = home.InTown("Anna");
        // The ring is neither finished by the restart nor set back to unused.
        Assert.Equal(SoulRingAbsorbState.OnAbsort, (SoulRingAbsorbState)RingsOf(again).Single(one => one.UidHigh == ring.UidHigh).AbsorbState);
        Assert.Equal(1, again.Wait<MSG_CG_ABSORB_FINISH, MSG_ZGC_ABSORB_FINISH>(new() { HeroId = hero }).Result);
        Assert.Equal(1, again.Become(hero));
        // His first client lost its link with the restart, and somebody must be there to see the
        // ring.
        using var ben2 = home.InTown("Ben");
        again.Ask(new MSG_CG_SHOW_HERO_SOULRING());
        // Reading her own messages first lets the server handle the request before his are looked
        // at.
        again.All<MSG_ZGC_SHOW_HERO_SOULRING>();
        var shown = ben2.All<MSG_ZGC_SHOW_HERO_SOULRING>().Single();
        Assert.Equal((again.Id, 1, ring.Year), (shown.InstanceId, shown.SoulRings.Single().Position, shown.SoulRings.Single().Year));
        again.Ask(new MSG_CG_EQUIP_HERO { HeroId = hero, Equip = true });
        again.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9001 });
        // The battle gets its rings by a message of its own, which must agree with the bag on
        // kind, place and age.
        var worn = again.Wait<MSG_ZGC_DUNGEON_EQUIPED_HERO>().HeroNature.Single(one => one.HeroId == hero).SoulRings.Single();
        Assert.Equal((ring.Id, 1, ring.Year), ((int)worn.Id, worn.Position, worn.Year));

        // Asks through the client from before the restart, so it serves the first half of the test
        // alone.
        ErrorCode Begin(int to, MSG_ZGC_ITEM_SOULRING one, int slot) => (ErrorCode)anna.Wait<MSG_CG_ABSORB_SOULRING, MSG_ZGC_ABSORB_SOULRING>(
            new() { HeroId = to, SoulRingUidHigh = one.UidHigh, SoulRingUidLow = one.UidLow, Slot = slot }).Result;
        MSG_ZGC_ABSORB_FINISH Finish(int of) => anna.Wait<MSG_CG_ABSORB_FINISH, MSG_ZGC_ABSORB_FINISH>(new() { HeroId = of });
    }

    /// <summary>
    /// Rings of 500, 400 and 900 years are tried on the same place. The second is refused as it is
    /// younger than the one worn; the third replaces the first, which is gone from then on.
    /// </summary>
    [Fact]
    public void An_older_ring_takes_the_place_of_a_younger_one()
    {
        using var home = new TestHome(content: TestHome.ContentWith("Newcomer", "<row id='2' Job='2' Sex='1' HeroId='1001' Rewards='7:1001:1|3:320:500|3:320:400|3:320:900'/>"));
        using var anna = home.InTown("Anna");
        var rings = RingsOf(anna);
        // The order matters: the 500 has to be worn before the other two are compared with it.
        Assert.Equal([1, (int)ErrorCode.SoulRingYearNotEnough, 1], [Absorb(0), Absorb(1), Absorb(2)]);
        anna.Wait<MSG_CG_ABSORB_FINISH, MSG_ZGC_ABSORB_FINISH>(new() { HeroId = 1001 });
        var shown = anna.All<MSG_ZGC_BAG_UPDATE>()[^1];
        Assert.Equal([(rings[0].UidHigh, true), (rings[2].UidHigh, false)], shown.SoulRings.Select(ring => (ring.UidHigh, ring.Delete)));
        Assert.Equal(1, shown.UsedBagSpace);
        // Each makes him stronger, as others see, too.
        var powers = anna.All<MSG_ZGC_HERO_CHANGE>().Select(change => change.UpdateList.Single().Power).ToList();
        // The pattern also demands exactly two changes, so the refused ring has made no
        // difference.
        Assert.True(powers is [var young, var old] && young < old, string.Join(' ', powers));
        using var ben = home.InTown("Ben");
        // Puts her on the ladder before him, so that she is the last of his list, the nearest
        // above him.
        anna.Wait<MSG_CG_GET_ARENA_CHALLENGERS, MSG_ZGC_GET_ARENA_CHALLENGERS>(new());
        Assert.Equal(powers[1], ben.Wait<MSG_CG_GET_ARENA_CHALLENGERS, MSG_ZGC_GET_ARENA_CHALLENGERS>(new()).List[^1].DefensivePower);

        int Absorb(int index)
        {
            // Begins with the ring at the index, and finishes just the first one, since the next
            // needs a worn ring to be compared with. The third is finished by the test itself.
            var result = anna.Wait<MSG_CG_ABSORB_SOULRING, MSG_ZGC_ABSORB_SOULRING>(new() { HeroId = 1001, SoulRingUidHigh = rings[index].UidHigh, SoulRingUidLow = rings[index].UidLow, Slot = 1 }).Result;
            if (index == 0) anna.Wait<MSG_CG_ABSORB_FINISH, MSG_ZGC_ABSORB_FINISH>(new() { HeroId = 1001 });
            return result;
        }
    }

    /// <summary>
    /// The answer also carries refusals, in Result, and then has no rewards.
    /// </summary>
    static MSG_ZGC_DRAW_HERO Draw(TestClient client, bool isFree) => client.Wait<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(new() { IsFree = isFree });

    /// <summary>
    /// Gathers the rings from the updates received so far, so it fits where each ring has been
    /// named once.
    /// </summary>
    static List<MSG_ZGC_ITEM_SOULRING> RingsOf(TestClient client) => [.. client.All<MSG_ZGC_BAG_UPDATE>().SelectMany(one => one.SoulRings)];

    /// <summary>
    /// The restart makes the new client's data come from what the server has stored.
    /// </summary>
    static TestClient Return(TestHome home, string name)
    {
        home.Restart();
        return home.InTown(name);
    }
}
