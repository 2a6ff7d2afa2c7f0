/*
 * Checks how hit points compare with a share of the maximum and how a bonus is capped. Rates count
 * in ten-thousandths, so 5000 is half.
 */
namespace Zone.Tests.Objects;

public class HitPointTests : ZoneTest
{
    readonly Fighter fighter = new();

    void Set(long hp, long maxHp)
    {
        fighter.SetNatureBaseValue(NatureType.PRO_MAX_HP, maxHp);
        fighter.SetNatureBaseValue(NatureType.PRO_HP, hp);
    }

    /// <summary>
    /// Half of 101 is 50.5, cut to 50: 49 is below, and 50 is neither below nor above but passes
    /// the test for equal or greater.
    /// </summary>
    [Theory]
    [InlineData(49, 101, 5000, -1)]
    [InlineData(50, 101, 5000, 0)]
    [InlineData(2999, 10000, 3000, 0)] // single precision: 3000 * 0.0001 is a little less than 0.3
    [InlineData(3000, 10000, 3000, 1)]
    public void Rates_test_against_a_truncated_threshold(long hp, long maxHp, int rate, int side)
    {
        Set(hp, maxHp);
        Assert.Equal((side < 0, side > 0, side >= 0),
            (fighter.HpLessThanRate(rate), fighter.HpGreaterThanRate(rate), fighter.HpEqualOrGreaterThanRate(rate)));
    }

    /// <summary>
    /// Hit points already above the maximum drop to it: 120 + 5 ends at 100.
    /// </summary>
    [Theory]
    [InlineData(90, 30, 100)]
    [InlineData(120, 5, 100)]
    [InlineData(90, -30, 60)]
    public void A_bonus_ends_at_the_maximum(long hp, long bonus, long expected)
    {
        Set(hp, 100);
        fighter.AddNatureAddedValue(NatureType.PRO_HP, bonus, false);
        Assert.Equal(expected, fighter.GetHp());
    }
}
