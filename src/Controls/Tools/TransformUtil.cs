public static class TransformUtil
{
    /// <summary>The first of that name, depth first, beginning with the node itself; without a name, the node.</summary>
    public static Transform? FindTransform(Transform? node, string? name)
    {
        if (string.IsNullOrEmpty(name)) return node;
        if (node == null) return null;
        if (node.Object.Name == name) return node;
        for (var i = 0; i < node.ChildCount; i++)
        {
            var found = FindTransform(node.Child(i), name);
            if (found != null) return found;
        }
        return null;
    }
}
