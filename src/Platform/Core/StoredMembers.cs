/*
 * Picks by reflection the fields and properties of a type that templates and copies may handle,
 * and caches the list for each type. Of builds it on first request through Collect, which climbs
 * to the base classes before it adds a type's own members; Find searches the same list by name.
 * TreeCopier walks these lists member by member.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Reflection;

namespace Platform.Core;

static class StoredMembers
{
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    /// <summary>
    /// Callers get the cached list itself, so they must not change it.
    /// </summary>
    static readonly ConcurrentDictionary<Type, List<StoredMember>> table = new();

    /// <summary>Those of base classes first, else as declared: the order in which they are set.</summary>
    public static List<StoredMember> Of(Type type) => table.GetOrAdd(type, static t =>
    {
        List<StoredMember> members = [];
        Collect(t, members);
        return members;
    });

    /// <summary>
    /// An exact name wins over one that differs only in case; null when neither exists.
    /// </summary>
    public static StoredMember? Find(Type type, string name) =>
        Of(type).Find(m => m.Name == name) ?? Of(type).Find(m => m.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    static void Collect(Type type, List<StoredMember> members)
    {
        // The climb stops below EngineObject, so its own members stay out of the lists of derived
        // types.
        if (type.BaseType is { } above && above != typeof(EngineObject) && above != typeof(object)) Collect(above, members);
        foreach (var field in type.GetFields(Declared))
            if (field.IsDefined(typeof(StoredAttribute)) || field.IsPublic && (!field.IsInitOnly || FillsInPlace(field.FieldType)))
                Add(new(field), members);
        foreach (var property in type.GetProperties(Declared))
        {
            // StoredMember.Get needs a getter and passes no index.
            if (property.GetMethod is null || property.GetIndexParameters().Length > 0) continue;
            if (property.IsDefined(typeof(StoredAttribute)) || property.GetMethod.IsPublic && (property.SetMethod is { IsPublic: true } || FillsInPlace(property.PropertyType)))
                Add(new(property), members);
        }
    }

    // An override takes the place of what it overrides.
    static void Add(StoredMember member, List<StoredMember> members)
    {
        // The replacement keeps the inherited slot: B declared again below [A, B] stays second.
        var at = members.FindIndex(m => m.Name == member.Name);
        if (at < 0) members.Add(member);
        else members[at] = member;
    }

    // Signals and the like: made once by their owner, their marked content is what a template gives.
    static bool FillsInPlace(Type type)
    {
        if (!type.IsClass || type == typeof(string) || typeof(EngineObject).IsAssignableFrom(type)) return false;
        // Declared shows one level only, hence the climb.
        for (var t = type; t != null; t = t.BaseType)
            foreach (var property in t.GetProperties(Declared))
                if (property.IsDefined(typeof(StoredAttribute))) return true;
        return false;
    }
}
