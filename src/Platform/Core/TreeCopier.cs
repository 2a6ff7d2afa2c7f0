/*
 * Works in two passes. Build first makes the whole tree of empty objects and components and notes
 * each pair; only then does CopyMembers go through the pairs and fill in values. Carry decides by
 * ValueKind whether a value is shared, replaced by its copy or rebuilt, and calls back into Fill
 * and CopyMembers for nested content. The copies table joins the passes.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using Platform.Devices;

namespace Platform.Core;

/// <summary>Copies a tree of objects with the stored members of its components; references inside it point into the copy.</summary>
sealed class TreeCopier
{
    /// <summary>
    /// Source to copy, for objects, components and class records, by identity so that equal but
    /// distinct ones stay apart. Neither collection is emptied, so a second Copy on this instance
    /// would also set the members of the first copies again.
    /// </summary>
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);
    readonly List<(Component From, Component To)> components = [];

    /// <summary>The copies lie outside every scene: no hook has run yet.</summary>
    public SceneObject[] Copy(IReadOnlyList<SceneObject> sources)
    {
        var roots = new SceneObject[sources.Count];
        for (var i = 0; i < roots.Length; i++) roots[i] = Build(sources[i]);
        // Waits until all roots are built: with sources [A, B], a reference from A to B already
        // finds its copy.
        foreach (var (from, to) in components) CopyMembers(from, to, to);
        return roots;
    }

    /// <summary>
    /// Throws for a source that was not copied.
    /// </summary>
    public T CopyOf<T>(T source) where T : class => (T)copies[source];

    SceneObject Build(SceneObject source)
    {
        SceneObject copy = new(source.Name, source.Transform.GetType()) { Layer = source.Layer, Tag = source.Tag };
        copy.SetActive(source.ActiveSelf);
        copies[source] = copy;
        foreach (var from in source.Components)
        {
            // The constructor has already made the transform, so that one is filled instead of
            // adding another.
            var to = from is Transform ? copy.Transform : copy.AddSilently(from.GetType());
            to.Enabled = from.Enabled;
            copies[from] = to;
            components.Add((from, to));
        }
        // Attach touches no scene and runs no OnParentChanged; the local placement follows with
        // the stored members.
        foreach (var child in source.Transform) Build(child.Object).Transform.Attach(copy.Transform);
        return copy;
    }

    /// <summary>
    /// The owner only names the place in the log. A member that fails is reported and the rest are
    /// still copied.
    /// </summary>
    void CopyMembers(object from, object to, Component owner)
    {
        foreach (var member in StoredMembers.Of(from.GetType()))
        {
            if (!member.IsCopied || ValueKinds.Of(member.Type) == ValueKind.Foreign) continue;
            try
            {
                var value = member.Get(from);
                if (member.CanWrite) member.Set(to, Carry(value, owner));
                else if (value != null && member.Get(to) is { } place) Fill(value, place, owner);
            }
            catch (Exception e)
            {
                EngineLog.Error($"{owner.Object.Path}: {owner.GetType().Name}.{member.Name} was not copied: {e}");
            }
        }
    }

    object? Carry(object? value, Component owner)
    {
        if (value is null) return null;
        var type = value.GetType();
        switch (ValueKinds.Of(type))
        {
            // A reference that leads out of the copied tree stays as it is.
            case ValueKind.Object: return copies.GetValueOrDefault(value, value);
            case ValueKind.Array or ValueKind.List:
                var list = type.IsArray ? Array.CreateInstance(type.GetElementType()!, ((Array)value).Length) : (IList)Activator.CreateInstance(type)!;
                Fill(value, list, owner);
                return list;
            case ValueKind.Record:
                if (!type.IsValueType && copies.TryGetValue(value, out var known)) return known;
                // A struct arrives boxed; GetObjectValue makes a new box, so setting members does
                // not write into the source's.
                var record = type.IsValueType ? RuntimeHelpers.GetObjectValue(value) : Activator.CreateInstance(type)!;
                // Entered before its members are copied, so records that refer to each other in a
                // ring end at the known copy.
                if (!type.IsValueType) copies[value] = record;
                CopyMembers(value, record, owner);
                return record;
            default: return value;
        }
    }

    void Fill(object from, object to, Component owner)
    {
        if (from is not IList items)
        {
            CopyMembers(from, to, owner);
            return;
        }
        var list = (IList)to;
        // Drops what a constructor put in: 2 items there and 3 in the source give 3, not 5. Arrays
        // have a fixed size and are overwritten by index.
        if (!list.IsFixedSize) list.Clear();
        for (var i = 0; i < items.Count; i++)
            if (list.IsFixedSize) list[i] = Carry(items[i], owner);
            else list.Add(Carry(items[i], owner));
    }
}
