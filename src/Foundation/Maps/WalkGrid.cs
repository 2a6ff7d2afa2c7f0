using System;
using System.Collections.Generic;

namespace CommonUtility;

/// <summary>Where one can walk on a map. Everything that was not listed is blocked.</summary>
public sealed class WalkGrid
{
    // Blocked cells on every side: one where a path may start, one that stops the scans.
    const int Border = 2;

    readonly int originX = short.MaxValue;
    readonly int originY = short.MaxValue;

    public WalkGrid(IReadOnlyList<GridPos> walkable)
    {
        int maxX = short.MinValue, maxY = short.MinValue;
        foreach (var cell in walkable)
        {
            (originX, originY) = (Math.Min(originX, cell.x), Math.Min(originY, cell.y));
            (maxX, maxY) = (Math.Max(maxX, cell.x), Math.Max(maxY, cell.y));
        }
        if (walkable.Count == 0) (maxX, maxY) = (originX, originY);
        originX -= Border;
        originY -= Border;
        Width = maxX - originX + Border + 1;
        Height = maxY - originY + Border + 1;
        Rows = new CellBits(Width, Height);
        Columns = new CellBits(Height, Width);
        foreach (var cell in walkable)
        {
            Rows.SetFree(cell.y - originY, cell.x - originX);
            Columns.SetFree(cell.x - originX, cell.y - originY);
        }
        Rows.Seal();
        Columns.Seal();
    }

    internal int Width { get; }
    internal int Height { get; }

    /// <summary>The cells twice, so that scans north and south run along words as well.</summary>
    internal CellBits Rows { get; }
    internal CellBits Columns { get; }

    public bool IsWalkableAt(int x, int y)
    {
        x -= originX;
        y -= originY;
        return (uint)x < (uint)Width && (uint)y < (uint)Height && Rows[y, x];
    }

    /// <summary>The cell counted from the corner of the grid; false too far outside for a path to start there.</summary>
    internal bool TryLocate(GridPos cell, out int x, out int y)
    {
        x = cell.x - originX;
        y = cell.y - originY;
        return x > 0 && y > 0 && x < Width - 1 && y < Height - 1;
    }

    internal GridPos ToCell(int x, int y) => new(x + originX, y + originY);
}
