namespace Platform.Core;

static class HierarchyOrder
{
    /// <summary>Below zero when the first comes before the other: parents before children, siblings in their order.</summary>
    public static int Compare(Transform a, Transform b)
    {
        if (ReferenceEquals(a, b)) return 0;
        if (b.IsUnder(a)) return -1;
        if (a.IsUnder(b)) return 1;
        int depthA = Depth(a), depthB = Depth(b);
        for (; depthA > depthB; depthA--) a = a.Parent!;
        for (; depthB > depthA; depthB--) b = b.Parent!;
        while (!ReferenceEquals(a.Parent, b.Parent)) (a, b) = (a.Parent!, b.Parent!);
        return a.SiblingIndex.CompareTo(b.SiblingIndex);
    }

    static int Depth(Transform t)
    {
        var depth = 0;
        while (t.Parent is { } parent) (t, depth) = (parent, depth + 1);
        return depth;
    }
}
