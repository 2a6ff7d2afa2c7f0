using System;
using System.Collections.Generic;

namespace Platform.Core;

/// <summary>A named thing in a scene: a transform, components, an activity state and a layer.</summary>
public sealed partial class SceneObject : EngineObject
{
    readonly List<Component> components = [];
    bool ending;

    /// <summary>At the root of the active scene, or under the parent with its own local placement at zero.</summary>
    public SceneObject(string name = "", Transform? parent = null) : this(name, typeof(Transform)) => Enter(parent);

    // Outside every scene until it enters one: no hooks run.
    internal SceneObject(string name, Type transform)
    {
        Name = name;
        Transform = (Transform)Activator.CreateInstance(transform)!;
        Transform.Object = this;
        components.Add(Transform);
    }

    public static SceneObject Create<T>(string name, Transform? parent = null) where T : Transform
    {
        SceneObject o = new(name, typeof(T));
        o.Enter(parent);
        return o;
    }

    public Transform Transform { get; private set; }
    public bool ActiveSelf { get; private set; } = true;
    public bool ActiveInHierarchy { get; private set; }
    /// <summary>0 to 31; see <see cref="Layers"/>.</summary>
    public int Layer { get; set; }
    public string Tag { get; set; } = "";
    /// <summary>The scene of the root; none for templates.</summary>
    public Scene? Scene => Transform.Root.Object.OwnScene;
    public IReadOnlyList<Component> Components => components;
    public string Path => Transform.Parent is { } parent ? parent.Object.Path + "/" + Name : Name;

    internal Scene? OwnScene { get; set; }

    public void SetActive(bool on)
    {
        if (ActiveSelf == on) return;
        ActiveSelf = on;
        RefreshActive();
    }

    public void SetLayer(int layer, bool wholeTree)
    {
        Layer = layer;
        if (wholeTree) foreach (var child in Transform) child.Object.SetLayer(layer, true);
    }

    public T Add<T>() where T : Component => (T)Add(typeof(T));

    /// <summary>Runs OnCreate before it returns if the object is active. A kind of Transform takes the place of the present one.</summary>
    public Component Add(Type type)
    {
        var component = AddSilently(type);
        component.Refresh();
        return component;
    }

    internal Component AddSilently(Type type)
    {
        var component = (Component)Activator.CreateInstance(type, true)!;
        component.Object = this;
        if (component is not Transform transform) components.Add(component);
        else
        {
            var old = Transform;
            components[0] = Transform = transform;
            transform.TakePlaceOf(old);
            old.MarkDestroyed();
        }
        return component;
    }

    internal void Enter(Transform? parent)
    {
        parent = parent.OrNull();
        if (parent is null) Scenes.Active.Add(this);
        else if (Transform.Parent is null) Transform.Attach(parent);
        RefreshActive();
    }

    // All are there before the first one wakes; they wake in their order.
    internal static void EnterAll(Scene scene, SceneObject[] roots)
    {
        foreach (var root in roots) scene.Add(root);
        foreach (var root in roots) root.SetHierarchy(true);
        foreach (var root in roots)
            if (root) root.RefreshComponents();
    }

    internal void RefreshActive()
    {
        var above = Transform.Parent is { } parent ? parent.Object.ActiveInHierarchy : OwnScene is not null;
        if (SetHierarchy(above)) RefreshComponents();
    }

    // Two passes: whoever asks from a hook finds the whole tree in its new state.
    bool SetHierarchy(bool above)
    {
        var active = above && ActiveSelf && !IsDestroyed;
        if (active == ActiveInHierarchy) return false;
        ActiveInHierarchy = active;
        foreach (var child in Transform) child.Object.SetHierarchy(active);
        return true;
    }

    // Hooks may add, remove and move what is being walked, hence the copies.
    void RefreshComponents()
    {
        var own = ListPool<Component>.Take(components);
        foreach (var component in own)
        {
            component.Refresh();
            if (!ActiveInHierarchy) component.Deactivated();
        }
        ListPool<Component>.Give(own);
        var children = ListPool<Transform>.Take(Transform.Children);
        foreach (var child in children)
            if (!child.IsDestroyed) child.Object.RefreshComponents();
        ListPool<Transform>.Give(children);
    }

    internal void Remove(Component component)
    {
        if (component.IsDestroyed || component is Transform) return;
        component.End();
        components.Remove(component);
        component.Release();
        component.MarkDestroyed();
    }

    protected internal override void Release()
    {
        if (ending) return;
        End();
        Transform.Detach();
        OwnScene?.Remove(this);
        MarkTree();
    }

    // All hooks of the tree first, while every reference in it still holds.
    void End()
    {
        ending = true;
        for (var i = 0; i < components.Count; i++) components[i].End();
        for (var i = 0; i < Transform.ChildCount; i++)
            if (!Transform.Child(i).Object.ending) Transform.Child(i).Object.End();
    }

    void MarkTree()
    {
        ActiveInHierarchy = false;
        MarkDestroyed();
        foreach (var component in components)
        {
            component.Release();
            component.MarkDestroyed();
        }
        // Whoever still holds one part of it must not keep all the others.
        components.Clear();
        foreach (var child in Transform) child.Object.MarkTree();
    }
}
