/*
 * Checks dungeon rows and combined skills. Dungeons are built when asked for, while the combined
 * skills answer only after Init has read both of their tables.
 */
using CommonUtility;
using ServerShared;

namespace Foundation.Tests.Models;

public class DungeonTests : ModelTestBase
{
    /// <summary>
    /// The offset (1, 2) is added to the first point, giving (11, 2) for slot 1. The others turn
    /// that about the centre: slot 2 a quarter clockwise to (2, -11), slot 3 a quarter
    /// counter-clockwise, slot 4 by half.
    /// </summary>
    [Theory]
    [InlineData(1, 11, 2)]
    [InlineData(2, 2, -11)]
    [InlineData(3, -2, 11)]
    [InlineData(4, -11, -2)]
    public void Every_formation_faces_the_centre(int slot, float x, float y)
    {
        Load("Dungeon", "<d id='1' CenterPoint='0:0' FirstPoint='10;0'/>");
        Assert.Equal(new Vec2(x, y), DungeonLibrary.GetDungeon(1)!.GetPosition4Count(slot, new Vec2(1, 2)));
    }

    [Fact]
    public void A_dungeon_without_stop_time_is_reported_and_built()
    {
        // Empty parts between or after the '|' of Triggers are skipped.
        Load("Dungeon", "<d id='1' Type='16' ClientCloseTime='0' Triggers='101||102|' BeginPos='1:2|3:4'/>");
        var dungeon = DungeonLibrary.GetDungeon(1)!;
        Assert.Contains("ClientCloseTime", Assert.Single(Log));
        Assert.Equal([101, 102], dungeon.Triggers);
        Assert.Equal([new(1, 2), new(3, 4)], dungeon.BeginPosList);
        Assert.Null(DungeonLibrary.GetDungeon(3));
    }

    [Fact]
    public void Combined_skills_know_pairs_in_either_order()
    {
        Load("MixSkillHero", "<h id='5' Hero_1='1002' Hero_2='1001'/><h id='6' Hero_1='1001' Hero_2='1002'/>");
        Load("MixSkillPolicy", "<p id='1' Buffs='1|2||3|4|5'/><p id='2' Buffs='7|8'/>");
        Assert.Null(MixSkillLibrary.GetMixSkillModel(1));
        MixSkillLibrary.Init();
        Assert.True(MixSkillLibrary.TryGetHeroComposeId(1001, 1002, out var id));
        // Both rows name the same pair in opposite order, and the first one, 5, is kept.
        Assert.Equal(5, id);
        Assert.False(MixSkillLibrary.TryGetHeroComposeId(1001, 1001, out _));
        // Asking for more buffs than the policy has returns those it has, here two for four.
        Assert.Equal([7, 8], MixSkillLibrary.GetMixSkillModel(2)!.GenerateBuffs(4));
        var drawn = MixSkillLibrary.GetMixSkillModel(1)!.GenerateBuffs(4);
        Assert.Equal(4, drawn.Count);
        Assert.All(drawn, buff => Assert.InRange(buff, 1, 5));
    }
}
