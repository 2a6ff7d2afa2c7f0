using System;
using System.Collections;
using System.Collections.Generic;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Platform.Core;

/// <summary>Lets the static fields of a class begin anew with <see cref="FrameLoop.Reset"/>.</summary>
public static class Statics
{
    static readonly HashSet<Type> known = [];

    public static bool Knows(Type owner)
    {
        RuntimeHelpers.RunClassConstructor(owner.TypeHandle);
        return known.Contains(owner);
    }

    /// <summary>
    /// Call it from the static constructor: at each reset the fields get back what they hold now, and collections that are empty now are emptied.
    /// </summary>
    public static void Reset(Type owner)
    {
        known.Add(owner);
        foreach (var field in owner.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        {
            var first = field.GetValue(null);
            if (!field.IsInitOnly && !field.IsLiteral) FrameLoop.Resetting += () => field.SetValue(null, first);
            if (first is ICollection { Count: 0 } and not Array && first.GetType().GetMethod("Clear", []) is { } clear)
                FrameLoop.Resetting += () => clear.Invoke(first, null);
        }
    }
}
