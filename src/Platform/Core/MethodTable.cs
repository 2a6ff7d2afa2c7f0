using System;
using System.Collections.Concurrent;
using System.Reflection;

namespace Platform.Core;

/// <summary>Methods by name, for timed calls, messages and connections made in templates.</summary>
static class MethodTable
{
    const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
    static readonly ConcurrentDictionary<(Type, string, int), MethodInfo?> table = new();

    /// <summary>The nearest method of the name and number of parameters, private ones of base classes included.</summary>
    public static MethodInfo? Find(Type type, string name, int parameters) => table.GetOrAdd((type, name, parameters), static key =>
    {
        for (var t = key.Item1; t != null; t = t.BaseType)
            foreach (var method in t.GetMethods(Any | BindingFlags.DeclaredOnly))
                if (method.Name == key.Item2 && method.GetParameters().Length == key.Item3) return method;
        return null;
    });

    public static object? Call(object target, string name) => Need(target, name).Invoke(target, BindingFlags.DoNotWrapExceptions, null, null, null);

    public static Action Action(object target, string name)
    {
        var method = Need(target, name);
        return method.ReturnType == typeof(void) ? method.CreateDelegate<Action>(target) : () => Call(target, name);
    }

    static MethodInfo Need(object target, string name) =>
        Find(target.GetType(), name, 0) ?? throw new MissingMethodException(target.GetType().Name, name);
}
