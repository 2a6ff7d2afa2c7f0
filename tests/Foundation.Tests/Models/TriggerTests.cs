/*
 * Checks the trigger libraries and the keys of trigger parameters. Some libraries are filled by
 * Init and return null until then; others read their table when a model is asked for. Both kinds
 * take their rows from the tables loaded by the test.
 */
using System;
using System.Linq;
using CommonUtility;
using ServerShared;

namespace Foundation.Tests.Models;

public class TriggerTests : ModelTestBase
{
    [Fact]
    public void Filled_libraries_know_nothing_before_Init()
    {
        Load("TriggerCreatedByGod", "<t id='1' Probability='100:2000'/>");
        Assert.Null(TriggerCreatedByGodLibrary.GetModel(1));
        TriggerCreatedByGodLibrary.Init();
        Assert.Equal(new(100, 2000), TriggerCreatedByGodLibrary.GetModel(1)!.Probability);
        // No table of this name is loaded, so Init reports it by name and goes on.
        TriggerCreatedBySoulBoneLibrary.Init();
        Assert.Contains("TriggerCreatedBySoulBone", Assert.Single(Log));
    }

    [Fact]
    public void Every_on_demand_library_reads_its_own_table()
    {
        (string Table, Func<int, object?> Get)[] libraries =
        [
            ("TriggerCreatedBySkill", TriggerCreatedBySkillLibrary.GetModel),
            ("TriggerCreatedBySoulRing", TriggerCreatedBySoulRingLibrary.GetModel),
            ("TriggerInHero", TriggerInHeroLibrary.GetModel),
            ("TriggerInMap", TriggerInMapLibrary.GetModel),
            ("TriggerInMonster", TriggerInMonsterLibrary.GetModel),
        ];
        for (var i = 0; i < libraries.Length; i++)
        {
            // Each table gets a row id of its own and the earlier tables stay loaded, so a library
            // that read a neighbour's table would find a wrong id.
            Load(libraries[i].Table, $"<t id='{i + 1}'/>");
            Assert.Equal([i + 1], Enumerable.Range(1, 5).Where(id => libraries[i].Get(id) != null));
        }
    }

    /// <summary>
    /// The same number 7 can be a skill and a skill type; only the prefix keeps the two counters
    /// apart. A negative id keeps its sign.
    /// </summary>
    [Fact]
    public void Keys_of_skills_and_skill_types_never_meet()
    {
        Assert.Equal("SkillCastCount_7", TriggerParamKey.BuildSkillCastCount(7));
        Assert.Equal("SkillTypeCastCount_7", TriggerParamKey.BuildSkillTypeCastCount(7));
        Assert.Equal("PMSkillId_-2", TriggerParamKey.BuildPlayerMissedSkillKey(-2));
    }
}
