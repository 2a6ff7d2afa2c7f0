/*
 * Checks how an attribute's value is put together from a basis, an added amount and a ratio in
 * ten-thousandths, and how a set of attributes stores, changes and clones them.
 */
using CommonUtility;

public class NaturesTests
{
    /// <summary>
    /// A positive ratio scales the basis alone and adds 1: 1000 * 1.15 + 50 + 1 = 1201. Zero and
    /// negative ratios leave 1050. The last row is one more than 2^24, which a float cannot hold,
    /// so the 1 is lost.
    /// </summary>
    [Theory]
    [InlineData(1000, 50, 1500, 1201)]
    [InlineData(1000, 50, 0, 1050)]
    [InlineData(1000, 50, -1500, 1050)]
    [InlineData(0, 0, 2000, 1)]
    [InlineData((1 << 24) + 1, 0, 0, 1 << 24)]
    public void Value_is_put_together_in_single_precision(long basis, long added, int ratio, long value)
    {
        var item = new NatureItem();
        item.SetValue(basis, added, ratio);
        Assert.Equal(value, item.Value);
    }

    [Fact]
    public void Missing_attributes_read_as_zero_and_appear_when_changed()
    {
        var natures = new Natures();
        Assert.Equal(0, natures.GetNatureValue(NatureType.PRO_HP));
        Assert.Null(natures.GetNature(NatureType.PRO_HP));
        natures.AddNatureBaseValue(NatureType.PRO_HP, -10);
        // The value stops at zero but the basis keeps its -10, so adding 25 later gives 15. The
        // null above shows that reading creates no entry.
        Assert.Equal(0, natures.GetNatureValue(NatureType.PRO_HP));
        Assert.Equal(-10, natures.GetNatureBaseValue(NatureType.PRO_HP));
        natures.SetNatureAddedValue(NatureType.PRO_HP, 25);
        Assert.Equal(15, natures.GetNatureValue(NatureType.PRO_HP));
    }

    [Fact]
    public void A_ratio_taken_back_leaves_no_trace()
    {
        var natures = new Natures();
        natures.SetNewNature(NatureType.PRO_ATK, 1000, 0, 0);
        natures.AddNatureRatio(NatureType.PRO_ATK, 500);
        Assert.Equal(1051, natures.GetNatureValue(NatureType.PRO_ATK));
        // The value has to be rebuilt from its stored parts: scaling 1051 back down would not
        // return exactly 1000.
        natures.AddNatureRatio(NatureType.PRO_ATK, -500);
        Assert.Equal(1000, natures.GetNatureValue(NatureType.PRO_ATK));
    }

    [Fact]
    public void A_clone_is_independent()
    {
        var natures = new Natures();
        natures.SetNatureBaseValue(NatureType.PRO_ATK, 5);
        var copy = natures.Clone();
        // The clone needs items of its own; sharing them would turn the 5 into 6.
        copy.SetNatureBaseValue(NatureType.PRO_ATK, 6);
        Assert.Equal(5, natures.GetNatureValue(NatureType.PRO_ATK));
    }
}
