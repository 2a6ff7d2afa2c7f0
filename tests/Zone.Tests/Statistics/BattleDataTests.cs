/*
 * Tests how damage and healing are totalled per hero and split into two lists according to the
 * player who asks.
 */
namespace Zone.Tests.Statistics;

public sealed class BattleDataTests : DungeonTest
{
    readonly FieldMap map;
    readonly PlayerChar player;
    readonly BattleDataManager data;

    public BattleDataTests()
    {
        map = new(Sample, 1);
        player = Join(map, 1);
        data = new(map);
    }

    Hero AddHero(PlayerChar owner, int id)
    {
        var hero = new Hero(owner, new HeroInfo { Id = id });
        map.AddHero(hero);
        return hero;
    }

    [Fact]
    public void Totals_are_told_by_side()
    {
        var own = AddHero(player, 1);
        // The enemy's hero also has id 1, so totals must be kept apart by owner as well as by
        // hero.
        var enemy = new PlayerChar(2) { IsAttacker = !player.IsAttacker };
        enemy.SetCurrentMap(map);
        var mate = AddHero(Join(map, 3), 5);
        data.AddBattleDataHurt(own, AddHero(enemy, 1), default, 5_000_000_000);
        // Hitting oneself counts as both dealt and taken, hence 5000000007 and 7. The first amount
        // is beyond the range of an int.
        data.AddBattleDataHurt(own, own, default, 7);
        data.AddBattleDataCure(mate, own, default, 3);

        var msg = data.GenerateBattleDataMsg(1);
        Assert.Equal(
            [
                new MSG_ZGC_BATTLE_DATA { Id = 1, Hurt = "5000000007", Damage = "7", Cure = "0" },
                new MSG_ZGC_BATTLE_DATA { Id = 5, Hurt = "0", Damage = "0", Cure = "3", IsTeamMember = true },
            ], msg.DataList);
        Assert.Equal([new MSG_ZGC_BATTLE_DATA { Id = 1, Hurt = "0", Damage = "5000000000", Cure = "0" }], msg.DefDataList);
        // No player here has id 9, and for such a viewer all three heroes land in the second list.
        Assert.Equal(3, data.GenerateBattleDataMsg(9).DefDataList.Count);
    }
}
