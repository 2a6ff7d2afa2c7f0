/*
 * Checks the announcements when players, heroes and monsters enter or leave the view of others.
 * News for bystanders goes into the BroadcastList of each player, while what the arriving or
 * leaving player must know is written at once and caught by the hook on Host.Written. Joining the
 * map announces nothing by itself; AddToAoi and RemoveFromAoi do that.
 */
using System.Linq;
using Google.Protobuf;

namespace Zone.Tests.Regions;

/// <summary>Who is told that somebody came or went.</summary>
public sealed class AoiTests : DungeonTest
{
    readonly FieldMap map;
    readonly List<IMessage> written = [];

    public AoiTests()
    {
        map = new(Sample, 1);
        Host.Written = (_, record) => written.Add(record);
    }

    PlayerChar Join(int uid) => Join(map, uid);

    /// <summary>
    /// The monster gets its map and an id from the map's TokenId before it is added, so it is
    /// complete when it enters the map's list.
    /// </summary>
    Monster AddMonster(bool borning)
    {
        var monster = new Monster { Borning = borning };
        monster.SetCurrentMap(map);
        monster.SetInstanceId(map.TokenId);
        map.AddMonster(monster);
        return monster;
    }

    [Fact]
    public void A_newcomer_is_announced_to_all_others_and_gets_them_in_lists_of_31()
    {
        var others = Enumerable.Range(2, 70).Select(Join).ToList();
        var hidden = Join(100);
        hidden.IsObserver = true;
        var newcomer = Join(1);
        newcomer.AddToAoi();

        // The 70 visible players make 31 + 31 + 8. The hidden observer would have made the last
        // list 9 long.
        Assert.Equal([31, 31, 8], written.Cast<MSG_GC_CHARACTER_ENTER_LIST>().Select(list => list.CharacterList.Count));
        var entry = Assert.Single(others[0].BroadcastList.List);
        Assert.Equal(newcomer.InstanceId, entry.CharSimpleInfo.InstanceId);
        // One entry object is shared by every receiver, so changing it for one player would change
        // it for the others.
        Assert.All(others, other => Assert.Same(entry, Assert.Single(other.BroadcastList.List)));
        Assert.Empty(newcomer.BroadcastList.List);
    }

    [Fact]
    public void An_observer_comes_and_goes_unseen()
    {
        var other = Join(2);
        var observer = Join(1);
        observer.IsObserver = true;
        observer.AddToAoi();
        observer.RemoveFromAoi();
        Assert.Empty(other.BroadcastList.List);
        // The observer itself is still told to remove the others, as its own view ends.
        Assert.Equal([other.InstanceId], Assert.IsType<MSG_GC_INSTANCES_REMOVE>(written[^1]).InstanceIdList);
    }

    [Fact]
    public void Heroes_and_monsters_leave_by_id()
    {
        var player = Join(1);
        var leaver = Join(2);
        foreach (var owner in new[] { player, leaver })
            map.AddHero(new Hero(owner, new HeroInfo { Id = 1 }));
        var monster = AddMonster(false);
        monster.RemoveFromAoi();
        map.GetHeros().Values.First().RemoveFromAoi();
        leaver.RemoveFromAoi();

        // The entries stand in the order of the three calls above.
        var entries = player.BroadcastList.List;
        // The monsters' list maps ids to a flag, here false, while heroes and characters leave in
        // plain lists of ids.
        Assert.False(entries[0].MonsterLeave.InstanceIdList[monster.InstanceId]);
        Assert.Equal([map.HeroList.Keys.First()], entries[1].HeroLeave.InstanceIdList);
        Assert.Equal([leaver.InstanceId], entries[2].CharLeave.InstanceIdList);
        // Leaving the view does not take anybody out of the map: the hero and the monster that
        // left earlier are still named to the leaver. Of the two heroes only the first appears.
        Assert.Equal([player.InstanceId, map.HeroList.Keys.First(), monster.InstanceId],
            Assert.IsType<MSG_GC_INSTANCES_REMOVE>(Assert.Single(written)).InstanceIdList);
    }

    [Fact]
    public void Small_records_wait_for_the_list_of_the_frame_unless_the_battle_is_paused()
    {
        var player = Join(1);
        player.BroadCast(new MSG_ZGC_CHARACTER_HP());
        Assert.Single(player.BroadcastList.List);
        Assert.Empty(written);

        player.BroadCast(new MSG_ZGC_DAMAGE());
        Host.Paused = true;
        player.BroadCast(new MSG_ZGC_CHARACTER_HP());
        // The damage record goes out at once even without a pause. The second record of hit points
        // does so only because the battle is paused, and the list stays at one entry.
        Assert.Equal([typeof(MSG_ZGC_DAMAGE), typeof(MSG_ZGC_CHARACTER_HP)], written.ConvertAll(record => record.GetType()));
        Assert.Single(player.BroadcastList.List);
    }
}
