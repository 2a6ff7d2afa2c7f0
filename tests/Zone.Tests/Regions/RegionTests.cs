/*
 * Checks a grid of regions with 10 columns and 6 rows whose lowest corner is (-5, -3). An index
 * counts along x first, so one row up adds 10.
 */
namespace Zone.Tests.Regions;

public sealed class RegionTests : DungeonTest
{
    readonly RegionManager regions = new();

    public RegionTests() => Assert.True(regions.Init(new FieldMap(Sample, 1), 10, 6, -5, -3));

    /// <summary>
    /// (-2, -2) lies in column 3 of row 1, index 13. Fractions are cut toward zero, so -5.5 still
    /// belongs to column 0 while -6 is outside.
    /// </summary>
    [Theory]
    [InlineData(-5.5f, 0f, 30)]
    [InlineData(-2f, -2f, 13)]
    [InlineData(4.9f, 2.9f, 59)]
    [InlineData(5f, 0f, -1)]
    [InlineData(0f, 3f, -1)]
    [InlineData(-6f, 0f, -1)]
    public void A_position_has_the_region_around_it(float x, float y, int index)
    {
        Assert.Equal(index, regions.GetRegionIndex(new(x, y)));
        Assert.Equal(index, regions.GetRegion(new Vec2(x, y))?.Index ?? -1);
    }

    [Fact]
    public void Neighbours_end_at_the_edge()
    {
        var region = regions.GetRegion(13, 0, 0)!;
        Assert.Equal((-2, -2), (region.X, region.Y));
        // The order starts one row up and runs clockwise. At the edge an entry is null rather than
        // the end of the row before.
        Assert.Equal([23, 24, 14, 4, 3, 2, 12, 22], Array.ConvertAll(region.NeighborList, it => it!.Index));
        Assert.Null(regions.GetRegion(10, 0, 0)!.NeighborList[(int)RegionDirection.REGION_W]);
        Assert.True(region.InMyRegions(region));
        Assert.False(region.IsNeighbor(region));
        Assert.False(region.InMyRegions(regions.GetRegion(15, 0, 0)));
    }

    [Fact]
    public void A_grid_of_negative_size_is_refused() => Assert.False(new RegionManager().Init(new FieldMap(Sample, 1), 10, -2, 0, 0));
}
