/*
 * Checks the hero data: models read from HeroCard, places and priorities from HeroConfig and
 * HeroPos, triggers from HeroGodDetail, and the attributes and rings held by a HeroInfo.
 * HeroLibrary.GetHeroModel reads a model when asked, while the places and the god details need
 * Init after the tables are loaded. Rows that cannot be read yield null and a line in Log, which
 * the tests count.
 */
using System;
using System.Collections.Generic;
using CommonUtility;
using EnumerateUtility;
using Foundation.Tests.Models;
using ServerModels;
using ServerShared;

public class HeroTests : ModelTestBase
{
    [Fact]
    public void Hero_lists_skip_what_is_no_number()
    {
        // Skills drops empty and non-numeric pieces, but StepSpecial is strict: the empty piece in
        // '7|' costs row 7 its whole model. AttackRange is filled from the column AttaclRange, so
        // row 5 gets 0 and row 6 gets 4.
        Load("HeroCard", "<h id='5' Skills='1001||1002|x' StepSpecial='7|8' AttackRange='3' DefaultSoulRing='1:300|2:301-s:WaitAwaken'/>"
            + "<h id='6' StepSpecial='7' AttaclRange='4' DefaultSoulRing='1:300-s:Other'/><h id='7' StepSpecial='7|'/>");
        var hero = HeroLibrary.GetHeroModel(5)!;
        Assert.Equal([1001, 1002], hero.Skills);
        Assert.Empty(hero.Triggers);
        Assert.Equal([7, 8], hero.StepSpecial);
        // The rings stand before the dash as position:id pairs and the state after it; an unknown
        // state such as Other gives Normal.
        Assert.Equal(new Dictionary<int, int> { [1] = 300, [2] = 301 }, hero.DefaultSoulRings);
        Assert.Equal((WuhunState.WaitAwaken, 0), (hero.DefaultSoulRingState, hero.AttackRange));
        Assert.Equal((WuhunState.Normal, 4), (HeroLibrary.GetHeroModel(6)!.DefaultSoulRingState, HeroLibrary.GetHeroModel(6)!.AttackRange));
        Assert.Same(hero, HeroLibrary.GetHeroModel(5));
        // The failure is remembered: two requests for row 7 leave one line in Log.
        Assert.Null(HeroLibrary.GetHeroModel(7));
        Assert.Null(HeroLibrary.GetHeroModel(7));
        Assert.Contains("HeroCard, row 7, column StepSpecial", Assert.Single(Log));
        Assert.Null(HeroLibrary.GetHeroModel(8));
    }

    [Fact]
    public void Places_and_priorities_come_from_the_tables()
    {
        Load("HeroConfig", "<c id='1' HeroPosCount='3' HeroCollisionRadius='0.5' HeroPosCollision='1:3|2:x|3:1'/>");
        Load("HeroPos", "<p id='1' Pos='1' PosX='2' PosY='3'/><p id='2' Pos='1' PosX='9'/>");
        HeroLibrary.Init();
        // The unreadable '2:x' and the absent 4 both give 0.
        Assert.Equal((3, 0, 1, 0), (HeroLibrary.GetHeroPosCollisions(1), HeroLibrary.GetHeroPosCollisions(2),
            HeroLibrary.GetHeroPosCollisions(3), HeroLibrary.GetHeroPosCollisions(4)));
        // Each call hands out its own Vec2, so a caller that changes the result does not move the
        // stored place.
        HeroLibrary.GetHeroPos(1).x = 100;
        Assert.Equal(new Vec2(2, 3), HeroLibrary.GetHeroPos(1));
        // Row 2 repeats Pos 1 and does not displace the first row; it adds no place 2 either, and
        // an unknown place is the zero vector.
        Assert.Equal(new Vec2(), HeroLibrary.GetHeroPos(2));
        Assert.Equal(2, Log.Count);

        Load("HeroConfig", "<c id='1' HeroPosCollision='1:5'/>");
        Load("HeroPos", "");
        // A second Init overwrites the priorities it finds and keeps the others, so 3 still gives
        // 1, but the places are emptied first.
        HeroLibrary.Init();
        Assert.Equal((5, 1), (HeroLibrary.GetHeroPosCollisions(1), HeroLibrary.GetHeroPosCollisions(3)));
        Assert.Equal(new Vec2(), HeroLibrary.GetHeroPos(1));
    }

    [Fact]
    public void A_ring_worn_twice_keeps_its_first_level()
    {
        var hero = new HeroInfo { Id = 5 };
        hero.AddSoulRingInfo(9, 1, 2, 300);
        // The repeated ring id 9 is refused and logged, leaving level 1 from the first call.
        hero.AddSoulRingInfo(9, 7, 2, 300);
        Assert.Equal((1, 2, 300), (hero.GetSoulRingInfo()[9].Item1, hero.GetSoulRingInfo()[9].Item2, hero.GetSoulRingInfo()[9].Item3));
        Assert.Equal("魂环错误 id重复 伙伴id：5 魂环id:9", Assert.Single(Log));
        hero.AddNatureBaseValue((int)NatureType.PRO_ATK, 100);
        // The 50 goes to the clone only, so the hero still has 100.
        hero.NatureClone.AddNatureBaseValue(NatureType.PRO_ATK, 50);
        Assert.Equal(100, hero.GetNatureValue((int)NatureType.PRO_ATK));
    }

    [Fact]
    public void Gods_bring_triggers()
    {
        Load("HeroGodDetail", "<g id='1' Trigger='701|702'/><g id='2'/><g id='3' Trigger='x'/>");
        GodHeroLibrary.Init();
        // No Trigger cell means an empty list. A cell that is no number loses the row and logs it,
        // while the missing row 4 gives null without a line.
        Assert.Equal([701, 702], GodHeroLibrary.GetHeroGodDetailModel(1)!.Triggers);
        Assert.Empty(GodHeroLibrary.GetHeroGodDetailModel(2)!.Triggers);
        Assert.Null(GodHeroLibrary.GetHeroGodDetailModel(3));
        Assert.Null(GodHeroLibrary.GetHeroGodDetailModel(4));
        Assert.Single(Log);
    }

    [Fact]
    public void Attributes_are_read_by_their_names()
    {
        var model = new BasicFloatNatureModel(Cells.Row("PRO_ATK='120.5' PRO_SPD='3' PRO_DEF=''"));
        // NatureList leaves out the empty PRO_DEF cell, while ToDictionary lists all 13 attributes
        // and fills the gaps with 0.
        Assert.Equal(new Dictionary<NatureType, float> { [NatureType.PRO_ATK] = 120.5f, [NatureType.PRO_SPD] = 3 }, model.NatureList);
        Assert.Equal((13, 120.5f, 0f), (model.ToDictionary().Count, model.ToDictionary()[NatureType.PRO_ATK], model.PRO_DEF));
        // Column names are case-sensitive: the property A takes the 2 from a, not the 5 from A.
        var factor = new BasicNatureFactorModel(Cells.Row("NatureType='PRO_ATK' a='2' A='5'"));
        Assert.Equal((NatureType.PRO_ATK, 2f), (factor.NatureType, factor.A));
        Assert.ThrowsAny<FormatException>(() => new BasicNatureFactorModel(Cells.Row("a='2'")));
    }
}
