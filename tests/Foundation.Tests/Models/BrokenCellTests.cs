/*
 * Checks that an unreadable cell costs no more than its own row or entry and leaves a log line
 * naming table, row and column. Each test loads small tables, asks the library for the result and
 * then reads the Log of the base class.
 */
using System;
using ServerShared;

namespace Foundation.Tests.Models;

public class BrokenCellTests : ModelTestBase
{
    [Theory]
    [InlineData("Dungeon", "Triggers='1|x' BeginPos='1:2'", "Triggers")]
    [InlineData("Monster", "Triggers='x'", "Triggers")]
    [InlineData("MixSkillPolicy", "Buffs='7|x'", "Buffs")]
    [InlineData("Skill", "MultipleTime='0.1|x'", "MultipleTime")]
    public void It_costs_its_row_and_is_named_once(string table, string cells, string column)
    {
        Load(table, $"<r id='3' {cells}/><r id='4' EffectList='1'/>");
        Load("MixSkillHero", "");
        // The combined skills are filled by Init and not on demand, so it has to run before the
        // lookups, after both of its tables are loaded.
        MixSkillLibrary.Init();
        Func<int, object?> get = table switch
        {
            "Dungeon" => DungeonLibrary.GetDungeon,
            "Monster" => MonsterLibrary.GetMonsterModel,
            "MixSkillPolicy" => MixSkillLibrary.GetMixSkillModel,
            _ => SkillLibrary.GetSkillModel,
        };
        Assert.Null(get(3));
        // Asking again must not report again, which the single matching log line below proves.
        Assert.Null(get(3));
        Assert.StartsWith($"Table {table}, row 3, column {column}: ", Assert.Single(Log, line => line.StartsWith("Table " + table, StringComparison.Ordinal)));
        Assert.NotNull(get(4));
    }

    [Fact]
    public void Settings_of_teams_go_on_without_the_broken_one()
    {
        Load("TeamConfig", "<t id='1' EnergyMaxNum='5' ReviveTime='0:10|x:20'/>");
        Load("BattleConfig", "<t id='1' EnergyMaxAdd='2'/>");
        TeamLibrary.Init();
        Assert.StartsWith("Table TeamConfig, row 1, column ReviveTime: ", Assert.Single(Log));
        // The entry 'x:20' is dropped, '0:10' still serves 3 revivals, and the second table is
        // read as well.
        Assert.Equal((5, 2f, 10), (TeamLibrary.EnergyMaxNum, TeamLibrary.EnergyMaxAdd, TeamLibrary.GetReviveCD(3)));
    }
}
