namespace Platform.Objects;

using System.Collections.Generic;

/// <summary>The loaded scenes, and one beside them for objects that stay when scenes go.</summary>
public static class Scenes
{
    static readonly List<Scene> loaded = [];
    static readonly Scene kept = new("Kept");

    /// <summary>New root objects go here.</summary>
    public static Scene Active { get; private set; } = new("");
    public static IReadOnlyList<Scene> Loaded => loaded;

    /// <summary>Objects that stay come first, then the scenes as they were loaded.</summary>
    internal static IEnumerable<SceneObject> Roots()
    {
        foreach (SceneObject root in kept.Roots) yield return root;
        foreach (Scene scene in loaded)
            foreach (SceneObject root in scene.Roots) yield return root;
    }

    internal static void Keep(SceneObject root)
    {
        if (root.OwnScene is not { } scene || scene == kept) return;
        scene.Remove(root);
        kept.Add(root);
    }

    internal static void Clear()
    {
        foreach (Scene scene in loaded) scene.Clear();
        kept.Clear();
        loaded.Clear();
        loaded.Add(Active = new(""));
    }

    static Scenes() => loaded.Add(Active);
}
