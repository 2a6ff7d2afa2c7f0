using System;

namespace CommonUtility;

/// <summary>The cells that one search has reached, by place. Clearing costs what the largest search so far used, not the size of the map.</summary>
sealed class SearchNodes
{
    public struct Node
    {
        public int X, Y;
        /// <summary>Length of the shortest way found so far.</summary>
        public float Cost;
        public int Parent;
        public bool IsClosed;
    }

    Node[] nodes = new Node[256];
    // Open addressing: index of the node + 1, 0 for a free slot; always at most half full.
    int[] slots = new int[512];
    int count;

    public ref Node this[int index] => ref nodes[index];

    public void Clear()
    {
        Array.Clear(slots);
        count = 0;
    }

    /// <summary>The node of that cell; a new one is infinitely far away.</summary>
    public int Reach(int x, int y)
    {
        var slot = SlotOf(x, y);
        while (slots[slot] != 0)
        {
            ref var known = ref nodes[slots[slot] - 1];
            if (known.X == x && known.Y == y) return slots[slot] - 1;
            slot = slot + 1 & slots.Length - 1;
        }
        if (count == nodes.Length)
        {
            Grow();
            return Reach(x, y);
        }
        nodes[count] = new Node { X = x, Y = y, Cost = float.PositiveInfinity, Parent = -1 };
        slots[slot] = ++count;
        return count - 1;
    }

    int SlotOf(int x, int y) => (int)((uint)(x * 73856093 ^ y * 19349663) * 2654435769u >> 7) & slots.Length - 1;

    void Grow()
    {
        Array.Resize(ref nodes, nodes.Length * 2);
        slots = new int[slots.Length * 2];
        for (var i = 0; i < count; i++)
        {
            var slot = SlotOf(nodes[i].X, nodes[i].Y);
            while (slots[slot] != 0)
                slot = slot + 1 & slots.Length - 1;
            slots[slot] = i + 1;
        }
    }
}
