/*
 * Times the game's path finder against a plain A* on the same map and the same start and end
 * pairs. Setup builds one map per Map value, gathers its open cells into a WalkGrid for both
 * finders and draws the queries, so none of that is measured. Plain and Game then walk all the
 * queries and share the list "path" as output, each search overwriting the last. The seed is
 * fixed, so a map and its queries can be had again in the next run.
 */
using System.Collections.Generic;
using BenchmarkDotNet.Attributes;
using CommonUtility;

/// <summary>Ways across a large map. Goal: 20 times as fast as the plain search, and no memory.</summary>
[MemoryDiagnoser]
public class PathBenchmark
{
    const int Size = 512;
    const int Queries = 50;

    readonly List<GridPos> path = [];
    readonly (GridPos start, GridPos end)[] queries = new (GridPos, GridPos)[Queries];
    GridPathFinder finder = null!;
    PlainAStar plain = null!;

    /// <summary>Rooms with doors, long walls in the open, or blocks strewn about.</summary>
    [Params("rooms", "walls", "blocks")]
    public string Map { get; set; } = "";

    [GlobalSetup]
    public void Setup()
    {
        var random = new RandomStream(7);
        var blocked = new bool[Size, Size];
        if (Map == "rooms") BuildRooms(blocked, ref random);
        else
            for (var i = 0; i < (Map == "walls" ? 150 : 2500); i++)
                Block(blocked, ref random, Map == "walls" ? 120 : 10, Map == "walls" ? 2 : 10);
        var cells = new List<GridPos>();
        for (var x = 0; x < Size; x++)
            for (var y = 0; y < Size; y++)
                if (!blocked[x, y]) cells.Add(new GridPos(x, y));
        var grid = new WalkGrid(cells);
        finder = new GridPathFinder(grid);
        plain = new PlainAStar(grid, Size);
        // A pair is drawn again until the game's finder joins its ends, so neither benchmark
        // spends its time flooding a closed-off region. The loop needs a map on which some pair
        // can be joined.
        for (var i = 0; i < Queries; i++)
            do
                queries[i] = (cells[random.Next(0, cells.Count - 1)], cells[random.Next(0, cells.Count - 1)]);
            while (!finder.FindPath(queries[i].start, queries[i].end, path));
    }

    [Benchmark(Baseline = true, OperationsPerInvoke = Queries)]
    public int Plain()
    {
        var length = 0;
        foreach (var (start, end) in queries)
            length += plain.FindPath(start, end, path) ? path.Count : 0;
        // Returning the sum keeps the searches from being optimised away as unused work.
        return length;
    }

    [Benchmark(OperationsPerInvoke = Queries)]
    public int Game()
    {
        var length = 0;
        foreach (var (start, end) in queries)
            length += finder.FindPath(start, end, path) ? path.Count : 0;
        return length;
    }

    static void BuildRooms(bool[,] blocked, ref RandomStream random)
    {
        const int room = 32;
        for (var wall = room; wall < Size; wall += room)
            for (var at = 0; at < Size; at += room)
            {
                int door = random.Next(1, room - 4), otherDoor = random.Next(1, room - 4);
                for (var i = 0; i < room; i++)
                {
                    // Three cells stay open in each stretch of 32: a door at 5 leaves 5, 6 and 7
                    // free. As a door starts at 1 or later, wall crossings stay closed.
                    blocked[wall, at + i] |= i < door || i > door + 2;
                    blocked[at + i, wall] |= i < otherDoor || i > otherDoor + 2;
                }
            }
    }

    static void Block(bool[,] blocked, ref RandomStream random, int longest, int thickest)
    {
        int x = random.Next(0, Size - 1), y = random.Next(0, Size - 1), width = random.Next(1, longest), height = random.Next(1, thickest);
        if (random.Next(0, 1) == 0) (width, height) = (height, width);
        // Blocks are cut off at the map's edge: x = 510 with width 10 fills only columns 510 and
        // 511.
        for (var i = x; i < Size && i < x + width; i++)
            for (var j = y; j < Size && j < y + height; j++)
                blocked[i, j] = true;
    }
}
