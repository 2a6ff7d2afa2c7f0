/*
 * Checks the random helpers for repeatability, range and distribution, and a normal distribution
 * against known values. The generators are static and keep their state between tests, so the
 * constructor resets RAND, and Dispose resets it again and returns SeedSource to its secure mode.
 */
using System;
using System.Linq;
using CommonUtility;

public sealed class ChanceTests : IDisposable
{
    public ChanceTests() => RAND.Reset();

    public void Dispose()
    {
        RAND.Reset();
        SeedSource.UseSecure();
    }

    static int[] Draw(int count) => [.. Enumerable.Range(0, count).Select(_ => RAND.Range(1, 1000000))];

    [Fact]
    public void Sequence_starts_again_after_ten_thousand_draws()
    {
        var first = Draw(10000);
        Assert.Equal(first.Take(10), Draw(10));
    }

    [Fact]
    public void Reals_do_not_count_towards_the_restart()
    {
        var first = Draw(1);
        RAND.RangeFloat(0, 1);
        RAND.NextDouble();
        // With the first draw this makes exactly 10000. Had the two reals counted as well, the
        // restart would have come two draws earlier and the next number would be the third of the
        // sequence.
        Draw(9999);
        Assert.Equal(first, Draw(1));
    }

    [Fact]
    public void Same_seeds_repeat_everything_that_draws()
    {
        int[] Run()
        {
            // Both sources have to be seeded, since the draws below come from RAND as well as from
            // NewRAND.
            SeedSource.Reset(7);
            RAND.Reset(11);
            var place = new Vec2();
            Vec2.RandomPos(place, 1000);
            return [.. Draw(5), NewRAND.Next(1, 1000000), (int)place.x, RAND.Happened(50) ? 1 : 0, .. Draw(5)];
        }
        Assert.Equal(Run(), Run());
    }

    /// <summary>
    /// Both ends are included. If max is below min, min is returned, and the last case shows that
    /// an upper end of int.MaxValue doesn't overflow.
    /// </summary>
    [Theory]
    [InlineData(3, 3, 3, 3)]
    [InlineData(1, 0, 1, 1)]
    [InlineData(-2, 2, -2, 2)]
    [InlineData(2147483640, int.MaxValue, 2147483640, int.MaxValue)]
    public void Range_reaches_both_ends_and_nothing_else(int min, int max, int lowest, int highest)
    {
        var draws = Enumerable.Range(0, 1000).Select(_ => RAND.Range(min, max)).ToArray();
        Assert.Equal((lowest, highest), (draws.Min(), draws.Max()));
        Assert.InRange(NewRAND.Next(min, max), lowest, highest);
    }

    [Fact]
    public void Draws_are_spread_evenly()
    {
        // 45 to 55 are eleven values, so 110000 draws give about 10000 each.
        var counts = new int[11];
        for (var i = 0; i < 110000; i++)
            counts[NewRAND.Next(45, 55) - 45]++;
        Assert.All(counts, count => Assert.InRange(count, 9400, 10600));
    }

    [Fact]
    public void Weights_decide_the_index()
    {
        // When all weights are 0 the last index is returned, and for an empty list 0.
        Assert.Equal(2, RAND.RollBall([0, 0, 0]));
        Assert.Equal(0, RAND.RollBall([]));
        var hits = Enumerable.Range(0, 9000).Select(_ => RAND.RollBall([0, 30, 70])).ToLookup(i => i);
        Assert.Empty(hits[0]);
        // 30 of 100 parts of 9000 draws are 2700, with 250 allowed either way.
        Assert.InRange(hits[1].Count(), 2450, 2950);
    }

    [Fact]
    public void Chances_of_none_and_all_are_certain()
    {
        for (var i = 0; i < 1000; i++)
            Assert.True(RAND.Happened(100) && !RAND.Happened(0));
    }

    /// <summary>
    /// Probabilities are whole ten-thousandths: one deviation above the mean gives 0.8413, that is
    /// 8413.
    /// </summary>
    [Theory]
    [InlineData(0, 5000)]
    [InlineData(1, 8413)]
    [InlineData(-1, 1587)]
    [InlineData(3.01f, 9990)]
    [InlineData(5, 10000)]
    public void Normal_distribution(float value, int probability) =>
        Assert.Equal(probability, NormalDistribution.CalcProbability(0, 1, value));

    /// <summary>
    /// A deviation of 0 can't be divided by, so the answer is 0 even for a value above the mean.
    /// </summary>
    [Fact]
    public void Normal_distribution_without_deviation_gives_none() =>
        Assert.Equal(0, NormalDistribution.CalcProbability(0, 0, 5));
}
