using System;
using System.Collections.Generic;
using System.Linq;

namespace Platform.Core;

/// <remarks>Components are found by class or by an interface that they implement.</remarks>
public sealed partial class SceneObject
{
    public T? Get<T>() where T : class
    {
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T found) return found;
        return null;
    }

    public Component? Get(Type type) => components.Find(type.IsInstanceOfType);
    public List<T> AllOf<T>() where T : class => [.. components.OfType<T>()];
    public T GetOrAdd<T>() where T : Component => Get<T>() ?? Add<T>();

    /// <summary>Depth first, parents before children, this object included. In a template whatever would be active counts as active.</summary>
    public T? GetInChildren<T>(bool inactive = false) where T : class => inactive || WouldBeActive ? FirstBelow<T>(inactive) : null;

    public List<T> AllInChildren<T>(bool inactive = false) where T : class
    {
        List<T> found = [];
        AllInChildren(found, inactive);
        return found;
    }

    /// <summary>Appends to a list of the caller's.</summary>
    public void AllInChildren<T>(List<T> found, bool inactive = false) where T : class
    {
        if (inactive || WouldBeActive) AllBelow(found, inactive);
    }

    /// <summary>For callers that know the class only at run time, as scripts do.</summary>
    public Component? GetInChildren(Type type, bool inactive = false) => AllInChildren(type, inactive) is [var first, ..] ? first : null;
    /// <inheritdoc cref="GetInChildren(Type, bool)"/>
    public List<Component> AllInChildren(Type type, bool inactive = false) => AllInChildren<Component>(inactive).FindAll(type.IsInstanceOfType);

    /// <inheritdoc cref="GetInChildren(Type, bool)"/>
    public Component? GetInParents(Type type)
    {
        for (var t = Transform; t is not null; t = t.Parent)
            if (t.Object.Get(type) is { } found) return found;
        return null;
    }

    /// <summary>The nearest, this object included.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var t = Transform; t is not null; t = t.Parent)
            if (t.Object.Get<T>() is { } found) return found;
        return null;
    }

    bool WouldBeActive => ActiveInHierarchy || ActiveSelf && Scene is null && (Transform.Parent is null || Transform.Parent.Object.WouldBeActive);

    T? FirstBelow<T>(bool inactive) where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in Transform)
            if ((inactive || child.Object.ActiveSelf) && child.Object.FirstBelow<T>(inactive) is { } found) return found;
        return null;
    }

    void AllBelow<T>(List<T> found, bool inactive) where T : class
    {
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T own) found.Add(own);
        foreach (var child in Transform)
            if (inactive || child.Object.ActiveSelf) child.Object.AllBelow(found, inactive);
    }
}
