using System;
using System.Collections.Generic;

namespace CommonUtility.Jps;

/// <summary>Paths over a <see cref="GridMap"/>; one query at a time.</summary>
public class JpsPathFinder(IJpsExpansionPolicy expander)
{
    readonly IJpsExpansionPolicy expander = expander;

    public GridMap GetGridMap() => expander.GetGridMap();

    /// <summary>Attach it before a query and detach it, with none, afterwards.</summary>
    public void SetDynamicGrid(GridMap? dynamicMap, GridMap? rDynamicMap) => expander.SetDynamicGrid(dynamicMap, rDynamicMap);

    public void Clear() => expander.Clear();

    /// <summary>The turning cells with the start on top, or none when there is no way.</summary>
    /// <param name="useRayCast">Leaves out cells that a straight walk can pass by.</param>
    public Stack<(int x, int y)>? FindPath((int x, int y) start, (int x, int y) goal, bool useRayCast)
    {
        Clear();
        var map = GetGridMap();
        if (!map.Contains(start.x, start.y) || !map.Contains(goal.x, goal.y)) return null;
        int startId = expander.GeoToPaddedId(start.x, start.y), goalId = expander.GeoToPaddedId(goal.x, goal.y);
        var path = new Stack<(int x, int y)>();
        if (startId == goalId)
        {
            path.Push(goal);
            path.Push(start);
            return path;
        }
        for (var node = Search(startId, goalId); node != null; node = Before(node, useRayCast))
            path.Push(expander.PaddedIdToGeo(node.Id));
        return path.Count == 0 ? null : path;
    }

    public int CalcH(int id, int id2, GridMap map)
    {
        var (x, y) = map.ToPadded_X_Y(id);
        var (x2, y2) = map.ToPadded_X_Y(id2);
        return CalcH(x, y, x2, y2);
    }

    public int CalcH(int x, int y, int x2, int y2)
    {
        int dx = Math.Abs(x - x2), dy = Math.Abs(y - y2);
        return Constants.ROOT_TWO * Math.Min(dx, dy) + Constants.ONE * Math.Abs(dx - dy);
    }

    SearchNode? Search(int startId, int goalId)
    {
        Open(startId, 0, null, goalId);
        while (expander.TryFetchNextOpenNode() is { } current)
        {
            if (current.Id == goalId) return current;
            expander.AddCloseNode(current);
            expander.Expand(current, goalId);
            for (var (id, cost) = expander.First(); id != Constants.INF; (id, cost) = expander.Next())
            {
                if (expander.InCloseSet(id)) continue;
                var g = current.G + cost;
                var (isOpen, known) = expander.InOpenSet(id);
                if (!isOpen) Open(id, g, current, goalId);
                else if (g < known!.G)
                {
                    known.SetParent(current);
                    known.SetG(g);
                }
            }
        }
        return null;
    }

    void Open(int id, int g, SearchNode? parent, int goalId)
    {
        var node = expander.Generate(id);
        node.SetG(g);
        node.SetF(g + CalcH(id, goalId, GetGridMap()));
        node.SetParent(parent);
        expander.AddOpenNode(node);
    }

    // With the ray cast at most one cell is left out at a time.
    SearchNode? Before(SearchNode node, bool useRayCast) =>
        useRayCast && node.Parent?.Parent is { } further && expander.JumpPointVisibleFromTo(further.Id, node.Id)
            ? further
            : node.Parent;
}
