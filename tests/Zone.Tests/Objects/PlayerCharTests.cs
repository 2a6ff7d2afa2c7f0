/*
 * Checks what a player sends: single records, the collected broadcast list and the lists of
 * characters for a newcomer. The constructor hooks Host.Written, so that outgoing records land in
 * a list instead of on a connection. Records held back during a sped-up battle do not pass there
 * and are read from the dungeon's own store.
 */
using System.Linq;
using Google.Protobuf;

namespace Zone.Tests.Objects;

public class PlayerCharTests : DungeonTest
{
    readonly List<IMessage> sent = [];

    // The broadcast list is filled again after it has gone out, so its size is taken at once.
    readonly List<int> listSizes = [];

    public PlayerCharTests() => Host.Written = (_, record) =>
    {
        sent.Add(record);
        if (record is MSG_GC_BROADCAST_LIST list) listSizes.Add(list.List.Count);
    };

    [Fact]
    public void A_record_leaves_with_the_id_of_its_own_type()
    {
        (uint, IMessage)? left = null;
        // Replaces the hook from the constructor, because this test needs the id as well as the
        // record.
        Host.Written = (id, record) => left = (id, record);
        var record = new MSG_ZGC_REVIVE();
        new PlayerChar(5).Write(record);
        Assert.Equal((Message.IdGenerator.Id<MSG_ZGC_REVIVE>.Value, record), left);
        // Two ids of 0 would also be equal, so this rules out a type without an id.
        Assert.NotEqual(0u, left!.Value.Item1);
    }

    /// <summary>
    /// A limit of 0 sends everything in one list, and an empty list is not sent at all.
    /// </summary>
    [Theory]
    [InlineData(3, 3, new[] { 3 })]
    [InlineData(3, 4, new[] { 3, 1 })]
    [InlineData(3, 6, new[] { 3, 3 })]
    [InlineData(0, 4, new[] { 4 })]
    [InlineData(3, 0, new int[0])]
    public void Broadcasts_go_out_in_lists_of_limited_size(int limit, int count, int[] sizes)
    {
        GameConfig.BroadcastLimit = limit;
        var player = new PlayerChar(1);
        for (var i = 0; i < count; i++)
            player.BroadcastList.List.Add(new MSG_GC_BROADCAST_INFO());
        player.SendCatchedBroadcastPacket();
        // The second call must send nothing, since the first one has emptied the list.
        player.SendCatchedBroadcastPacket();
        Assert.Equal(sizes, listSizes);
    }

    [Fact]
    public void A_held_back_list_keeps_its_entries()
    {
        DungeonLibrary.SkipBattleSpeedUp = 2;
        using var dungeon = new DungeonMap(Sample, 1);
        var player = Join(dungeon, 1);
        dungeon.Start();
        dungeon.Update(0);
        dungeon.SetSpeedUp(true);
        dungeon.Update(0);
        player.BroadcastList.List.Add(new MSG_GC_BROADCAST_INFO());
        player.SendCatchedBroadcastPacket();
        var held = dungeon.GetPlayerMessages(dungeon.SpeedUpFsmIndex, 1)!.Select(cached => cached.Message);
        // The stored record must hold entries of its own: if it shared the list that is cleared
        // after sending, it would be empty by now.
        Assert.Single(Assert.Single(held.OfType<MSG_GC_BROADCAST_LIST>()).List);
    }

    [Fact]
    public void Whoever_comes_gets_lists_of_limited_size_without_observers()
    {
        using var dungeon = new DungeonMap(Sample, 1);
        for (var i = 1; i <= 64; i++)
            Join(dungeon, i);
        dungeon.GetPlayer(32)!.IsObserver = true;
        new PlayerChar(100).NotifyMyselfFieldObjectIn(dungeon, false);
        // The cast throws on a record of another type, so it also shows that joining the dungeon
        // wrote nothing else.
        var lists = sent.Cast<MSG_GC_CHARACTER_ENTER_LIST>().Select(list => list.CharacterList).ToList();
        Assert.Equal([31, 31, 1], lists.Select(list => list.Count));
        // The observer, number 32, takes no place: the first list holds 1 to 31 and the second
        // begins with 33. That leaves 63 players, or 31 + 31 + 1.
        Assert.Equal(33, lists[1][0].Uid);
    }

    [Fact]
    public void An_unknown_dungeon_is_refused()
    {
        var player = new PlayerChar(1);
        Assert.Null(player.CreateDungeon(404));
        Assert.Null(player.CurrentMap);
    }
}
