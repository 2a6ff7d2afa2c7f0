/*
 * Lets a party fight in a dungeon and checks what happens when a hero is revived or the player
 * comes back. The constructor collects each message and, from the broadcast lists, the ids of
 * those who started a skill; then it creates the dungeon. Run moves the clock and the dungeon
 * together.
 */
using System.Linq;
using Google.Protobuf;

namespace Zone.Tests.Maps;

public class RevivalTests : DungeonTest
{
    readonly List<IMessage> sent = [];
    readonly HashSet<int> casters = [];

    public RevivalTests()
    {
        Host.Written = (_, record) =>
        {
            sent.Add(record);
            if (record is MSG_GC_BROADCAST_LIST list)
                casters.UnionWith(list.List.Where(entry => entry.SkillStart != null).Select(entry => entry.SkillStart.CasterId));
        };
        Host.Player = Party();
        Host.CreateDungeon(Sample);
    }

    [Fact]
    public void A_revived_hero_fights_again()
    {
        var dungeon = Host.Dungeon!;
        Run(3);
        var hero = dungeon.HeroList.Values.First();
        hero.UpdateHp(DamageType.Time, -hero.GetMaxHp(), null);
        // The loss alone does not change the state; the state machine needs some steps to reach
        // DEAD.
        Run(1);
        Assert.Equal(FsmStateType.DEAD, hero.CurFsmStateType);
        dungeon.EnergyCanCount = 2;
        // Casts from before the death must not count, since a later cast is the proof that the
        // hero fights again.
        sent.Clear();
        casters.Clear();
        dungeon.ReviveHero(hero);
        // One revival is paid from the 2, which leaves 1.
        Assert.Equal(new MSG_ZGC_TEAM_DUNGEON_ENERGY_INFO { EnergyCanNum = 1, ReviveCount = 1 }, sent.OfType<MSG_ZGC_TEAM_DUNGEON_ENERGY_INFO>().Single());
        Run(8);
        Assert.False(hero.IsDead);
        Assert.Contains(hero.InstanceId, casters);
    }

    [Fact]
    public void Whoever_comes_back_gets_the_whole_battle()
    {
        var dungeon = Host.Dungeon!;
        Run(3);
        var player = Host.Player!;
        var ids = dungeon.HeroList.Keys.ToList();
        // Coming back to the same dungeon must keep the heroes already there, with their ids in
        // the same order.
        player.OnMoveMap(dungeon, true);
        Assert.True(player.GetReEnterDungeon());
        Assert.Equal(ids, dungeon.HeroList.Keys);
        sent.Clear();
        dungeon.SyncReEnterDungeonInfo(player);
        var record = Assert.IsType<MSG_ZGC_REENTER_DUNGEON>(Assert.Single(sent));
        // One message carries all eight field objects.
        Assert.Equal(1 + 4 + 3, record.FieldObjectList.Count);
        Assert.False(record.NeedAlarm);
    }

    void Run(float seconds)
    {
        for (var left = seconds; left > 0; left -= 0.05f)
        {
            Repeatable.Tick(0.05f);
            Host.Dungeon!.Update(0.05f);
        }
    }
}
