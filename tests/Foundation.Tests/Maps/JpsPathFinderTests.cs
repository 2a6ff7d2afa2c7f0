/*
 * Checks the grid maps behind the jump point search and the paths that JpsPathFinder finds on
 * them. Finder wraps a GridMap in an expansion policy, and Path writes the returned stack as text
 * from start to goal. A map is also used in a turned form, and a dynamic grid has to be supplied
 * in both forms. Unlike GridPathFinder, this search cuts no corners, so the random test checks
 * both side cells of each diagonal step.
 */
using System;
using System.Collections.Generic;
using CommonUtility.Jps;

public class JpsPathFinderTests
{
    // The first text is the northernmost row; the lower left corner is (0, 0).
    static GridMap Grid(params string[] rows)
    {
        // The bounds are inclusive and given as lowest and highest x, then lowest and highest y.
        var map = new GridMap(0, rows[0].Length - 1, 0, rows.Length - 1);
        for (var row = 0; row < rows.Length; row++)
            for (var x = 0; x < rows[row].Length; x++)
                if (rows[row][x] == '.') map.SetLabel(map.GeoToPaddedId(x, rows.Length - 1 - row), 1);
        return map;
    }

    static JpsPathFinder Finder(GridMap map) => new(new JpsExpansionPolicy(map));

    /// <summary>
    /// A missing path is null and becomes "none".
    /// </summary>
    static string Path(JpsPathFinder finder, (int, int) start, (int, int) goal, bool useRayCast = false) =>
        finder.FindPath(start, goal, useRayCast) is { } path ? string.Join(' ', path) : "none";

    [Fact]
    public void Cells_have_padded_ids()
    {
        // Ten columns are padded to 16 and five rows to 11. Rows count from the north after three
        // rows of padding, so (-2, 7) is 3 * 16 + 0 = 48 and (7, 3) is 7 * 16 + 9 = 121.
        var map = new GridMap(-2, 7, 3, 7);
        Assert.Equal((16, 11), (map.PaddedMapWidth(), map.PaddedMapHeight()));
        Assert.Equal((48, 121), (map.GeoToPaddedId(-2, 7), map.GeoToPaddedId(7, 3)));
        Assert.Equal((7, 3), map.PaddedIdToGeo(121));
        // The padded width is a multiple of 8 strictly above the real one: 8 columns need 16, 7
        // fit in 8.
        Assert.Equal(16, new GridMap(1, 8, 0, 0).PaddedMapWidth());
        Assert.Equal(8, new GridMap(1, 7, 0, 0).PaddedMapWidth());
        // An id far outside the map reads as blocked.
        Assert.False(map.GetLabel(100_000));
        var turned = GridMap.CreateRMap(map);
        Assert.Equal(121, map.RMapToMapPaddedId(map.MapToRMapPaddedId(121, turned), turned));
    }

    [Fact]
    public void Neighbours_are_read_across_bytes()
    {
        var map = Grid("..........", "..........", "..........");
        // Each byte holds three cells of one row, the northern row lowest. Columns 7 and 8 lie on
        // either side of a byte border.
        Assert.Equal(0x70707u, map.GetNeighbours(map.GeoToPaddedId(7, 1)));
        // At the northern edge the row above is padding, so the lowest byte is 0.
        Assert.Equal(0x70700u, map.GetNeighbours(map.GeoToPaddedId(8, 2)));
        // The copy takes the size but no free cells, so after one cell is set only the middle bit,
        // 0x200, is on.
        var square = new GridMap(map);
        square.SetDynamicWalkable(square.GeoToPaddedId(7, 1), 0, 1);
        Assert.Equal(0x200u, square.GetNeighbours(square.GeoToPaddedId(7, 1)));
        // Reach 1 blocks the square from x = 6 to 8, and 5 and 9 stay free.
        map.SetDynamicWalkable(map.GeoToPaddedId(7, 1), 1, 0);
        Assert.Equal(0u, map.GetNeighbours(map.GeoToPaddedId(7, 1)));
        Assert.True(map.GetLabel(map.GeoToPaddedId(5, 1)) && map.GetLabel(map.GeoToPaddedId(9, 1)));
    }

    [Fact]
    public void Finds_the_turning_cells()
    {
        var open = Finder(Grid("......", "......", "......", "......"));
        Assert.Equal("(0, 0) (5, 0)", Path(open, (0, 0), (5, 0)));
        Assert.Equal("(0, 0) (3, 3)", Path(open, (0, 0), (3, 3)));
        Assert.Equal("(0, 0) (2, 2) (4, 2)", Path(open, (0, 0), (4, 2)));
        // With the ray cast the turn at (2, 2) goes, because the straight line to the goal is
        // free.
        Assert.Equal("(0, 0) (4, 2)", Path(open, (0, 0), (4, 2), true));
        // The turn stays when the straight walk past it meets a blocked cell.
        Assert.Equal("(0, 0) (2, 2) (4, 2)", Path(Finder(Grid("......", "......", "...#..", "......")), (0, 0), (4, 2), true));
        // A path to the start itself still has two entries.
        Assert.Equal("(1, 1) (1, 1)", Path(open, (1, 1), (1, 1)));
        Assert.Equal("none", Path(open, (1, 1), (1, 9)));
        // Between two blocked cells there is no way through.
        Assert.Equal("none", Path(Finder(Grid("#.", ".#")), (0, 0), (1, 1)));
        // Here a blocked goal and, in the next line, a blocked start both mean no path.
        Assert.Equal("none", Path(Finder(Grid("..#")), (0, 0), (2, 0)));
        Assert.Equal("none", Path(Finder(Grid("#..")), (0, 0), (2, 0)));
    }

    [Fact]
    public void A_dynamic_grid_blocks_until_it_is_detached()
    {
        var map = Grid("...", "...", "...");
        var finder = Finder(map);
        var dynamic = new GridMap(map);
        var turned = GridMap.CreateRMap(map);
        // A grid made from another one's size starts fully blocked, so it has to be opened before
        // single cells are closed.
        dynamic.SetAllWalkable();
        turned.SetAllWalkable();
        var middle = map.GeoToPaddedId(1, 1);
        dynamic.SetDynamicWalkable(middle, 0, 0);
        // The turned grid numbers its cells differently, so the id must be converted; both grids
        // have to block the same cell.
        turned.SetDynamicWalkable(map.MapToRMapPaddedId(middle, turned), 0, 0);
        finder.SetDynamicGrid(dynamic, turned);
        // Corners may not be cut, so the detour around the middle needs two turns between start
        // and goal.
        Assert.Equal(4, finder.FindPath((1, 0), (1, 2), false)!.Count);
        // Passing null for both grids brings back the static map alone.
        finder.SetDynamicGrid(null, null);
        Assert.Equal("(1, 0) (1, 2)", Path(finder, (1, 0), (1, 2)));
    }

    [Theory]
    [InlineData(7, 5, 0.3)]
    [InlineData(80, 70, 0.25)]
    public void Finds_a_free_way_whenever_there_is_one(int width, int height, double walls)
    {
        var random = new Random(width);
        for (var round = 0; round < 60; round++)
        {
            var map = new GridMap(0, width - 1, 0, height - 1);
            var cells = new List<(int x, int y)>();
            for (var x = 0; x < width; x++)
                for (var y = 0; y < height; y++)
                    if (random.NextDouble() >= walls) cells.Add((x, y));
            map.InitWalkables(cells);
            var free = new HashSet<(int, int)>(cells);
            var finder = Finder(map);
            (int x, int y) start = cells[random.Next(cells.Count)], goal = cells[random.Next(cells.Count)];
            var path = finder.FindPath(start, goal, false);
            Assert.Equal(Flood(free, start).Contains(goal), path != null);
            // The top of the stack is the start, and each round takes one leg. A null path skips
            // the loop, since comparing null with 1 is false.
            while (path?.Count > 1)
            {
                var (x, y) = path.Pop();
                var to = path.Peek();
                // On a diagonal step both cells beside it must be free as well. A leg that is
                // neither straight nor diagonal would miss its end and run off the free cells.
                for (int dx = Math.Sign(to.x - x), dy = Math.Sign(to.y - y); (x, y) != to; x += dx, y += dy)
                    Assert.True(free.Contains((x + dx, y)) && free.Contains((x, y + dy)) && free.Contains((x + dx, y + dy)));
            }
        }
    }

    // Straight steps reach the same cells as steps that cut no corner.
    static HashSet<(int, int)> Flood(HashSet<(int, int)> free, (int, int) start)
    {
        // Cells are marked when queued, so none enters the queue twice.
        var seen = new HashSet<(int, int)> { start };
        var open = new Queue<(int x, int y)>([start]);
        while (open.TryDequeue(out var cell))
            foreach (var next in new[] { (cell.x + 1, cell.y), (cell.x - 1, cell.y), (cell.x, cell.y + 1), (cell.x, cell.y - 1) })
                if (free.Contains(next) && seen.Add(next)) open.Enqueue(next);
        return seen;
    }
}
