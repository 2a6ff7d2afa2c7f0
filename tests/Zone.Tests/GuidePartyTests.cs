namespace Zone.Tests;

public class GuidePartyTests : DungeonTest
{
    [Fact]
    public void Rings_keep_their_whole_id()
    {
        const long ring = (7L << 32) + 3;
        Load("GuideBattleHero", $"<row id='900' DungeonId='7' HeroId='1001' SoulRing='{ring}:2:1:300||broken'/>");
        var errors = new List<string>();
        Logger.PlatformLog.ErrorSink = errors.Add;
        var hero = Assert.Single(GuideParty.Heroes(7, 0, 4));
        Logger.PlatformLog.ErrorSink = null;
        Assert.Equal([ring], hero.GetSoulRingInfo().Keys);
        Assert.Equal(["伙伴魂环配置错误：broken"], errors);
    }
}
