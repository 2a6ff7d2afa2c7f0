/*
 * Checks how a hate table picks, drops and reports its target. The constructor puts a hero on a
 * map, notes each hate message as a pair of old and new ids, and builds a subclass that opens the
 * protected list. Tests set targets directly or fill the list and let Update choose.
 */
namespace Zone.Tests.Hate;

public sealed class HateManagerTests : DungeonTest
{
    readonly List<(int Old, int New)> told = [];
    readonly Table hate;

    public HateManagerTests()
    {
        var map = new FieldMap(Sample, 1);
        var player = Join(map, 1);
        var hero = new Hero(player, new HeroInfo { Id = 1 });
        map.AddHero(hero);
        hero.SetPosition(new(0, 0));
        // Hooked up after the joining above, because the cast throws on any other kind of message.
        Host.Written = (_, record) =>
            told.Add((((MSG_ZGC_HATE_INFO)record).OldTargetInstanceId, ((MSG_ZGC_HATE_INFO)record).NewTargetInstanceId));
        hate = new(hero);
    }

    static Fighter Enemy(int id, float x)
    {
        var enemy = new Fighter();
        enemy.SetInstanceId(id);
        enemy.SetPosition(new(x, 0));
        return enemy;
    }

    /// <summary>
    /// Id 0 means no target. Setting the same target again tells nothing, and the immediate
    /// clearing at the end drops the target without a pair (11, 0).
    /// </summary>
    [Fact]
    public void Only_changes_of_the_target_are_told()
    {
        var (a, b) = (Enemy(11, 1), Enemy(12, 1));
        hate.ClearAllHates();
        foreach (var target in new[] { a, a, b, null, a })
            hate.SetTarget(target);
        hate.ClearTargetHateImmediately(a);
        Assert.Null(hate.Target);
        Assert.Equal([(0, 11), (11, 12), (12, 0), (0, 11)], told);
    }

    /// <summary>
    /// Enemy 14 stands at 6, beyond the reach of 5, and 15 has idled for 10. Of 12 and 13, equal at
    /// 9, the nearer 13 wins. One second is not yet enough for a refresh; 1.1 is.
    /// </summary>
    [Fact]
    public void A_refresh_forgets_the_far_and_the_long_idle_and_picks_the_most_hated_then_the_nearest()
    {
        hate.Add(Enemy(11, 1), 5);
        hate.Add(Enemy(12, 4), 9);
        hate.Add(Enemy(13, 3), 9);
        hate.Add(Enemy(14, 6), 99);
        hate.Add(Enemy(15, 1), 99).AddIdleTime(10);
        hate.Update(1);
        Assert.Null(hate.Target);
        hate.Update(0.1f);
        Assert.Equal(13, hate.Target!.InstanceId);
        Assert.Equal([11, 12, 13], hate.Ids);
    }

    sealed class Table(FieldObject owner) : HateManager(owner, 5, 1, 10)
    {
        public IEnumerable<int> Ids => hateList.Keys;

        public HateInfo Add(FieldObject enemy, int value) => hateList[enemy.InstanceId] = new(enemy, value);
    }
}
