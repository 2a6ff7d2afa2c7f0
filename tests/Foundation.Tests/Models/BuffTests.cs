/*
 * Checks how rows of the buff tables become models: paired cells, the control flag, lists of
 * effect names and the sharing of built models. The helper Buff loads a one-row table and fetches
 * its model, and the base class clears tables and caches after each test.
 */
using CommonUtility;
using ServerModels;
using ServerShared;

namespace Foundation.Tests.Models;

public class BuffTests : ModelTestBase
{
    static BuffModel Buff(string cells)
    {
        Load("Buff", $"<b id='1' {cells}/>");
        return BuffLibrary.GetBuffModel(1)!;
    }

    [Theory]
    [InlineData("71:5000", 71, 5000)]
    [InlineData("71", 0, 0)]
    [InlineData("71:", 0, 0)]
    [InlineData("a:5000", 0, 0)]
    [InlineData("71:50:1", 0, 0)]
    public void Only_a_whole_pair_ties_a_buff_to_an_attribute(string cell, int type, int ratio)
    {
        var buff = Buff($"NatureRatio='{cell}'");
        Assert.Equal(((NatureType)type, ratio), (buff.NatureType, buff.NatureRatio));
    }

    /// <summary>
    /// The values sit on both sides of the limits: 9 to 12 take control, 8 and 13 do not.
    /// </summary>
    [Theory]
    [InlineData(8, false)]
    [InlineData(9, true)]
    [InlineData(12, true)]
    [InlineData(13, false)]
    public void Four_kinds_take_control(int type, bool controls) =>
        Assert.Equal(controls, Buff($"BuffType='{type}'").ControlledBuff);

    [Fact]
    public void Models_are_shared_and_missing_rows_looked_up_again()
    {
        var buff = Buff("name='x' m='2:100'");
        Assert.Same(buff, BuffLibrary.GetBuffModel(1));
        Assert.Equal(new(2, 100), buff.M);
        // A missing row is not remembered as missing, so the row loaded next is found.
        Assert.Null(BuffLibrary.GetBuffModel(2));
        Load("Buff", "<b id='2'/>");
        Assert.NotNull(BuffLibrary.GetBuffModel(2));
    }

    [Fact]
    public void Effect_lists_keep_empty_names()
    {
        Load("BattleBuffEffect", "<b id='1' Effect='a||b||' MonsterEffect='m'/>");
        var look = BuffClientEffectLibrary.GetBuffClientEffectModel(1)!;
        // The closing '||' leaves an empty last name, and a cell that is absent gives one empty
        // name, not an empty list.
        Assert.Equal(["a", "b", ""], look.EffName);
        Assert.Equal(["m"], look.MonsterEffName);
        Assert.Equal([""], look.HitEffect);
    }
}
