/*
 * Checks the records, ranks and formation that a player's hero manager keeps. The constructor
 * loads three heroes into the card table, one of job 1 and two of job 2, and binds a record for
 * each with its id as EquipIndex. The tests then ask by hero id or by job.
 */
using System.Linq;

namespace Zone.Tests.Objects;

public class HeroManagerTests : ZoneTest
{
    readonly HeroManager manager = new PlayerChar(1).HeroMng;

    public HeroManagerTests()
    {
        Load("HeroCard", """
            <h id='1' Job='1' HateRatio='3' StepSpecial='0'/>
            <h id='2' Job='2' HateRatio='1' StepSpecial='0'/>
            <h id='3' Job='2' HateRatio='2' StepSpecial='0'/>
            """);
        for (var id = 1; id <= 3; id++)
            manager.BindHeroInfo(new() { Id = id, EquipIndex = id });
    }

    [Fact]
    public void A_later_record_replaces_the_hero_in_its_place()
    {
        manager.BindHeroInfo(new() { Id = 1, Level = 9, EquipIndex = 1 });
        Assert.Equal([1, 2, 3], manager.GetHeroInfos().Keys);
        // An id without a record yields -1 here, whereas the rank by hate below yields 0.
        Assert.Equal((9, 1, -1), (manager.GetHeroInfo(1)!.Level, manager.GetHeroIdEquip(1), manager.GetHeroIdEquip(7)));
    }

    [Fact]
    public void The_least_hated_hero_ranks_first() =>
        Assert.Equal([3, 1, 2, 0], new[] { 1, 2, 3, 7 }.Select(manager.GetHeroIdHateEquip));

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void A_job_that_is_missing_forbids_the_way(int count, bool forbidden) =>
        Assert.Equal(forbidden, manager.CheckJobPermission(new() { [1] = 1, [2] = count }));

    [Fact]
    public void A_full_formation_takes_one_more()
    {
        HeroLibrary.HeroPosCount = 2;
        // Repeating a place changes nothing and returns false, while moving hero 1 to place 2
        // succeeds. With a count of 2, the third hero still gets in and the fourth entry is
        // refused.
        Assert.Equal([true, false, true, true, true, false],
            new[] { (1, 1), (1, 1), (1, 2), (2, 1), (3, 3), (4, 4) }.Select(entry => manager.UpdateHeroPos(entry.Item1, entry.Item2)));
        Assert.Equal(2, manager.GetHeroPosInfo(1)!.Item2);
        Assert.Null(manager.GetHeroPosInfo(4));
    }

    [Fact]
    public void A_hero_that_the_tables_do_not_know_is_not_created()
    {
        manager.BindHeroInfo(new() { Id = 8 });
        Assert.Null(manager.AddHero(8, null));
        Assert.Empty(manager.GetHeros());
    }
}
