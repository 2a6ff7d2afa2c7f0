/*
 * Links transforms into a tree and keeps both ends of each link in step: the child's parent field
 * and the parent's ordered Children. SetParent is the full move, with checks, scene lists, world
 * placement and hooks; it builds on Detach and Attach, which only change the link, mark placements
 * stale and tell the parents involved. An object without a parent is listed by its scene instead,
 * so sibling order at the root is asked of OwnScene.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Platform.Devices;

namespace Platform.Core;

public partial class Transform : IEnumerable<Transform>
{
    internal readonly List<Transform> Children = [];
    Transform? parent;

    [NotStored] public Transform? Parent { get => parent; set => SetParent(value); }
    public Transform Root => parent is null ? this : parent.Root;
    public int ChildCount => Children.Count;

    /// <summary>The place among its siblings, also at the root of a scene.</summary>
    [NotStored]
    public int SiblingIndex
    {
        // A root that is in no scene answers 0.
        get => parent is not null ? parent.Children.IndexOf(this) : Object.OwnScene?.IndexOf(Object) ?? 0;
        set
        {
            if (parent is null)
            {
                Object.OwnScene?.Move(Object, value);
                MarkReordered();
                return;
            }
            // Removed first, so the index counts among the others: A set to 1 in [A, B, C] gives
            // [B, A, C]. The clamp turns int.MaxValue into the last place.
            parent.Children.Remove(this);
            parent.Children.Insert(Math.Clamp(value, 0, parent.Children.Count), this);
            parent.OnChildrenChanged();
        }
    }

    public void SetAsFirstSibling() => SiblingIndex = 0;
    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    public Transform Child(int i) => Children[i];

    /// <summary>By direct path, "A/B/C"; inactive ones included.</summary>
    public Transform? Find(string path)
    {
        // Each part is sought only among the direct children of the one found before; the first
        // missing part ends the search.
        var at = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            at = at.ChildNamed(path.AsSpan()[part]);
            if (at is null) return null;
        }
        return at;
    }

    /// <summary>
    /// A transform counts as under itself, which is how SetParent also refuses to hang one on
    /// itself.
    /// </summary>
    public bool IsUnder(Transform other)
    {
        for (var t = this; t is not null; t = t.parent)
            if (ReferenceEquals(t, other)) return true;
        return false;
    }

    /// <param name="keepWorld">Keep the place in the world, else the local values.</param>
    public void SetParent(Transform? next, bool keepWorld = true)
    {
        if (next is { IsDestroyed: true }) next = null;
        // An object with neither parent nor scene, such as a fresh copy, passes with null: that is
        // how it gets into a scene.
        if (ReferenceEquals(next, parent) && (next is not null || Object.OwnScene is not null)) return;
        if (next is not null && next.IsUnder(this))
        {
            EngineLog.Error($"{Object.Path} cannot hang under itself ({next.Object.Path})");
            return;
        }
        // Read while the old parent is still linked; after Detach these would be computed without
        // it.
        Vector3 position = Position, scale = WorldScale;
        var turn = Rotation;
        // Whoever leaves a parent that stays over scenes stays too.
        var home = Object.Scene ?? Scenes.Active;
        Detach();
        Object.OwnScene?.Remove(Object);
        if (next is null) home.Add(Object);
        else Attach(next);
        if (keepWorld)
        {
            // World scale 2 under a parent of world scale 4 becomes local 0.5.
            LocalScale = next is null ? scale : Angles.DivideOrZero(scale, next.WorldScale);
            Rotation = turn;
            Position = position;
        }
        // The hooks come last, so they find link, scene and placement settled.
        Object.RefreshActive();
        TellParentChanged();
    }

    /// <summary>Children may be moved or destroyed while one walks over them; none is met twice.</summary>
    public ChildWalk GetEnumerator() => new(this);
    IEnumerator<Transform> IEnumerable<Transform>.GetEnumerator() => new ChildWalk(this);
    IEnumerator IEnumerable.GetEnumerator() => new ChildWalk(this);

    /// <summary>Children came, went or changed places; also told by a child that has no use for it.</summary>
    protected internal virtual void OnChildrenChanged() => parent?.OnChildrenChanged();

    /// <summary>It has another place among the roots of its scene.</summary>
    private protected virtual void MarkReordered() { }

    /// <summary>
    /// Expects a transform without a parent: it neither leaves an old one nor checks for a ring, a
    /// scene or hooks.
    /// </summary>
    internal void Attach(Transform next)
    {
        parent = next;
        next.Children.Add(this);
        MarkMoved();
        next.OnChildrenChanged();
    }

    internal void Detach()
    {
        if (parent is null) return;
        // Kept because the old parent must be told after the link is gone.
        var old = parent;
        old.Children.Remove(this);
        parent = null;
        MarkMoved();
        old.OnChildrenChanged();
    }

    /// <summary>
    /// Puts this transform into the slot of another, with its children and local values, so sibling
    /// order stays. The other must still be listed by its parent.
    /// </summary>
    internal void TakePlaceOf(Transform old)
    {
        parent = old.parent;
        if (parent is not null) parent.Children[parent.Children.IndexOf(old)] = this;
        foreach (var child in old.Children) child.parent = this;
        Children.AddRange(old.Children);
        old.Children.Clear();
        (localPosition, localRotation, localScale) = (old.localPosition, old.localRotation, old.localScale);
        // The fields were set past their setters, so what those would trigger is done by hand
        // here.
        OnLocalPositionSet();
        MarkMoved();
    }

    /// <summary>It hangs somewhere else, or nowhere.</summary>
    private protected virtual void MarkMoved()
    {
        // MarkStale returns at once on a stale transform; clearing the flag first makes Version
        // grow even if the old placement was never read.
        stale = false;
        MarkStale();
    }

    /// <summary>
    /// Goes down the whole subtree, a parent's components before those of its children.
    /// </summary>
    void TellParentChanged()
    {
        foreach (var component in Object.Components) component.Guard(static c => c.OnParentChanged());
        foreach (var child in this) child.TellParentChanged();
    }

    /// <summary>
    /// Case counts, and among equal names the first in sibling order wins.
    /// </summary>
    Transform? ChildNamed(ReadOnlySpan<char> name)
    {
        for (var i = 0; i < Children.Count; i++)
            if (name.SequenceEqual(Children[i].Object.Name)) return Children[i];
        return null;
    }
}
