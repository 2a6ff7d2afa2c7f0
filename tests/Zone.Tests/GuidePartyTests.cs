/*
 * Checks how the guide tables become a party of heroes with soul rings, and what is reported when
 * a row does not fit. The log sinks are static, so each test sets its own and clears it
 * afterwards.
 */
namespace Zone.Tests;

public class GuidePartyTests : DungeonTest
{
    [Fact]
    public void Rings_keep_their_whole_id()
    {
        // This is 30064771075; cut to 32 bits it would be 3.
        const long ring = (7L << 32) + 3;
        Load("GuideBattleHero", $"<row id='900' DungeonId='7' HeroId='1001' SoulRing='{ring}:2:1:300||broken'/>");
        var errors = new List<string>();
        Logger.PlatformLog.ErrorSink = errors.Add;
        var hero = Assert.Single(GuideParty.Heroes(7, 0, 4));
        Logger.PlatformLog.ErrorSink = null;
        Assert.Equal([ring], hero.GetSoulRingInfo().Keys);
        Assert.Equal(["伙伴魂环配置错误：broken"], errors);
    }

    [Fact]
    public void Whoever_comes_twice_and_a_second_ring_at_one_place_stay_out()
    {
        Load("GuideBattleHero", """
            <row id='1' DungeonId='7' HeroId='0' SoulRing='311:1:1:800||312:1:1:800||313:1:2:800'/>
            <row id='2' DungeonId='7' HeroId='1001'/>
            <row id='3' DungeonId='7' HeroId='1002'/>
            """);
        List<string> warnings = [];
        Logger.PlatformLog.WarnSink = warnings.Add;
        var heroes = GuideParty.Heroes(7, 1001, 4);
        Logger.PlatformLog.WarnSink = null;
        // HeroId 0 takes the id passed in, 1001, so row 2 repeats it and is dropped, and 1002
        // moves up to place 2. Ring 312 shares place 1 with 311 and is dropped too, which makes
        // two warnings.
        Assert.Equal([(1001, 1), (1002, 2)], heroes.ConvertAll(hero => (hero.Id, hero.EquipIndex)));
        Assert.Equal([311, 313], heroes[0].GetSoulRingInfo().Keys);
        Assert.Equal(2, warnings.Count);
    }
}
