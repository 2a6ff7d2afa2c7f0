using System;
using System.Collections.Generic;
using Platform.Devices;

namespace Platform.Core;

/// <summary>The loaded scenes, and one beside them for objects that stay when scenes go.</summary>
public static class Scenes
{
    static readonly List<Scene> loaded = [];
    static readonly List<SceneLoad> loads = [];
    static readonly Scene kept = new("Kept");

    static Scenes()
    {
        loaded.Add(Active);
        FrameLoop.Add(FramePhase.Input, Step);
    }

    /// <summary>Reads a scene from wherever assets lie; the part that reads files sets it.</summary>
    internal static Func<string, SceneAsset?> Find { get; set; } = static _ => null;

    /// <summary>After a scene's objects woke.</summary>
    public static event Action<Scene>? Entered;

    /// <summary>New root objects go here.</summary>
    public static Scene Active { get; private set; } = new("");
    public static IReadOnlyList<Scene> Loaded => loaded;

    /// <summary>Paths of the scenes that can be loaded by their last segment; the place in the list is the scene's index.</summary>
    public static List<string> BuiltIn { get; } = [];

    /// <param name="nameOrPath">A built-in scene's name, or the path of any scene with or without extension, also in an open bundle.</param>
    /// <param name="add">Beside the loaded ones, else in their place.</param>
    public static SceneLoad Load(string nameOrPath, bool add = false)
    {
        SceneLoad load = new(nameOrPath, add);
        loads.Add(load);
        return load;
    }

    /// <summary>Objects that stay come first, then the scenes as they were loaded.</summary>
    internal static IEnumerable<SceneObject> Roots()
    {
        foreach (var root in kept.Roots) yield return root;
        foreach (var scene in loaded)
            foreach (var root in scene.Roots) yield return root;
    }

    internal static void Keep(SceneObject root)
    {
        if (root.OwnScene is not { } scene || scene == kept) return;
        scene.Remove(root);
        kept.Add(root);
    }

    internal static void Clear()
    {
        loads.Clear();
        kept.Clear();
        ClearLoaded();
        loaded.Add(Active = new(""));
    }

    static void ClearLoaded()
    {
        foreach (var scene in loaded) scene.Clear();
        loaded.Clear();
    }

    static void Step()
    {
        if (loads.Count == 0) return;
        var load = loads[0];
        if (load.Asset is null)
        {
            var index = IndexOf(load.Path);
            load.Asset = Find(index < 0 ? load.Path : BuiltIn[index]);
            load.Progress = 0.9f;
            if (load.Asset is not null) return;
            EngineLog.Error($"there is no scene {load.Path}");
        }
        else load.Scene = Enter(load);
        loads.RemoveAt(0);
        load.Progress = 1;
        load.Done = true;
        if (load.Scene is not null) Entered?.Invoke(load.Scene);
    }

    static Scene Enter(SceneLoad load)
    {
        // The old objects are gone before the new ones wake: both may hold one "UI Root".
        if (!load.Add) ClearLoaded();
        Scene scene = new(AssetPath.WithoutExtension(AssetPath.Last(load.Path)), IndexOf(load.Path));
        loaded.Add(scene);
        if (!load.Add) Active = scene;
        SceneObject.EnterAll(scene, new TreeCopier().Copy(load.Asset!.Roots));
        return scene;
    }

    static int IndexOf(string nameOrPath)
    {
        var path = nameOrPath.EndsWith(SceneAsset.Extension, StringComparison.Ordinal) ? AssetPath.WithoutExtension(nameOrPath) : nameOrPath;
        var index = BuiltIn.IndexOf(path);
        return index >= 0 ? index : BuiltIn.FindIndex(p => AssetPath.Last(p) == path);
    }
}
