using System;
using System.Collections.Generic;

namespace CommonUtility;

/// <summary>Shortest ways over a <see cref="WalkGrid"/>, by jump point search; one query at a time, no garbage once warm.</summary>
/// <remarks>
/// The end must be walkable, the start need not be. Diagonal steps may cut a corner and pass between two blocked cells.
/// The search is led by the straight distance to the end.
/// </remarks>
public sealed class GridPathFinder(WalkGrid grid)
{
    const float Diagonal = 1.41421356f;

    readonly CellBits rows = grid.Rows;
    readonly CellBits columns = grid.Columns;
    readonly SearchNodes nodes = new();
    readonly PriorityQueue<int, float> open = new();
    int goalX, goalY;

    /// <summary>Fills the path with the start, the cells where it turns, and the end; with nothing when there is none.</summary>
    public bool FindPath(GridPos start, GridPos end, List<GridPos> path)
    {
        path.Clear();
        if (!grid.IsWalkableAt(end.x, end.y) || !grid.TryLocate(start, out var x, out var y)) return false;
        grid.TryLocate(end, out goalX, out goalY);
        nodes.Clear();
        open.Clear();
        var first = nodes.Reach(x, y);
        nodes[first].Cost = 0;
        open.Enqueue(first, 0);
        while (open.TryDequeue(out var index, out _))
        {
            ref var node = ref nodes[index];
            if (node.X == goalX && node.Y == goalY)
            {
                Collect(index, path);
                return true;
            }
            if (node.IsClosed) continue;
            node.IsClosed = true;
            Expand(index, node);
        }
        return false;
    }

    bool IsFree(int x, int y) => rows[y, x];

    // Only the ways on which no other way to the same cell is as short: straight on, and around the corner of a blocked cell.
    void Expand(int index, SearchNodes.Node node)
    {
        int x = node.X, y = node.Y;
        if (node.Parent < 0)
        {
            for (var dy = -1; dy <= 1; dy++)
                for (var dx = -1; dx <= 1; dx++)
                    if (dx != 0 || dy != 0) Jump(index, dx, dy);
            return;
        }
        var (stepX, stepY) = Heading(nodes[node.Parent], node);
        Jump(index, stepX, stepY);
        if (stepY == 0)
        {
            if (!IsFree(x, y + 1)) Jump(index, stepX, 1);
            if (!IsFree(x, y - 1)) Jump(index, stepX, -1);
        }
        else if (stepX == 0)
        {
            if (!IsFree(x + 1, y)) Jump(index, 1, stepY);
            if (!IsFree(x - 1, y)) Jump(index, -1, stepY);
        }
        else
        {
            Jump(index, stepX, 0);
            Jump(index, 0, stepY);
            if (!IsFree(x - stepX, y)) Jump(index, -stepX, stepY);
            if (!IsFree(x, y - stepY)) Jump(index, stepX, -stepY);
        }
    }

    // A way between two nodes is diagonal first, then straight; either leg may be missing.
    static (int X, int Y) Heading(in SearchNodes.Node from, in SearchNodes.Node to)
    {
        int dx = to.X - from.X, dy = to.Y - from.Y, longer = Math.Abs(dx) - Math.Abs(dy);
        return (longer < 0 ? 0 : Math.Sign(dx), longer > 0 ? 0 : Math.Sign(dy));
    }

    void Jump(int from, int stepX, int stepY)
    {
        int x = nodes[from].X, y = nodes[from].Y;
        var cost = nodes[from].Cost;
        if (stepX == 0 || stepY == 0)
        {
            JumpStraight(from, x, y, stepX, stepY, cost);
            return;
        }
        while (IsFree(x += stepX, y += stepY))
        {
            cost += Diagonal;
            if (x == goalX && y == goalY
                || !IsFree(x - stepX, y) && IsFree(x - stepX, y + stepY)
                || !IsFree(x, y - stepY) && IsFree(x + stepX, y - stepY))
            {
                Reach(from, x, y, cost);
                return;
            }
            JumpStraight(from, x, y, stepX, 0, cost);
            JumpStraight(from, x, y, 0, stepY, cost);
        }
    }

    void JumpStraight(int from, int x, int y, int stepX, int stepY, float cost)
    {
        if (stepY == 0)
        {
            var goal = y == goalY ? goalX : -1;
            var end = stepX > 0 ? rows.JumpUp(y, x, goal) : rows.JumpDown(y, x, goal);
            if (end >= 0) Reach(from, end, y, cost + Math.Abs(end - x));
        }
        else
        {
            var goal = x == goalX ? goalY : -1;
            var end = stepY > 0 ? columns.JumpUp(x, y, goal) : columns.JumpDown(x, y, goal);
            if (end >= 0) Reach(from, x, end, cost + Math.Abs(end - y));
        }
    }

    void Reach(int from, int x, int y, float cost)
    {
        var index = nodes.Reach(x, y);
        ref var node = ref nodes[index];
        if (node.IsClosed || cost >= node.Cost) return;
        node.Cost = cost;
        node.Parent = from;
        float dx = x - goalX, dy = y - goalY;
        open.Enqueue(index, cost + MathF.Sqrt(dx * dx + dy * dy));
    }

    void Collect(int last, List<GridPos> path)
    {
        path.Add(grid.ToCell(nodes[last].X, nodes[last].Y));
        for (var index = last; nodes[index].Parent is >= 0 and var parent; index = parent)
        {
            ref readonly var from = ref nodes[parent];
            ref readonly var to = ref nodes[index];
            int dx = to.X - from.X, dy = to.Y - from.Y, diagonal = Math.Min(Math.Abs(dx), Math.Abs(dy));
            if (diagonal > 0 && Math.Abs(dx) != Math.Abs(dy))
                Add(path, grid.ToCell(from.X + diagonal * Math.Sign(dx), from.Y + diagonal * Math.Sign(dy)));
            Add(path, grid.ToCell(from.X, from.Y));
        }
        path.Reverse();
    }

    // A cell on which the path goes straight on is no turn.
    static void Add(List<GridPos> path, GridPos cell)
    {
        if (path.Count >= 2 && Direction(path[^2], path[^1]) == Direction(path[^1], cell))
            path.RemoveAt(path.Count - 1);
        path.Add(cell);
    }

    static (int, int) Direction(GridPos from, GridPos to) => (Math.Sign(to.x - from.x), Math.Sign(to.y - from.y));
}
