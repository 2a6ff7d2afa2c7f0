using System;
using System.Collections.Generic;
using System.Numerics;
using System.Reflection;
using Platform.Devices;

namespace Platform.Core;

/// <summary>Making, finding and ending objects.</summary>
public static class Objects
{
    static readonly List<(EngineObject Object, double Due)> doomed = [];

    /// <summary>
    /// A template, or a live object with its whole subtree and the stored members of its components (see <see cref="StoredAttribute"/>).
    /// Of a component the whole object is copied. Name, activity and local placement stay those of the template; hooks run before this returns.
    /// </summary>
    public static T Copy<T>(T template, Transform? parent = null) where T : EngineObject
    {
        var copy = Prepare(template, out var root);
        root.Enter(parent);
        return copy;
    }

    /// <summary>Placed in the world before its hooks run.</summary>
    public static T Copy<T>(T template, Vector3 position, Quaternion rotation, Transform? parent = null) where T : EngineObject
    {
        var copy = Prepare(template, out var root);
        if (parent.Exists()) root.Transform.Attach(parent);
        (root.Transform.Position, root.Transform.Rotation) = (position, rotation);
        root.Enter(parent);
        return copy;
    }

    /// <summary>
    /// At the end of the frame, or of the first one after so many scaled seconds. Until then nothing changes:
    /// the object works, counts and is not none.
    /// </summary>
    public static void Destroy(EngineObject? o, float delay = 0)
    {
        if (o.Exists()) doomed.Add((o, delay <= 0 ? 0 : Time.NowExact + delay - 1e-6));
    }

    /// <summary>With all its children; references to them read as none when this returns.</summary>
    public static void DestroyNow(EngineObject? o)
    {
        if (!o.Exists()) return;
        if (o is Component component) component.Object.Remove(component);
        else
        {
            o.Release();
            o.MarkDestroyed();
        }
    }

    /// <summary>Keeps the whole tree that the object hangs in.</summary>
    public static void KeepOverScenes(SceneObject o) => Scenes.Keep(o.Transform.Root.Object);

    /// <summary>The first active object of the name. In "A/B/C" only A may be anywhere.</summary>
    public static SceneObject? Find(string path)
    {
        path = path.TrimStart('/');
        var slash = path.IndexOf('/');
        string first = slash < 0 ? path : path[..slash], rest = slash < 0 ? "" : path[(slash + 1)..];
        foreach (var root in Scenes.Roots())
            if (Find(root, first, rest) is { } found) return found;
        return null;
    }

    public static List<SceneObject> FindWithTag(string tag)
    {
        List<SceneObject> found = [];
        foreach (var transform in FindComponents<Transform>())
            if (transform.Object.Tag == tag) found.Add(transform.Object);
        return found;
    }

    /// <summary>The first on an active object.</summary>
    public static T? FindComponent<T>() where T : class
    {
        foreach (var root in Scenes.Roots())
            if (root.GetInChildren<T>() is { } found) return found;
        return null;
    }

    public static List<T> FindComponents<T>(bool inactive = false) where T : class
    {
        List<T> found = [];
        foreach (var root in Scenes.Roots()) root.AllInChildren(found, inactive);
        return found;
    }

    /// <summary>
    /// From any thread. At the start of a later frame every script of the object is called that has such a method, with the text or without.
    /// </summary>
    public static void Send(string path, string method, string text = "") => FrameLoop.Post(() =>
    {
        if (Find(path) is { } target) Deliver(target, method, text);
        else EngineLog.Warning($"there is no object {path} for the message {method}");
    });

    /// <inheritdoc cref="Send(string, string, string)"/>
    public static void Send(SceneObject target, string method, string text = "") => FrameLoop.Post(() => Deliver(target, method, text));

    internal static void ClearDue() => doomed.Clear();

    internal static void DestroyDue()
    {
        // What a hook dooms while objects end waits for the next frame.
        int end = doomed.Count, kept = 0;
        for (var i = 0; i < end; i++)
        {
            var (o, due) = doomed[i];
            if (due <= Time.NowExact) DestroyNow(o);
            else doomed[kept++] = doomed[i];
        }
        if (kept < end) doomed.RemoveRange(kept, end - kept);
    }

    static void Deliver(SceneObject target, string method, string text)
    {
        if (!target) return;
        foreach (var script in target.AllOf<Script>())
        {
            if (MethodTable.Find(script.GetType(), method, 1) is { } full) script.Guard(s => full.Invoke(s, BindingFlags.DoNotWrapExceptions, null, [text], null));
            else if (MethodTable.Find(script.GetType(), method, 0) is { } bare) script.Guard(s => bare.Invoke(s, BindingFlags.DoNotWrapExceptions, null, null, null));
        }
    }

    static T Prepare<T>(T template, out SceneObject root) where T : EngineObject
    {
        if (!template.Exists()) throw new ArgumentException("nothing to copy: the template is none or destroyed", nameof(template));
        var source = template as SceneObject ?? (template as Component)?.Object
            ?? throw new ArgumentException($"{template} is no scene object and no component", nameof(template));
        TreeCopier copier = new();
        root = copier.Copy([source])[0];
        return copier.CopyOf(template);
    }

    static SceneObject? Find(SceneObject at, string name, string rest)
    {
        if (!at.ActiveInHierarchy) return null;
        if (at.Name == name)
        {
            if (rest.Length == 0) return at;
            if (at.Transform.Find(rest) is { } end && end.Object.ActiveInHierarchy) return end.Object;
        }
        foreach (var child in at.Transform)
            if (Find(child.Object, name, rest) is { } found) return found;
        return null;
    }
}
