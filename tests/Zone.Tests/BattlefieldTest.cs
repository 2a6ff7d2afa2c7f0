/*
 * Sets up a dungeon map with an attacking player and one hero, for tests that need fighters at
 * known places but no whole battle. AddHero and AddMonster create a fighter, let Place bind it to
 * the map, then enter it in the map's list under the instance id that Place gave it.
 */
namespace Zone.Tests;

/// <summary>A map with a hero at its origin; whoever else is needed is placed by hand.</summary>
public abstract class BattlefieldTest : DungeonTest
{
    protected DungeonMap dungeon;
    protected PlayerChar player = new(1) { IsAttacker = true };
    protected Hero hero;

    protected BattlefieldTest()
    {
        dungeon = new(Sample, 1);
        player.SetCurrentMap(dungeon);
        hero = AddHero(0);
    }

    public override void Dispose()
    {
        base.Dispose();
        dungeon.Dispose();
    }

    protected Hero AddHero(float x, int heroId = 1)
    {
        var added = new Hero(player, new HeroInfo { Id = heroId });
        Place(added, x);
        dungeon.HeroList.Add(added.InstanceId, added);
        return added;
    }

    protected Monster AddMonster(float x)
    {
        var added = new Wolf { Borning = false };
        Place(added, x);
        dungeon.MonsterList.Add(added.InstanceId, added);
        return added;
    }

    /// <summary>
    /// Map and instance id come first, since the id is used to announce the fighter to the map and
    /// is the callers' key afterwards.
    /// </summary>
    void Place(FieldObject fighter, float x)
    {
        fighter.SetCurrentMap(dungeon);
        fighter.SetInstanceId(dungeon.TokenId);
        dungeon.AddObjectSimpleInfo(fighter.InstanceId, fighter.FieldObjectType);
        fighter.SetPosition(new Vec2(x, 0));
        fighter.SetRadius(0.5f);
        fighter.InitBuffManager();
    }

    /// <summary>
    /// Takes its model from row 101, so the monster library must be loaded before one is created.
    /// </summary>
    sealed class Wolf : Monster
    {
        public Wolf() => MonsterModel = MonsterLibrary.GetMonsterModel(101)!;
    }
}
