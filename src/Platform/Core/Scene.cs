using System;
using System.Collections.Generic;

namespace Platform.Core;

/// <summary>A set of root objects that comes and goes as one.</summary>
public sealed class Scene(string name, int index = -1)
{
    readonly List<SceneObject> roots = [];

    public string Name { get; } = name;
    /// <summary>The place among the built-in scenes, -1 for others.</summary>
    public int Index { get; } = index;
    public IReadOnlyList<SceneObject> Roots => roots;

    internal int IndexOf(SceneObject root) => roots.IndexOf(root);

    internal void Add(SceneObject root)
    {
        root.OwnScene = this;
        roots.Add(root);
    }

    internal void Remove(SceneObject root)
    {
        root.OwnScene = null;
        roots.Remove(root);
    }

    internal void Move(SceneObject root, int index)
    {
        roots.Remove(root);
        roots.Insert(Math.Clamp(index, 0, roots.Count), root);
    }

    internal void Clear()
    {
        while (roots.Count > 0) Objects.DestroyNow(roots[^1]);
    }
}
