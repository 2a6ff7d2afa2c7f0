/*
 * Finds a way over a square grid with A*, at cost 1 for a straight step and the root of two for a
 * diagonal one. Cells are numbered y * size + x, so with size 512 the cell (3, 2) is 1027. The
 * arrays and the queue are kept between calls, so one instance serves one search at a time. Start
 * and end must lie inside the square.
 */
using System;
using System.Collections.Generic;
using CommonUtility;

/// <summary>A* from cell to cell with reused arrays and the same estimate: what the path finder of the game is measured against.</summary>
sealed class PlainAStar(WalkGrid grid, int size)
{
    const float Diagonal = 1.41421356f;

    readonly float[] costs = new float[size * size];
    readonly int[] parents = new int[size * size];
    readonly bool[] closed = new bool[size * size];
    readonly PriorityQueue<int, float> open = new();

    public bool FindPath(GridPos start, GridPos end, List<GridPos> path)
    {
        path.Clear();
        open.Clear();
        Array.Fill(costs, float.PositiveInfinity);
        Array.Clear(closed);
        int from = start.y * size + start.x, to = end.y * size + end.x;
        costs[from] = 0;
        // The -1 ends the walk back. Parents need no clearing, since that walk only meets cells
        // written in this search.
        parents[from] = -1;
        open.Enqueue(from, 0);
        while (open.TryDequeue(out var cell, out _))
        {
            if (cell == to)
            {
                for (; cell >= 0; cell = parents[cell])
                    path.Add(new GridPos(cell % size, cell / size));
                path.Reverse();
                return true;
            }
            // A cell is queued again whenever its cost falls; the later, dearer entries are
            // dropped here.
            if (closed[cell]) continue;
            closed[cell] = true;
            int x = cell % size, y = cell / size;
            for (var dy = -1; dy <= 1; dy++)
                for (var dx = -1; dx <= 1; dx++)
                {
                    if (dx == 0 && dy == 0 || !grid.IsWalkableAt(x + dx, y + dy)) continue;
                    var next = cell + dy * size + dx;
                    var cost = costs[cell] + (dx == 0 || dy == 0 ? 1 : Diagonal);
                    if (closed[next] || cost >= costs[next]) continue;
                    costs[next] = cost;
                    parents[next] = cell;
                    float restX = x + dx - end.x, restY = y + dy - end.y;
                    open.Enqueue(next, cost + MathF.Sqrt(restX * restX + restY * restY));
                }
        }
        return false;
    }
}
