/*
 * Checks the way from grid file to usable map: GeoMapModel parses the bytes, MapLibrary shares the
 * result between zones, and BaseMap answers questions about walking and paths. GridFile builds the
 * binary files in memory, and Field hands one to MapLibrary through LoadFile before loading the
 * Zone rows that name it. Missing or broken files must leave a map that answers without a grid and
 * logs one line.
 */
using System;
using System.IO;
using System.Linq;
using CommonUtility;
using Foundation.Tests.Models;
using ServerModels;
using ServerShared;
using ServerShared.Map;

public class MapTests : ModelTestBase
{
    /// <summary>
    /// The layout is a double marker, an int count and then x and y per cell. The count is passed
    /// separately so that tests can make it disagree with the cells.
    /// </summary>
    static byte[] GridFile(double marker, int count, params (int x, int y)[] cells)
    {
        var file = new BinaryWriter(new MemoryStream());
        file.Write(marker);
        file.Write(count);
        foreach (var (x, y) in cells)
        {
            file.Write(x);
            file.Write(y);
        }
        return ((MemoryStream)file.BaseStream).ToArray();
    }

    static GeoMapModel Geo(int count, params (int x, int y)[] cells) => new("test", GridFile(0.1, count, cells));

    /// <summary>A field of 40 by 30 cells with a wall at x = 20 that leaves a way at y = 29; cell (5, 5) stands alone.</summary>
    static BaseMap Field(params (int x, int y)[] blocked)
    {
        var cells = from x in Enumerable.Range(0, 40)
                    from y in Enumerable.Range(0, 30)
                    where (x != 20 || y == 29) && !blocked.Contains((x, y))
                    select (x, y);
        var file = GridFile(0.1, cells.Count(), [.. cells]);
        // Set before any map is requested, because models are kept once loaded. Zone 3 asks for
        // another name and gets null.
        MapLibrary.LoadFile = name => name == "Grid/field" ? file : null;
        Load("Zone", "<z id='1' fileName='field' MapType='10' AOIType='1'/><z id='2' fileName='field' MapType='1'/><z id='3' fileName='gone' MapType='14'/>");
        return new BaseMap(1, 2);
    }

    [Fact]
    public void Maps_share_the_grids_of_their_file()
    {
        // Zones 1 and 2 name the same file and so share one grid, though their models differ.
        var map = Field();
        var other = MapLibrary.GetMap(2)!;
        Assert.Same(map.Model!.Grid, other.Grid);
        Assert.Same(map.Model, MapLibrary.GetMap(1));
        Assert.True(map.Model.IsTeamDungeon() && map.Model.IsDungeon() && !other.IsDungeon() && !other.CanSkipBattle());
        Assert.Equal("(1, 1) (9, 1)", string.Join(' ', other.JpsPathFinder!.FindPath((1, 1), (9, 1), false)!));
    }

    [Fact]
    public void Without_a_model_or_a_grid_there_is_no_way()
    {
        Field();
        Assert.True(MapLibrary.GetMap(3)!.CanSkipBattle());
        Assert.Contains("gone", Assert.Single(Log));
        // Map 3 has a model without a grid and map 99 has no model; both must refuse politely
        // rather than throw.
        foreach (var map in new[] { new BaseMap(3, 1), new BaseMap(99, 1) })
        {
            Assert.False(map.IsWalkableAt(1, 1) || map.CheckPath(new Vec2(1, 1), new Vec2(2, 2)));
            Assert.Null(map.GetPath(new Vec2(1, 1), new Vec2(2, 2)));
        }
        Assert.Equal(0, new BaseMap(99, 1).MaxNum);
    }

    /// <summary>
    /// The ends keep their fractions while the turns are whole cells. Crossing the wall leads
    /// through its gap at 20:29. A blocked target gives the start twice, not null.
    /// </summary>
    [Theory]
    [InlineData("1.2:1.4", "15:7", "1.2:1.4 15:7")]
    [InlineData("1:1", "1.3:1", "1:1 1.3:1")]
    [InlineData("18.4:2", "22:2", "18.4:2 19:28 20:29 22:27 22:2")]
    [InlineData("2:2", "20:5", "2:2 2:2")]
    public void Paths_keep_both_ends_and_the_corners(string from, string to, string expected)
    {
        var path = Field().GetPath(new Vec2(from), new Vec2(to))!;
        Assert.Equal(expected, string.Join(' ', path.Select(point => FormattableString.Invariant($"{point.x}:{point.y}"))));
    }

    [Fact]
    public void Direct_lines_pass_no_blocked_cell()
    {
        // Two more blocked cells beside the wall give short lines something to hit.
        var map = Field((4, 4), (10, 3));
        var random = new Random(3);
        for (var i = 0; i < 2000; i++)
        {
            GridPos a = new(random.Next(40), random.Next(30)), b = new(random.Next(40), random.Next(30));
            // All cells of the rectangle, not only the strip that the quick test looks at.
            var isDirect = true;
            // A line is direct if each blocked cell in its rectangle is missed by it.
            // IntersectionGrid takes the end and the cell as offsets from a.
            for (var x = Math.Min(a.x, b.x); x <= Math.Max(a.x, b.x); x++)
                for (var y = Math.Min(a.y, b.y); y <= Math.Max(a.y, b.y); y++)
                    isDirect &= map.IsWalkableAt(x, y) || !PathStraightener.IntersectionGrid(b.x - a.x, b.y - a.y, x - a.x, y - a.y);
            Assert.Equal(isDirect, map.IsDirect(a, b));
        }
    }

    [Fact]
    public void Positions_round_halves_to_the_even_cell()
    {
        // Ties go to the even number, so 2.5 gives 2 but 3.5 gives 4.
        Assert.Equal(new GridPos(2, -2), BaseMap.VectorToGridPos(new Vec2(2.5f, -2.5f)));
        Assert.Equal(new GridPos(4, 0), BaseMap.VectorToGridPos(new Vec2(3.5f, 0.49f)));
    }

    [Fact]
    public void Grid_files_give_bounds_and_cells()
    {
        // The count of 2 ends the reading before (9, 9). The bounds lie one cell outside the cells
        // read, so x from 0 to 3 gives -1 to 4.
        var geo = Geo(2, (0, 0), (3, 2), (9, 9));
        Assert.Equal((-1, 4, -1, 3), (geo.MinX_Small, geo.MaxX_Small, geo.MinY_Small, geo.MaxY_Small));
        Assert.True(geo.OldGridSmall!.IsWalkableAt(3, 2) && !geo.OldGridSmall.IsWalkableAt(9, 9) && !geo.OldGridSmall.IsWalkableAt(1, 1));
        // Coordinates are kept in 16 bits: 70000 - 65536 = 4464.
        Assert.True(Geo(1, (70000, 1)).OldGridSmall!.IsWalkableAt(4464, 1));
        Assert.Empty(Log);
    }

    [Fact]
    public void Broken_grid_files_give_no_grid_and_one_line()
    {
        // In order: fewer cells than counted, counts of zero, below zero and far too large, an
        // extent of 60001 cells each way, a wrong marker, a file shorter than its header, and no
        // file.
        GeoMapModel[] broken =
        [
            Geo(3, (0, 0), (1, 1)), Geo(0), Geo(-1, (0, 0)), Geo(int.MaxValue, (0, 0)), Geo(2, (-30000, -30000), (30000, 30000)),
            new("test", GridFile(0.2, 1, (0, 0))), new("test", [1, 2, 3]), new("test", null),
        ];
        // A failed read leaves nothing half filled: grid and finders are null and the bound stays
        // 0.
        Assert.All(broken, geo => Assert.True(geo is { OldGridSmall: null, OldJpsFinderSmall: null, NewJpsFinderSmall: null, MaxX_Small: 0 }));
        Assert.Equal(broken.Length, Log.Count);
        Assert.All(Log, line => Assert.StartsWith("Grid/test: ", line));
    }
}
