/*
 * Checks how DataWrapper turns table rows into effect and animation records and how it splits list
 * cells. Rows are put in place with Load, read through DataListManager or by the loaders, and
 * compared as parsed objects. The loaders also fill dictionaries owned by the caller, one from id
 * to record and one from name to id.
 */
using System.Collections.Generic;
using System.Linq;
using DataProperty;
using Engine;
using Foundation.Tests.Models;

namespace Foundation.Tests.Effects;

public class DataWrapperTests : ModelTestBase
{
    static EffectInfo Effect(string cells)
    {
        Load("BattleEffect", $"<e id='1' {cells}/>");
        return DataWrapper.ParseBattleEffect(DataListManager.Inst.GetData("BattleEffect", 1)!);
    }

    /// <summary>
    /// A life of -1 becomes 99999 while -2 stays as it is, a negative delay becomes 0, and force is
    /// true for 1 but not for 2.
    /// </summary>
    [Theory]
    [InlineData("life='-1' delay='-0.5' force='2'", 99999, 0, false)]
    [InlineData("life='-2' delay='0.5' force='1'", -2, 0.5, true)]
    [InlineData("", 0, 0, false)]
    public void Special_numbers_of_an_effect(string cells, float life, float delay, bool force)
    {
        var effect = Effect(cells);
        Assert.Equal((life, delay, force), (effect.Life, effect.Delay, effect.Force));
    }

    [Fact]
    public void Free_parameters_are_pairs()
    {
        // Two of the four parts count: "bad" has no colon and "a:b:c" has one too many.
        var effect = Effect("param='Parabdla:1||position:1||bad||a:b:c'");
        Assert.Equal(2, effect.Vals.Count);
        Assert.True(effect.IsParabdlaMove && effect.IsPositionEff);
    }

    [Fact]
    public void Lists_split_at_double_bars()
    {
        // ParseArray keeps the empty piece between two separators, whereas GetSplitString below
        // drops empty pieces.
        Assert.Equal(["a", "", "b"], DataWrapper.ParseArray("a||||b"));
        Assert.Empty(DataWrapper.ParseArrayInt(""));
        Assert.Equal([1.5f, 2f], DataWrapper.ParseArrayFloat("1.5||2"));
        Assert.Equal(["a", "b"], DataWrapper.GetSplitString("::a::b:", ':'));
    }

    [Fact]
    public void The_older_record_stays_cached()
    {
        Load("BattleEffect", "<e id='1' name='x'/>");
        var records = new Dictionary<int, EffectInfo>();
        var names = new Dictionary<string, int>();
        var first = DataWrapper.LoadEffectData(records, names, "x");
        // Loading by id parses a fresh record even though the name already filled the cache, and
        // the cached one is not replaced.
        Assert.NotSame(first, DataWrapper.LoadEffectData(records, names, 1));
        Assert.Same(first, records[names["x"]]);
        Assert.Null(DataWrapper.LoadEffectData(records, names, "y"));
        Assert.Contains("y", Assert.Single(Log));
    }

    [Fact]
    public void Animations_sort_their_shakes_and_are_found_by_model()
    {
        // Shakes are ordered by their third number, so 2:7:0.2 precedes 1:5:0.8. The incomplete
        // "9" becomes shake id -1 and comes first.
        Load("Animation", """
            <a id="1" anim="run" model_name="bear" len="-1" camera_shake="1:5:0.8||2:7:0.2||9"/>
            <a id="2" anim="idle"/>
            """);
        var run = DataWrapper.LoadAnimData([], [], 1)!;
        Assert.Equal(("bear_run", 0f), (run.Key, run.During));
        Assert.Equal([-1, 7, 5], run.Shakes!.Select(shake => shake.shakeId));
        // Row 2 has no model_name and is left out of the index, which maps model to animation name
        // to row id.
        var index = new Dictionary<string, Dictionary<string, int>>();
        DataWrapper.InitAnimation(index);
        Assert.Equal(1, Assert.Single(index).Value["run"]);
    }
}
