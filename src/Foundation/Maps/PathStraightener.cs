using System;
using System.Collections.Generic;

namespace CommonUtility;

/// <summary>Drops the cells of a path that can be passed by in a straight line.</summary>
public static class PathStraightener
{
    /// <summary>The indices that can go, ascending. Each cell that must stay is the place from which the next ones are looked at.</summary>
    public static List<int> CheckDirect(WalkGrid grid, int startIndex, List<GridPos> path)
    {
        var skipped = new List<int>();
        for (int seenFrom = startIndex, i = startIndex; i + 2 < path.Count;)
            if (IsDirect(grid, path[seenFrom], path[i + 2])) skipped.Add(++i);
            else
                seenFrom = ++i;
        return skipped;
    }

    /// <summary>The way from one point to the other, both as given, over the cells of the path that must stay.</summary>
    public static Vec2[] Straighten(WalkGrid grid, Vec2 from, Vec2 to, List<GridPos> path)
    {
        var skipped = CheckDirect(grid, 0, path);
        for (var i = skipped.Count - 1; i >= 0; i--) path.RemoveAt(skipped[i]);
        if (path.Count == 1) return [from, to];
        var points = new Vec2[path.Count];
        points[0] = from;
        points[^1] = to;
        for (var i = 1; i < points.Length - 1; i++) points[i] = new Vec2(path[i].x, path[i].y);
        return points;
    }

    /// <summary>Whether every cell near the straight line can be walked on.</summary>
    public static bool IsDirect(WalkGrid grid, GridPos startPos, GridPos endPos)
    {
        int lineX = endPos.x - startPos.x, lineY = endPos.y - startPos.y;
        int minY = Math.Min(0, lineY), maxY = Math.Max(0, lineY);
        // Half the height of the strip around the line, with a cell to spare; the exact test follows.
        var slope = lineX == 0 ? 0 : (double)lineY / lineX;
        var reach = lineX == 0 ? maxY - minY : Math.Sqrt((1 + slope * slope) / 2) + 1;
        for (var x = Math.Min(0, lineX); x <= Math.Max(0, lineX); x++)
        {
            int from = Math.Max(minY, (int)(x * slope - reach)), to = Math.Min(maxY, (int)(x * slope + reach));
            for (var y = from; y <= to; y++)
                if (IntersectionGrid(lineX, lineY, x, y) && !grid.IsWalkableAt(startPos.x + x, startPos.y + y))
                    return false;
        }
        return true;
    }

    /// <summary>Whether the cell lies closer than the root of 0.5 to the line through the origin; never for a line without length.</summary>
    public static bool IntersectionGrid(float lineX, float lineY, int x, int y)
    {
        var distance = x * lineY - y * lineX;
        return distance * distance / (lineX * lineX + lineY * lineY) < 0.5f;
    }
}
