using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Platform.Core;

/// <summary>What a copy does with a value.</summary>
enum ValueKind
{
    /// <summary>Numbers, texts, vectors.</summary>
    Plain,
    /// <summary>Its copy if it lies in the copied tree, else the same.</summary>
    Object,
    Array,
    List,
    /// <summary>Copied member by member.</summary>
    Record,
    /// <summary>Never changes, so one serves all.</summary>
    Shared,
    /// <summary>The game's own business: a copy starts with what its constructor made.</summary>
    Foreign,
}

static class ValueKinds
{
    static readonly ConcurrentDictionary<Type, ValueKind> table = new();

    public static ValueKind Of(Type type) => table.GetOrAdd(type, Find);

    public static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    static ValueKind Find(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type == typeof(string)) return ValueKind.Plain;
        if (typeof(EngineObject).IsAssignableFrom(type)) return ValueKind.Object;
        if (type.IsArray) return ValueKind.Array;
        if (IsList(type)) return ValueKind.List;
        if (type.IsValueType) return HasReferences(type) ? ValueKind.Record : ValueKind.Plain;
        if (type.Assembly != typeof(EngineObject).Assembly && !IsMarked(type) || typeof(Delegate).IsAssignableFrom(type)) return ValueKind.Foreign;
        var record = !type.IsAbstract && type.GetConstructor(Type.EmptyTypes) != null && StoredMembers.Of(type).Exists(m => m.IsCopied);
        return record ? ValueKind.Record : ValueKind.Shared;
    }

    // The library's own classes bear the mark too.
    static bool IsMarked(Type type) => type.IsDefined(typeof(SerializableAttribute)) && type.Assembly != typeof(object).Assembly;

    static bool HasReferences(Type type) => (bool)typeof(RuntimeHelpers)
        .GetMethod(nameof(RuntimeHelpers.IsReferenceOrContainsReferences), BindingFlags.Static | BindingFlags.Public)!
        .MakeGenericMethod(type).Invoke(null, null)!;
}
