using System;
using Platform.Core;

namespace Platform.Interface;

/// <summary>Brings an event to whoever handles it.</summary>
static class Dispatch
{
    /// <summary>The nearest object, from this one upwards, that handles the kind.</summary>
    public static SceneObject? HandlerOf<T>(SceneObject? from) where T : class
    {
        for (var t = from.OrNull()?.Transform; t is not null; t = t.Parent)
            if (Handles<T>(t.Object)) return t.Object;
        return null;
    }

    /// <returns>The object that took it.</returns>
    public static SceneObject? Bubble<T>(SceneObject? from, PointerEvent e, Action<T, PointerEvent> call) where T : class
    {
        var target = HandlerOf<T>(from);
        Send(target, e, call);
        return target;
    }

    /// <summary>To this object only.</summary>
    public static void Send<T>(SceneObject? target, PointerEvent e, Action<T, PointerEvent> call) where T : class
    {
        if (!target.Exists()) return;
        // A handler may remove itself.
        var components = ListPool<Component>.Take(target.Components);
        foreach (var component in components)
        {
            if (component is not T handler || !component.IsRunning) continue;
            try { call(handler, e); }
            catch (Exception x) { component.Report(x); }
        }
        ListPool<Component>.Give(components);
    }

    static bool Handles<T>(SceneObject o) where T : class
    {
        var components = o.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T && components[i].IsRunning) return true;
        return false;
    }
}
