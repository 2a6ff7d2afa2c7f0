/*
 * Checks how MonsterLibrary and MonsterGenLibrary build models from rows and keep them. Plain
 * monsters are read on request, monster heroes exist only after a create call, and generators can
 * be fetched singly or by map, with both ways sharing the same instances.
 */
using System.Collections.Generic;
using CommonUtility;
using Foundation.Tests.Models;
using ServerShared;

public class MonsterTests : ModelTestBase
{
    [Fact]
    public void Monsters_are_read_from_their_row()
    {
        // A fractional range is cut, not rounded, so 7.9 gives 7.
        Load("Monster", "<m id='1' SearchRange='7.9' FollowRange='12' PRO_ATK='350' Triggers='701||702|' Skills='5001:1|5002:3'/><m id='2'/>");
        var monster = MonsterLibrary.GetMonsterModel(1)!;
        Assert.Equal((7, 12), (monster.SearchRange, monster.FollowRange));
        Assert.Equal(new Dictionary<NatureType, int> { [NatureType.PRO_ATK] = 350 }, monster.NatureList);
        Assert.Equal(0, monster.GetNature(NatureType.PRO_DEF));
        Assert.Equal([701, 702], monster.TriggerList);
        Assert.Equal(["5001:1", "5002:3"], monster.SkillList);
        // Without a Skills cell the list holds one empty string instead of being empty, so callers
        // must expect that entry.
        Assert.Equal([""], MonsterLibrary.GetMonsterModel(2)!.SkillList);
        Assert.Null(MonsterLibrary.GetMonsterModel(4));
    }

    [Fact]
    public void Monster_heroes_must_be_created_first()
    {
        Load("MonsterHero", "<m id='1' HeroId='5' PRO_MAX_HP='900'/>");
        // The getter only looks up what CreateMonsterHeroModel has stored; the row alone is not
        // enough.
        Assert.Null(MonsterLibrary.GetMonsterHeroModel(1));
        var hero = MonsterLibrary.CreateMonsterHeroModel(1)!;
        Assert.Equal((5, 1, 900L), (hero.HeroId, hero.Level, hero.NatureList[NatureType.PRO_MAX_HP]));
        Assert.Same(hero, MonsterLibrary.CreateMonsterHeroModel(1));
        Assert.Same(hero, MonsterLibrary.GetMonsterHeroModel(1));
        Assert.Null(MonsterLibrary.CreateMonsterHeroModel(2));
    }

    [Fact]
    public void A_map_gets_all_its_generators_even_when_one_was_asked_for_before()
    {
        Load("ZoneMonster", "<g id='3' MapId='9001'/><g id='1' MapId='9001' MonsterType='0'/><g id='2' MapId='7'/>");
        // Caching one generator first must not make the map's list look complete. The list still
        // holds both, in table order, and reuses this instance.
        var one = MonsterGenLibrary.GetModelById(1);
        var all = MonsterGenLibrary.GetModelsByMap(9001)!;
        Assert.Equal([3, 1], all.ConvertAll(generator => generator.Id));
        Assert.Same(one, all[1]);
        Assert.Same(all, MonsterGenLibrary.GetModelsByMap(9001));
        Assert.Null(MonsterGenLibrary.GetModelsByMap(8));
        // A missing MonsterType becomes int.MinValue, which keeps it distinct from a written 0.
        Assert.Equal((int.MinValue, 0), ((int)all[0].ModelType, (int)all[1].ModelType));
    }
}
