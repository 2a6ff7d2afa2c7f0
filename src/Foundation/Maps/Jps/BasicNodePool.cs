using System.Collections.Generic;

namespace CommonUtility.Jps;

/// <summary>The open and the closed cells of one search.</summary>
public class BasicNodePool
{
    readonly Dictionary<int, SearchNode> openDic = [];
    // The last one is the next to be taken.
    readonly List<SearchNode> openList = new(1024);
    readonly HashSet<int> closeSet = [];

    public bool IsEmpty => openList.Count == 0;

    public SearchNode? TakeNext()
    {
        if (openList.Count == 0) return null;
        var node = openList[^1];
        openList.RemoveAt(openList.Count - 1);
        openDic.Remove(node.Id);
        return node;
    }

    public void AddOpen(SearchNode? node)
    {
        if (node == null || !openDic.TryAdd(node.Id, node)) return;
        openList.Add(node);
        // Nodes whose cost has sunk since the last time move as well. The list is nearly in order, so this is one pass.
        for (var i = 1; i < openList.Count; i++)
        {
            var moved = openList[i];
            var at = i;
            for (; at > 0 && openList[at - 1].CompareTo(moved) > 0; at--)
                openList[at] = openList[at - 1];
            openList[at] = moved;
        }
    }

    public (bool isOpen, SearchNode? node) FindOpen(int id) => (openDic.TryGetValue(id, out var node), node);

    public void Close(SearchNode node) => closeSet.Add(node.Id);

    public bool IsClosed(int id) => closeSet.Contains(id);

    public void Clear()
    {
        openDic.Clear();
        openList.Clear();
        closeSet.Clear();
    }
}
