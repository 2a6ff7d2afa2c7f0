/*
 * Checks GridPathFinder against drawn maps with known answers and against random maps with a
 * second search. For each random query Flood computes the true shortest cost, FindPath fills a
 * reused list, and Walk proves that the list is a free way and measures it. Paths hold only the
 * start, the turns and the end, so Walk has to step through the cells between them.
 */
using System;
using System.Collections.Generic;
using CommonUtility;

public class GridPathFinderTests
{
    /// <summary>
    /// The row index is y, so y grows downwards in the drawn map, and a dot is a free cell.
    /// </summary>
    static WalkGrid Grid(params string[] rows)
    {
        var cells = new List<GridPos>();
        for (var y = 0; y < rows.Length; y++)
            for (var x = 0; x < rows[y].Length; x++)
                if (rows[y][x] == '.') cells.Add(new GridPos(x, y));
        return new WalkGrid(cells);
    }

    /// <summary>
    /// From 0,0 to 5,0 the way dips to row 1 and returns diagonally from 4,1 to 5,0, past the
    /// corner of the wall at 4,0. A blocked end fails, but a blocked start such as 4,0 can still be
    /// left.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, "0,0")]
    [InlineData(0, 0, 5, 0, "0,0 1,1 4,1 5,0")]
    [InlineData(3, 0, 3, 2, "3,0 3,2")]
    [InlineData(0, 0, 4, 0, "")]
    [InlineData(4, 0, 3, 0, "4,0 3,0")]
    [InlineData(5, 2, 6, 3, "")]
    [InlineData(-9, 0, 3, 0, "")]
    public void Gives_start_turns_and_end(int x, int y, int endX, int endY, string expected)
    {
        var path = new List<GridPos>();
        var found = new GridPathFinder(Grid("....#.", "......", "....#.")).FindPath(new GridPos(x, y), new GridPos(endX, endY), path);
        Assert.Equal(expected, string.Join(' ', path.ConvertAll(cell => $"{cell.x},{cell.y}")));
        Assert.Equal(expected != "", found);
    }

    [Theory]
    [InlineData(9, 7, 0.3)]
    [InlineData(40, 30, 0.2)]
    [InlineData(150, 140, 0.4)]
    [InlineData(200, 66, 0.05)]
    public void Every_path_is_a_shortest_one(int width, int height, double walls)
    {
        // Seeding with the width makes each case repeat the same maps on every run.
        var random = new Random(width);
        var path = new List<GridPos>();
        for (var round = 0; round < 40; round++)
        {
            // The array starts at zero while the grid's cells are shifted by -20 and +5, so that
            // negative coordinates are covered too. Calls to Flood must undo the shift.
            var free = new bool[width, height];
            var cells = new List<GridPos>();
            for (var x = 0; x < width; x++)
                for (var y = 0; y < height; y++)
                    if (free[x, y] = random.NextDouble() >= walls) cells.Add(new GridPos(x - 20, y + 5));
            var grid = new WalkGrid(cells);
            var search = new GridPathFinder(grid);
            for (var query = 0; query < 5; query++)
            {
                GridPos start = cells[random.Next(cells.Count)], end = cells[random.Next(cells.Count)];
                var shortest = Flood(free, start.x + 20, start.y - 5)[end.x + 20, end.y - 5];
                // A cost still at double.MaxValue means that Flood never reached the end.
                Assert.Equal(shortest < double.MaxValue, search.FindPath(start, end, path));
                // The tolerance absorbs rounding from adding up many square roots of 2 in a
                // different order.
                if (path.Count > 0) Assert.Equal(shortest, Walk(grid, path, start, end), 0.01);
            }
        }
    }

    /// <summary>
    /// Asserts that the path joins both ends over walkable cells and returns its length.
    /// </summary>
    static double Walk(WalkGrid grid, List<GridPos> path, GridPos start, GridPos end)
    {
        Assert.Equal((start, end), (path[0], path[^1]));
        var length = 0.0;
        for (var i = 1; i < path.Count; i++)
        {
            int dx = path[i].x - path[i - 1].x, dy = path[i].y - path[i - 1].y, steps = Math.Max(Math.Abs(dx), Math.Abs(dy));
            // This must hold before the loop below: only then does the integer division by steps
            // give -1, 0 or 1. From 1,1 to 4,1, dx and steps are 3, so x moves by 1.
            Assert.True(dx == 0 || dy == 0 || Math.Abs(dx) == Math.Abs(dy));
            length += Math.Sqrt(dx * dx + dy * dy);
            for (var step = 1; step <= steps; step++)
                Assert.True(grid.IsWalkableAt(path[i - 1].x + dx / steps * step, path[i - 1].y + dy / steps * step));
        }
        return length;
    }

    /// <summary>
    /// Dijkstra's search over all eight neighbours, where a diagonal step may pass blocked corners.
    /// Cells out of reach keep double.MaxValue.
    /// </summary>
    static double[,] Flood(bool[,] free, int startX, int startY)
    {
        var costs = new double[free.GetLength(0), free.GetLength(1)];
        for (var x = 0; x < costs.GetLength(0); x++)
            for (var y = 0; y < costs.GetLength(1); y++)
                costs[x, y] = double.MaxValue;
        var open = new PriorityQueue<(int x, int y), double>([((startX, startY), 0)]);
        costs[startX, startY] = 0;
        while (open.TryDequeue(out var cell, out var cost))
            for (var x = Math.Max(0, cell.x - 1); x <= Math.Min(costs.GetLength(0) - 1, cell.x + 1); x++)
                for (var y = Math.Max(0, cell.y - 1); y <= Math.Min(costs.GetLength(1) - 1, cell.y + 1); y++)
                {
                    var next = cost + (x == cell.x || y == cell.y ? 1 : Math.Sqrt(2));
                    // This also rejects the cell itself and outdated queue entries, since neither
                    // can lower a cost.
                    if (!free[x, y] || next >= costs[x, y]) continue;
                    costs[x, y] = next;
                    open.Enqueue((x, y), next);
                }
        return costs;
    }
}
