using System;

namespace Platform.Core;

/// <summary>A part of a scene object. Hooks run only while the object is in a scene, never on a template.</summary>
public abstract class Component : EngineObject
{
    bool created, enabled = true;

    [NotStored] public SceneObject Object { get; internal set; } = null!;
    public Transform Transform => Object.Transform;
    [NotStored] public override string Name { get => Object.Name; set => Object.Name = value; }

    /// <summary>Enabled, and the object active in the hierarchy.</summary>
    public bool IsRunning { get; private set; }

    [NotStored]
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            Refresh();
        }
    }

    /// <summary>Once, when the object first becomes active; inside Add or Copy if it already is.</summary>
    protected internal virtual void OnCreate() { }
    protected internal virtual void OnEnable() { }
    protected internal virtual void OnDisable() { }
    /// <summary>Only after OnCreate ran.</summary>
    protected internal virtual void OnDestroy() { }
    /// <summary>The parent, or the parent of a parent, changed.</summary>
    protected internal virtual void OnParentChanged() { }
    /// <summary>The object's own interface rectangle changed its size.</summary>
    protected internal virtual void OnRectChanged() { }

    private protected virtual void Started() { }
    /// <summary>The object became inactive in the hierarchy, whether or not this component is enabled.</summary>
    internal virtual void Deactivated() { }

    // Safe to call at any time, also from inside a hook: it only closes the gap between what should be and what is.
    internal void Refresh()
    {
        if (IsDestroyed || Object is null) return;
        if (Object.ActiveInHierarchy && !created)
        {
            created = true;
            Guard(static c => c.OnCreate());
        }
        var run = enabled && created && Object.ActiveInHierarchy && !IsDestroyed;
        if (run == IsRunning) return;
        IsRunning = run;
        if (run)
        {
            Started();
            Guard(static c => c.OnEnable());
        }
        else Guard(static c => c.OnDisable());
    }

    internal void End()
    {
        if (IsRunning)
        {
            IsRunning = false;
            Guard(static c => c.OnDisable());
        }
        Deactivated();
        if (!created) return;
        created = false;
        Guard(static c => c.OnDestroy());
    }

    internal void Guard(Action<Component> hook)
    {
        try { hook(this); }
        catch (Exception e) { Report(e); }
    }

    internal void Report(Exception e) => RepeatedError.Report($"{Object.Path}: {GetType().Name}: {e}");
}
