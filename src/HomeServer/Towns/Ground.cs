using ServerModels;

namespace HomeServer;

/// <summary>Where one can walk in a place, and how to get there.</summary>
sealed class Ground
{
    // Cells are 16 bits wide: a point far outside would wrap around onto the ground.
    const float MostCoordinate = 10_000;

    /// <summary>Steps to the places round one, the nearest first.</summary>
    static readonly Vector2[] around =
        [.. Enumerable.Range(-6, 13).SelectMany(x => Enumerable.Range(-6, 13).Select(y => new Vector2(x, y))).OrderBy(step => step.LengthSquared())];

    readonly WalkGrid grid;
    readonly GridPathFinder finder;
    readonly List<GridPos> cells = [];

    public Ground(string contentFolder, string fileName)
    {
        var file = Path.Combine(contentFolder, "Grid", fileName + ".bytes");
        var model = new GeoMapModel(fileName, File.Exists(file) ? File.ReadAllBytes(file) : null);
        grid = model.OldGridSmall ?? throw new InvalidDataException($"Grid/{fileName} can't be used");
        finder = model.OldJpsFinderSmall!;
    }

    public bool IsWalkable(Vector2 point)
    {
        if (!(Math.Abs(point.X) < MostCoordinate && Math.Abs(point.Y) < MostCoordinate)) return false;
        var (x, y) = Cell(point);
        return grid.IsWalkableAt(x, y);
    }

    /// <summary>The point itself, then those near it to which one can go straight.</summary>
    public IEnumerable<Vector2> Around(Vector2 point) =>
        around.Select(step => point + step).Where(near => IsWalkable(near) && PathStraightener.IsDirect(grid, Cell(point), Cell(near)));

    /// <summary>Fills the way with the corners and the goal; the start isn't in it.</summary>
    public bool FindWay(Vector2 start, Vector2 goal, List<Vector2> way)
    {
        if (!IsWalkable(goal)) return false;
        var (from, to) = (Cell(start), Cell(goal));
        if (!PathStraightener.IsDirect(grid, from, to))
        {
            if (!finder.FindPath(from, to, cells)) return false;
            var skipped = PathStraightener.CheckDirect(grid, 0, cells);
            for (var i = skipped.Count - 1; i >= 0; i--) cells.RemoveAt(skipped[i]);
            way.Clear();
            for (var i = 1; i < cells.Count - 1; i++) way.Add(new(cells[i].x, cells[i].y));
        }
        else
            way.Clear();
        way.Add(goal);
        return true;
    }

    static GridPos Cell(Vector2 point) => new((int)MathF.Round(point.X), (int)MathF.Round(point.Y));
}
